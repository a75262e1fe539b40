/** The types of the library are those of the phones, which no longer have this part. */
declare module 'react-native-web/dist/exports/InteractionManager' {
  const InteractionManager: { setDeadline: (milliseconds: number) => void };
  export default InteractionManager;
}
