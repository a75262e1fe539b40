import { createContext, type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { Layer, type LayerProps } from './Layer';
import { outOfReach } from './outOfReach';

interface Entry extends LayerProps {
  id: string;
  leaving: boolean;
}

interface Host {
  show: (id: string, props: LayerProps) => void;
  hide: (id: string) => void;
}

export const HostContext = createContext<Host | null>(null);

/** Draws the contents of all `Overlay` components above the screens. Mounted once, at the app's root. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [entries, setEntries] = useState<Entry[]>([]);
  const screens = useRef<ViewInstance & { inert?: boolean }>(null);
  const host = useMemo<Host>(() => {
    const open = new Set<string>();
    /**
     * Makes the screens usable again when the last layer closes. This can't wait for the next render: a
     * screen that opens at the same time may focus a field before it.
     */
    const freeScreens = () => {
      if (screens.current) screens.current.inert = open.size > 0;
    };
    return {
      show: (id, props) => {
        open.add(id);
        freeScreens();
        setEntries((now) => {
          const entry = { ...props, id, leaving: false };
          return now.some((other) => other.id === id)
            ? now.map((other) => (other.id === id ? entry : other))
            : [...now, entry];
        });
      },
      hide: (id) => {
        open.delete(id);
        freeScreens();
        setEntries((now) =>
          now.map((entry) => (entry.id === id ? { ...entry, leaving: true } : entry)),
        );
      },
    };
  }, []);
  const remove = (id: string) =>
    setEntries((now) => now.filter((entry) => entry.id !== id || !entry.leaving));
  const top = entries.findLastIndex(({ leaving }) => !leaving);

  return (
    <HostContext.Provider value={host}>
      <View ref={screens} style={styles.fill} {...outOfReach(top >= 0)}>
        {children}
      </View>
      {entries.map((entry, index) => (
        // A closing layer ignores presses, but keeps the second half of a double tap from the screen below.
        <View
          key={entry.id}
          style={StyleSheet.absoluteFill}
          pointerEvents={entry.leaving ? 'box-only' : 'box-none'}
        >
          <View
            style={StyleSheet.absoluteFill}
            pointerEvents="box-none"
            {...outOfReach(entry.leaving || index < top)}
          >
            <Layer {...entry} onGone={() => remove(entry.id)} />
          </View>
        </View>
      ))}
    </HostContext.Provider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
