import InteractionManager from 'react-native-web/dist/exports/InteractionManager';

/** In milliseconds. */
const FRAME = 16;

// Lists draw more rows while the browser is idle. On a slow computer it is never idle while a spinner turns.
// With a time limit, lists draw some rows in every frame.
InteractionManager.setDeadline(FRAME);

// Lists would also wait for the end of all animations, which never comes while a long title moves. On phones
// they don't.
InteractionManager.createInteractionHandle = () => 1;
InteractionManager.clearInteractionHandle = () => undefined;
