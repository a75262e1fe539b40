import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { Failure } from '@/components/status/Failure';
import { Colors } from '@/components/theme/Colors';
import { GradientWrapper } from '@/components/theme/GradientWrapper';
import { CHECK_CONNECTION } from '@/core/connection/sending';
import { useStore } from '@/core/store/Store';

/** After how many ms a failed download starts again by itself. */
const TRIES_AGAIN = 5000;

interface AreaLoadingProps {
  /** The background of the page that follows. */
  ground: 'white' | 'black' | 'red';
  failed: boolean;
  onRetry: () => void;
}

/** Shown while the code of an area is downloaded. */
export function AreaLoading({ ground, failed, onRetry }: AreaLoadingProps) {
  const isMember = useStore((store) => !!store.dashboardReducer.loginAccessToken);
  useEffect(() => {
    if (!failed) return undefined;
    const timer = setTimeout(onRetry, TRIES_AGAIN);
    return () => clearTimeout(timer);
  }, [failed, onRetry]);

  if (failed) {
    return (
      <Page title="No connection">
        <Failure text={CHECK_CONNECTION} onRetry={onRetry} />
      </Page>
    );
  }
  // The screens of visitors are forms on a red background.
  if (isMember && ground !== 'red') {
    const isDark = ground === 'black';
    return (
      <Page dark={isDark}>
        <ActivityIndicator
          color={isDark ? Colors.Common_White : Colors.Common_Red}
          style={styles.waiting}
        />
      </Page>
    );
  }
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <Header hideArrow={!isMember} />
        <ActivityIndicator color={Colors.Common_White} style={styles.waiting} />
      </GradientWrapper>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
});
