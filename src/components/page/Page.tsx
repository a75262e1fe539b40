import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Busy } from '@/core/hooks/useSubmit';

import { ProgressBar } from '../overlay/ProgressBar';
import { CommonStyle } from '../theme/CommonStyle';
import { GradientWrapper } from '../theme/GradientWrapper';
import { Header } from './Header';
import { ScreenWrapper } from './ScreenWrapper';

interface PageProps {
  title?: string;
  /** Buttons at the right end of the header. */
  actions?: ReactNode;
  /** Stands in place of the header with the title, such as one that searches. */
  header?: ReactNode;
  /** Covers the page while an answer is awaited. */
  busy?: Busy;
  /** The panel is black, as pictures and videos want it. */
  dark?: boolean;
  children?: ReactNode;
}

/** Most screens: a header on the red ground, and a panel with the content. */
export function Page({ title, actions, header, busy = false, dark = false, children }: PageProps) {
  return (
    <ScreenWrapper>
      <GradientWrapper>
        {header ?? <Header title={title}>{actions}</Header>}
        <View style={dark ? CommonStyle.blackFlex : CommonStyle.whiteFlex}>{children}</View>
      </GradientWrapper>
      {busy && <ProgressBar busy={busy} />}
    </ScreenWrapper>
  );
}
