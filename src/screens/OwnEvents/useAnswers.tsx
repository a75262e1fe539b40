import { useRef, useState } from 'react';

import { ApiList } from '@/core/ApiList';
import type { HostedEvent } from '@/core/records/events';
import type { Id } from '@/core/records/shape';
import { ask } from '@/core/request';

import { RejectDialog } from './components/RejectDialog';
import { SuccessAcceptInviteModal } from './components/SuccessAcceptInviteModal';
import { hostedEvents } from './data';

interface AnswersOptions {
  onAccepted?: () => void;
  /** Closes a screen that is about one invitation, once that is rejected or no longer open. */
  leave?: () => void;
}

/** Answers the invitations of one screen, each once however often it is pressed. */
export function useAnswers({ onAccepted, leave }: AnswersOptions = {}) {
  const underway = useRef(new Set<Id>());
  const [rejected, setRejected] = useState<HostedEvent>();
  const [isAsking, setAsking] = useState(false);
  const [accepted, setAccepted] = useState<HostedEvent>();

  /** Says whether the server has answered. */
  async function answer(event: HostedEvent, type: '1' | '2', reason = ''): Promise<boolean> {
    if (underway.current.has(event.id)) return false;
    underway.current.add(event.id);
    const { kind } = await ask({
      path: ApiList.INVITES_ACCEPT_REJECT,
      fields: { event_id: event.id, type, reason },
    });
    underway.current.delete(event.id);

    const isDone = kind === 'done';
    if (isDone) hostedEvents.change(event.id, () => null);
    if (isDone && type === '1') {
      onAccepted?.();
      setAccepted(event);
    } else if (isDone || (kind === 'refused' && leave)) {
      setAsking(false);
      leave?.();
    }
    return isDone || kind === 'refused';
  }

  return {
    accept: (event: HostedEvent) => void answer(event, '1'),
    reject: (event: HostedEvent) => {
      setRejected(event);
      setAsking(true);
    },
    /** Stand on the screen that answers. */
    dialogs: (
      <>
        {rejected && (
          <RejectDialog
            key={rejected.id}
            isOpen={isAsking}
            onSend={(reason) => answer(rejected, '2', reason)}
            onCancel={() => setAsking(false)}
          />
        )}
        {accepted && (
          <SuccessAcceptInviteModal event={accepted} onClose={() => setAccepted(undefined)} />
        )}
      </>
    ),
  };
}
