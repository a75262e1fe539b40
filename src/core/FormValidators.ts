// Every separator begins a new group, so that a long malformed text is refused without trying twice.
export const EMAIL_PATTERN = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,}$/;

export function validateNumber(text: string, minimum = 0, maximum = 100): boolean {
  return text.length >= minimum && text.length <= maximum && /^[0-9]+$/.test(text);
}

export function validate_email(text: string): boolean {
  return text.length <= 50 && EMAIL_PATTERN.test(text);
}

export function validate_number(text: string | null): boolean {
  return !text || /^-?[0-9]+(?:\.[0-9]*)?$/.test(text);
}
