import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announcing/announce';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { Text, type TextProps } from './Text';

export interface AnnouncementProps
  extends Omit<TextProps, 'children' | 'accessibilityRole' | 'accessibilityLiveRegion'> {
  /** An "alert" is said when it appears and when it changes; of a "status", such as a total, only the changes are. */
  role?: 'alert' | 'status';
  children: string;
}

/** A text that a screen reader says by itself, once. What isn't written on the screen goes to `announce`. */
export function Announcement({ role = 'alert', children, ...rest }: AnnouncementProps) {
  useSayingOnIos(children, role === 'status');
  return (
    <Text {...rest} role={role} accessibilityLiveRegion="polite">
      {children}
    </Text>
  );
}

/** Android and browsers watch live regions by themselves. */
function useSayingOnIos(text: string, isKnownAtFirst: boolean) {
  const said = useRef(isKnownAtFirst ? text : undefined);
  useEffect(() => {
    if (operatingSystem() !== 'ios' || said.current === text) return;
    said.current = text;
    announce(text);
  }, [text]);
}
