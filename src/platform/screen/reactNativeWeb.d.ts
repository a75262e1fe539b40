/** The types of the library are those of the phones, which no longer have this part. */
declare module 'react-native-web/dist/exports/InteractionManager' {
  const InteractionManager: {
    setDeadline: (milliseconds: number) => void;
    /** Called when an animation begins. Returns a number for it. */
    createInteractionHandle: () => number;
    /** Called with this number when the animation ends. */
    clearInteractionHandle: (handle: number) => void;
  };
  export default InteractionManager;
}
