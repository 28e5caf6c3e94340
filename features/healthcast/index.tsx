/** What people around here will suffer from this season. */
export { Placeholder as default } from '@/ui/Placeholder';
