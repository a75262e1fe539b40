import { useRef, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import type { HostedEvent } from '@/core/records/events';
import type { Id } from '@/core/records/shape';

import { RejectDialog } from './components/RejectDialog';
import { SuccessAcceptInviteModal } from './components/SuccessAcceptInviteModal';
import { getCreateEventDashboardData, getCreateEventInviteAllData, hostedEvents } from './data';

const ACCEPT = '1';
const REJECT = '2';
type Answer = typeof ACCEPT | typeof REJECT;

interface AnswersOptions {
  onAccepted?: () => void;
  /**
   * Closes a screen that shows only one invitation. It is called when this was rejected or can't be answered
   * any more.
   */
  leave?: () => void;
}

/** Sends the answers to invitations. If a button is pressed several times, only one answer is sent. */
export function useAnswers({ onAccepted, leave }: AnswersOptions = {}) {
  const underway = useRef(new Set<Id>());
  const [rejected, setRejected] = useState<HostedEvent>();
  /** The event for which the dialog asks why the member rejects it. */
  const [asked, askFor] = useState<Id>();
  const [accepted, setAccepted] = useState<HostedEvent>();

  const close = (event: HostedEvent) => {
    askFor((now) => (now === event.id ? undefined : now));
    leave?.();
  };

  /** Resolves with true if the server has answered, even if it refused. */
  async function answer(event: HostedEvent, type: Answer, reason = ''): Promise<boolean> {
    if (underway.current.has(event.id)) return false;
    underway.current.add(event.id);
    const { kind } = await ask({
      path: ApiList.INVITES_ACCEPT_REJECT,
      fields: { event_id: event.id, type, reason },
    });
    underway.current.delete(event.id);

    if (kind === 'done') {
      hostedEvents.change(event.id, () => null);
      // An accepted event moves to the upcoming ones, which may be on screen by now.
      void getCreateEventDashboardData();
      if (type === REJECT) {
        close(event);
      } else {
        onAccepted?.();
        setAccepted(event);
      }
    } else if (kind === 'refused') {
      void getCreateEventInviteAllData();
      if (leave) close(event);
    }
    return kind === 'done' || kind === 'refused';
  }

  return {
    accept: (event: HostedEvent) => void answer(event, ACCEPT),
    reject: (event: HostedEvent) => {
      if (underway.current.has(event.id)) return;
      setRejected(event);
      askFor(event.id);
    },
    /** The dialogs of this hook. The screen has to draw them. */
    dialogs: (
      <>
        {rejected && (
          <RejectDialog
            key={rejected.id}
            isOpen={asked === rejected.id}
            onSend={(reason) => answer(rejected, REJECT, reason)}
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
