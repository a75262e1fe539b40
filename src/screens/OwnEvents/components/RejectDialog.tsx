import { useState } from 'react';

import { TextInputComp } from '@/components/form/TextInputComp';
import { Dialog } from '@/components/overlay/Dialog';
import { Pictures } from '@/components/picture/ImageAssets';
import { showToast } from '@/core/device/toast';

/** A reason has to be longer than this. */
const TOO_SHORT = 5;

interface RejectDialogProps {
  /** The typed text is kept while the dialog is closed. */
  isOpen: boolean;
  /**
   * Resolves with true if the server has answered. Otherwise the text is kept, so that it can be sent again.
   */
  onSend: (reason: string) => Promise<boolean>;
  onCancel: () => void;
}

/** Asks why the member rejects an invitation. */
export function RejectDialog({ isOpen, onSend, onCancel }: RejectDialogProps) {
  const [reason, setReason] = useState('');
  if (!isOpen) return null;

  const send = async () => {
    const isShort = reason.trim().length <= TOO_SHORT;
    if (isShort) showToast('Reject Reason must be filled');
    if (isShort || (await onSend(reason))) setReason('');
  };

  return (
    <Dialog
      title="Do you want to reject Invite ?"
      picture={Pictures.reject_image}
      confirmText="Send"
      confirmDisabled={reason.trim() === ''}
      onConfirm={() => void send()}
      onCancel={onCancel}
    >
      <TextInputComp
        multiLine
        placeholder="Give your reason"
        value={reason}
        onChangeTxt={setReason}
        returnKeyType="default"
        autoCorrect
        autoCapitalize="sentences"
      />
    </Dialog>
  );
}
