import { useEffect, useState } from 'react';

/** An empty field may have the cursor only because its page has opened. */
const isTyping = () => {
  const { activeElement: field } = document;
  return field instanceof HTMLInputElement && field.value !== '';
};

/** Whoever leaves a field goes on to another one, or presses a button, within this time. */
const PAUSE = 600;

/** Whether somebody is writing something, which nothing should interrupt. */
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
