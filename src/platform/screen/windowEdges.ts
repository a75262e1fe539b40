import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { EdgeInsets, Metrics } from 'react-native-safe-area-context';

interface SafeArea extends TurboModule {
  getConstants(): { initialWindowMetrics?: Metrics | null };
}

/**
 * The space at each edge of the window that the system's bars and the screen's rounded corners cover. Returns
 * undefined until the phone has laid out the window. The library asks for it only once, which may be too early.
 */
export const windowEdges = (): EdgeInsets | undefined =>
  TurboModuleRegistry.get<SafeArea>('RNCSafeAreaContext')?.getConstants()?.initialWindowMetrics
    ?.insets;
