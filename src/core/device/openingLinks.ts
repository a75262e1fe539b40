import { forgetOpeningLink, onLink, openingLink } from '@/platform/files/links';

import { fullLink } from '../data/shareLinks';
import { showToast } from './toast';

/** Opens what a deep link is about, given its query. Returns false if it is meant for another handler. */
type LinkHandler = (query: URLSearchParams) => boolean;

async function queryOf(url: string) {
  const link = await fullLink(url);
  return new URLSearchParams(link.split('#')[0].split('?')[1] ?? '');
}

/** Whether a link has been opened. The link that started the app is then out of date. */
let handled = false;

let opening: Promise<URLSearchParams | null> | undefined;

/** The query of the link that started the app. It is read once for all handlers, unless that fails. */
function readOpening() {
  opening ??= openingLink()
    .catch(() => null)
    .then((url) => (url === null ? null : queryOf(url)));
  opening.catch(() => (opening = undefined));
  return opening;
}

/** Call this when the app is unmounted. Android can start it again in the same run, with another link. */
export function expectOpeningLink() {
  handled = false;
  opening = undefined;
}

/**
 * Passes links to a handler, until the returned function is called: the one that started the app, unless a
 * link has been opened already, and those that are opened while the app is running.
 */
export function followLinks(act: LinkHandler): () => void {
  let isOn = true;
  const follow = async (reading: Promise<URLSearchParams | null>, isOver = () => !isOn) => {
    // A link that couldn't be read can be opened again.
    const query = await reading.catch(({ message }: Error) => void showToast(message));
    if (!query || isOver() || !act(query)) return;
    handled = true;
    forgetOpeningLink();
  };
  if (!handled) void follow(readOpening(), () => !isOn || handled);
  const stop = onLink((url) => void follow(queryOf(url)));
  return () => {
    isOn = false;
    stop();
  };
}
