import { SuccessPanel } from '@/components/overlay/SuccessPanel';
import { Pictures } from '@/components/picture/ImageAssets';
import { ArrowLink } from '@/components/press/ArrowLink';
import type { HostedEvent } from '@/core/records/events';

import { openEvent } from '../openEvent';

interface SuccessAcceptInviteModalProps {
  event: HostedEvent;
  onClose: () => void;
}

/** Confirms that an invitation was accepted, with a link to the event. */
export function SuccessAcceptInviteModal({ event, onClose }: SuccessAcceptInviteModalProps) {
  const showEvent = () => {
    onClose();
    openEvent(event, 'comes');
  };
  return (
    <SuccessPanel
      title="Request accepted"
      text="The Request Has Been Accepted. You Can Confirm The Details Below!"
      picture={Pictures.invitation_success}
      onClose={onClose}
    >
      <ArrowLink title="Details" onPress={showEvent} />
    </SuccessPanel>
  );
}
