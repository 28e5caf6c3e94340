declare module 'react-native-web/dist/exports/InteractionManager' {
  const InteractionManager: { setDeadline: (ms: number) => void };
  export default InteractionManager;
}
