import { Dialog } from './Dialog';

interface ConfirmationModalProps {
  isVisible?: boolean;
  setIsVisible?: (visible: boolean) => void;
  /** The dialog stays until the caller hides it. */
  onConfirmPress?: () => void;
  onCancelPress?: () => void;
  title?: string;
  des?: string;
  confirmText?: string;
  cancelText?: string;
}

/** A question in the caller's own words. Only its cancel button answers no; Back merely hides it. */
export function ConfirmationModal({
  isVisible = false,
  setIsVisible = () => undefined,
  onConfirmPress = () => undefined,
  onCancelPress = () => undefined,
  title = '',
  des = '',
  confirmText,
  cancelText,
}: ConfirmationModalProps) {
  if (!isVisible) return null;
  return (
    <Dialog
      title={title}
      text={des}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={onConfirmPress}
      onCancel={() => {
        setIsVisible(false);
        onCancelPress();
      }}
      onClose={() => setIsVisible(false)}
    />
  );
}
