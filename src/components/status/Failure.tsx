import type { PictureSource } from '../picture/ImageAssets';
import { EmptyState } from './EmptyState';
import { RingedSign } from './RingedSign';

interface FailureProps {
  text: string;
  /** Called by the button "Try again". Without it there is no button. */
  onRetry?: () => unknown;
  /** Shown instead of the usual icon. */
  picture?: PictureSource;
  /** For a small section between others: shows no icon. */
  inline?: boolean;
  /** For a dark background. */
  dark?: boolean;
}

/** A message that something could not be loaded, with a button to try again. */
export const Failure = ({ text, onRetry, picture, inline, dark }: FailureProps) => (
  <EmptyState
    dark={dark}
    text={text}
    picture={picture}
    sign={!inline && picture === undefined && <RingedSign name="plug" dark={dark} />}
    action={onRetry && { text: 'Try again', onPress: () => void onRetry() }}
  />
);
