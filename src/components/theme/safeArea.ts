import { windowEdges } from '@/platform/screen/windowEdges';

/** The space at each edge of the window that the system's bars and the screen's rounded corners cover. */
export const edges = windowEdges() ?? { top: 0, right: 0, bottom: 0, left: 0 };
