import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

// Lists draw further rows once the browser is idle. A slow phone under a finger never is, and a list seemed to end after
// its first ten. With a limit, ms, for what is drawn at once they wait for a timer instead.
InteractionManager.setDeadline(16);
