import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What the system's own bars and the screen's rounded corners take from the window's edges. */
export const edges = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };
