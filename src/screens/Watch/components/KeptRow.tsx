/*
 * Shows a stored video as a row whose picture and title both come from the file name, and passes
 * the other props on to `MediaRow`.
 */
import type { ReactNode } from 'react';

import { MediaRow } from '@/components/media/MediaRow';

import { shownName } from '../downloads';
import { useKeptStill } from '../useKept';

interface KeptRowProps {
  name: string;
  disabled?: boolean;
  onPress: () => void;
  end?: ReactNode;
}

/** A downloaded file. */
export const KeptRow = ({ name, ...row }: KeptRowProps) => (
  <MediaRow {...row} source={useKeptStill(name)} title={shownName(name)} />
);
