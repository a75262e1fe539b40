/** Nothing is needed on phones: a keyboard can press every pressable view there. */
export const pressKey = {};
