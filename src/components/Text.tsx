import { Text as NativeText, type TextProps } from 'react-native';

import { allowFontScaling } from '../platform/textScaling';
import { textStart } from '../platform/textStart';

/** The app's text: every text is drawn by it. */
export function Text({ style, ...props }: TextProps) {
  return <NativeText allowFontScaling={allowFontScaling} style={[textStart, style]} {...props} />;
}
