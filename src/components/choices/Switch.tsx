import type { ReactNode } from 'react';
import { Image, type StyleProp, type ViewStyle } from 'react-native';

import { useIsMarket } from '../../core/AppType';
import { PngImages } from '../PngImages';
import { Touchable } from '../Touchable';

interface SwitchProps {
  on?: boolean;
  /** The caller turns `on` itself. */
  onChange?: () => void;
  /** What is switched, for a screen reader. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /** Stands before the picture, and a tap on it switches too. */
  children?: ReactNode;
}

export function Switch({ on = false, onChange, label, style, children }: SwitchProps) {
  const turnedOn = useIsMarket() ? PngImages.ToggleOnMarket : PngImages.ToggleOn;
  return (
    <Touchable small role="switch" aria-checked={on} label={label} onPress={onChange} style={style}>
      {children}
      <Image
        source={on ? turnedOn : PngImages.ToggleOff}
        style={{ width: 39.48, height: 24, borderRadius: 12.39 }}
      />
    </Touchable>
  );
}
