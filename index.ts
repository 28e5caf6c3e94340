import { registerRootComponent } from 'expo';
import { HeadlessCheck } from '@/app/HeadlessCheck';

registerRootComponent(HeadlessCheck);
