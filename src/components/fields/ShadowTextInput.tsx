import { KalvoraSVG } from '../icons/KalvoraSVG';
import { MarkedField, type MarkedFieldProps } from './MarkedField';
import { shadowBox } from './shadowBox';

interface ShadowTextInputProps extends MarkedFieldProps {
  /** The name of a KalvoraSVG icon. */
  icon?: string;
}

/** The field of the address and gift forms. */
export const ShadowTextInput = ({ icon, ...field }: ShadowTextInputProps) => (
  <MarkedField
    {...field}
    boxStyle={shadowBox.box}
    textStyle={shadowBox.text}
    before={<KalvoraSVG source={icon} style={shadowBox.icon} />}
  />
);
