import { useRef, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import type { HostedEvent } from '@/core/records/events';
import type { Id } from '@/core/records/shape';

import { RejectDialog } from './components/RejectDialog';
import { SuccessAcceptInviteModal } from './components/SuccessAcceptInviteModal';
import { getCreateEventDashboardData, getCreateEventInviteAllData, hostedEvents } from './data';

interface AnswersOptions {
  onAccepted?: () => void;
  /** Closes a screen that is about one invitation, once that is rejected or no longer open. */
  leave?: () => void;
}

/** Answers the invitations of one screen, each once however often it is pressed. */
export function useAnswers({ onAccepted, leave }: AnswersOptions = {}) {
  const underway = useRef(new Set<Id>());
  const [rejected, setRejected] = useState<HostedEvent>();
  /** Whose reason is being asked for. */
  const [asked, askFor] = useState<Id>();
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
    // The lists show it otherwise now, and one of them may be in front by then.
    if (isDone) void getCreateEventDashboardData();
    else if (kind === 'refused') void getCreateEventInviteAllData();

    if (isDone && type === '1') {
      onAccepted?.();
      setAccepted(event);
    } else if (isDone || (kind === 'refused' && leave)) {
      askFor((now) => (now === event.id ? undefined : now));
      leave?.();
    }
    return isDone || kind === 'refused';
  }

  return {
    accept: (event: HostedEvent) => void answer(event, '1'),
    reject: (event: HostedEvent) => {
      if (underway.current.has(event.id)) return;
      setRejected(event);
      askFor(event.id);
    },
    /** Stand on the screen that answers. */
    dialogs: (
      <>
        {rejected && (
          <RejectDialog
            key={rejected.id}
            isOpen={asked === rejected.id}
            onSend={(reason) => answer(rejected, '2', reason)}
            onCancel={() => askFor(undefined)}
          />
        )}
        {accepted && (
          <SuccessAcceptInviteModal event={accepted} onClose={() => setAccepted(undefined)} />
        )}
      </>
    ),
  };
}
