import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Touchable } from '../components/Touchable';
import type { SocialKit } from '../platform/SocialAccount';
import { offersApple } from '../platform/socialKits';

interface SocialLoginProps {
  socialRegister: (service: SocialKit) => void;
  /** Plain marks in place of boxes. */
  plain?: boolean;
}

const services = [
  { kit: 'facebook', icon: 'Facebook' },
  { kit: 'google', icon: 'Google' },
  { kit: 'apple', icon: 'Apple' },
] as const;

/** The outside services that the customer can sign in with. */
export const SocialLogin = ({ socialRegister, plain = false }: SocialLoginProps) => (
  <View style={[styles.row, plain && styles.plainRow]}>
    {services.map(
      ({ kit, icon }) =>
        (kit !== 'apple' || offersApple) && (
          <Touchable
            key={kit}
            small={plain}
            label={icon}
            onPress={() => socialRegister(kit)}
            style={!plain && styles.box}
          >
            <SVG source={icon} width={plain ? 30 : 40} height={plain ? 30 : 40} />
          </Touchable>
        ),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  plainRow: { gap: 24 },
  box: {
    flexBasis: '30%',
    alignItems: 'center',
    marginHorizontal: 4,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: '#DADADA',
    borderRadius: 8,
  },
});
