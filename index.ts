import '@/platform/lateParts';
import '@/platform/lists';
import './app/shell/earlyStart';
import { registerRootComponent } from 'expo';
import { init_notifications } from '@/app/push/pushNotifications';
import { HeadlessCheck } from './app/shell/HeadlessCheck';

init_notifications();
registerRootComponent(HeadlessCheck);
