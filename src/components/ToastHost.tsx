import { StyleSheet, View } from 'react-native';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';

import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { Text } from './Text';

/** Where the messages of core/messages show, over every screen. */
export function ToastHost() {
  return (
    <Toast
      position="bottom"
      bottomOffset={50}
      config={{
        error: (toast) => <Message {...toast} color={myColors.red} />,
        success: (toast) => <Message {...toast} color={myColors.green} />,
      }}
    />
  );
}

function Message({ text1, color }: ToastConfigParams<unknown> & { color: string }) {
  return (
    <View role="alert" style={[styles.message, { borderStartColor: color }]}>
      <Text style={styles.text}>{text1}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    width: '90%',
    maxWidth: 480,
    padding: 16,
    borderStartWidth: 5,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: '#000000' },
});
