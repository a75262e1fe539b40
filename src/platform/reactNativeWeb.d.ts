/** A part of the library that phones no longer have, and so no types tell of. */
declare module 'react-native-web/dist/exports/InteractionManager' {
  const InteractionManager: { setDeadline: (milliseconds: number) => void };
  export default InteractionManager;
}
