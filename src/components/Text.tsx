import { Text as NativeText, type TextProps } from 'react-native';

import { allowFontScaling } from '../platform/textScaling';
import { useTextStart } from '../platform/useTextStart';

/** The app's text: every text is drawn by it. */
export function Text({ style, ...props }: TextProps) {
  const start = useTextStart();
  return <NativeText allowFontScaling={allowFontScaling} style={[start, style]} {...props} />;
}
