import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Text, type TextProps } from 'react-native';

import { useScreenInFront } from '@/core/hooks/useScreenInFront';

/**
 * In milliseconds. When a text changes, an iPhone reports a new layout to its screen reader, which would
 * interrupt an earlier announcement.
 */
const LAID_OUT = 100;

interface LiveTextProps extends TextProps {
  children: string;
}

/**
 * A text that screen readers say when it changes, wherever the person is on the page. With the role "alert",
 * they also say it when it appears.
 */
export function LiveText({ children, ...text }: LiveTextProps) {
  const isAlert = text.role === 'alert';
  const words = text['aria-label'] ?? children;
  const said = useRef(isAlert ? '' : words);
  const isInFront = useScreenInFront();
  // Browsers follow `aria-live`. On phones it has no effect on texts.
  useEffect(() => {
    // Nobody waits for a text that another screen covers.
    if (!isInFront) said.current = words;
    if (words === said.current) return undefined;
    const timer = setTimeout(() => {
      said.current = words;
      AccessibilityInfo.announceForAccessibility(words);
    }, LAID_OUT);
    return () => clearTimeout(timer);
  }, [words, isInFront]);
  return (
    <Text aria-live={isAlert ? 'assertive' : 'polite'} {...text}>
      {children}
    </Text>
  );
}
