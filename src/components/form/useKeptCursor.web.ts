import { useEffect } from 'react';

/**
 * Some fields change what was typed, for example by leaving out spaces. A browser then moves the cursor to the
 * end of the field, also if the person is typing in the middle. This moves it back.
 */
export function useKeptCursor() {
  useEffect(() => {
    let typed = '';
    /** How many letters are behind the cursor. */
    let behind = 0;
    const note = ({ target }: Event) => {
      const field = target as HTMLInputElement;
      typed = field.value;
      behind = typed.length - (field.selectionEnd ?? typed.length);
    };
    const moveBack = ({ target }: Event) => {
      const field = target as HTMLInputElement;
      const place = field.value.length - behind;
      if (behind > 0 && field.value !== typed) field.setSelectionRange(place, place);
    };
    // The first runs before the field changes the text, the second afterwards.
    document.addEventListener('input', note, true);
    document.addEventListener('input', moveBack);
    return () => {
      document.removeEventListener('input', note, true);
      document.removeEventListener('input', moveBack);
    };
  }, []);
}
