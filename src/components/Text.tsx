import { Text as NativeText, type TextProps } from 'react-native';

import { allowFontScaling } from '../platform/textScaling';

/** The app's text: every text is drawn by it. */
export function Text(props: TextProps) {
  return <NativeText allowFontScaling={allowFontScaling} {...props} />;
}
