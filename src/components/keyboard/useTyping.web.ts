import { useEffect, useState } from 'react';

/** An empty field doesn't count: it may have the focus only because its page has opened. */
const isTyping = () => {
  const { activeElement: field } = document;
  return field instanceof HTMLInputElement && field.value !== '';
};

/** Time in ms to go from one field to the next. Within it, the person counts as still typing. */
const PAUSE = 600;

/** Whether the person is typing, and should not be interrupted. */
export function useTyping(): boolean {
  const [typing, setTyping] = useState(isTyping);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const look = () => {
      clearTimeout(timer);
      if (isTyping()) setTyping(true);
      else timer = setTimeout(() => setTyping(isTyping()), PAUSE);
    };
    const events = ['input', 'focusin', 'focusout'];
    events.forEach((name) => document.addEventListener(name, look));
    return () => {
      clearTimeout(timer);
      events.forEach((name) => document.removeEventListener(name, look));
    };
  }, []);
  return typing;
}
