import type { StyleProp, TextStyle } from 'react-native';

import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { usePrice } from '../core/usePrice';
import { Text } from './Text';
import { Unseen } from './Unseen';

interface OldPriceProps {
  price: number | string;
  style?: StyleProp<TextStyle>;
}

/** What something cost before. A screen reader says so, as nobody hears that a price is crossed out. */
export function OldPrice({ price, style }: OldPriceProps) {
  const text = usePrice()(price);
  return (
    <>
      <Text aria-hidden style={[textStyles.oldPrice, style]}>
        {text}
      </Text>
      <Unseen>{strings('was {{price}}', { price: text })}</Unseen>
    </>
  );
}
