import { registerRootComponent } from 'expo';
import { HeadlessCheck } from '@/app/HeadlessCheck';
import { init_notifications } from '@/app/push/pushNotifications';

init_notifications();
registerRootComponent(HeadlessCheck);
