import { useEffect } from 'react';
import { AccessibilityInfo, type TextProps } from 'react-native';

import { Text } from './Text';

interface AlertTextProps extends TextProps {
  children: string;
}

/** A text that a screen reader says as soon as it shows. In browsers its role does that. */
export function AlertText({ children, ...props }: AlertTextProps) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children]);
  return (
    <Text role="alert" {...props}>
      {children}
    </Text>
  );
}
