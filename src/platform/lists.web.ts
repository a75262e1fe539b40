import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

/** In milliseconds. */
const FRAME = 16;

// Lists draw their further rows while the browser is idle, which it never is while a spinner turns on a slow
// machine. With a time limit they draw some in every frame instead.
InteractionManager.setDeadline(FRAME);
