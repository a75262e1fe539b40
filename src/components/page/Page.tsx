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
  /** Replaces the usual header with the title, for example by a `SearchHeader`. */
  header?: ReactNode;
  /** Covers the page with a spinner while a request is running. */
  busy?: Busy;
  /** Makes the panel black instead of white, for pictures and videos. */
  dark?: boolean;
  children?: ReactNode;
}

/** The frame of most screens: a header on a red background, and a panel with the content. */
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
