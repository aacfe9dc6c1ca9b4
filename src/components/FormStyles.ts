import { StyleSheet } from 'react-native';

import { myfonts } from '../core/theme/myfonts';
import { h, screenWidth, w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

/** Boxes and texts that forms, modal titles and list cards share. */
export const FormStyles = StyleSheet.create({
  imgClose: { width: 13.5, height: 13.5, margin: 16 },
  title: {
    ...textStyles.title,
    marginHorizontal: 16,
    fontFamily: myfonts.SemiBold,
    lineHeight: 24,
  },
  btnContainer: {
    width: screenWidth - 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 8,
    backgroundColor: myColors.green1,
  },
  btnTxt: textStyles.button,
  inputView: {
    width: screenWidth - 32,
    minHeight: 42,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: myColors.background2,
    borderRadius: 8,
  },
  container: {
    flexDirection: 'row',
    height: h(52),
    marginBottom: h(12),
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  placeholderTxt: { ...textStyles.field, flex: 1, marginStart: 8, fontSize: 14 },
  icon: { width: w(16), height: h(16), alignSelf: 'center' },
  modalListTxt: {
    alignSelf: 'center',
    marginStart: h(4),
    fontFamily: myfonts.Light,
    fontSize: 14,
    lineHeight: h(20.8),
    color: '#293032',
  },
});
