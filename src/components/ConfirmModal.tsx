import { Dialog } from './Dialog';

interface ConfirmModalProps {
  isvisible?: boolean;
  closeModel?: () => void;
  confirmPress?: () => void;
  title?: string;
  description?: string;
}

/** Asks before something that can't be undone. The caller hides it, whatever the answer. */
export function ConfirmModal({
  isvisible = false,
  closeModel = () => undefined,
  confirmPress = () => undefined,
  title = 'Are You Sure ?',
  description = 'This action cannot be reverted.',
}: ConfirmModalProps) {
  if (!isvisible) return null;
  return <Dialog title={title} text={description} onConfirm={confirmPress} onCancel={closeModel} />;
}
