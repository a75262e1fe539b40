import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

/** How long one go may last, in milliseconds: a frame. */
const FRAME = 16;

// Lists draw their further rows in the browser's idle moments, and beside a turning spinner a busy machine
// has none. With a limit to each go, they no longer wait for that.
InteractionManager.setDeadline(FRAME);
