/*
 * A table of drawings that belongs to the names `SVG` knows, beside those in `SVGNames`. As no
 * constant stands for these keys, a misspelt one passes the type check, because any text is
 * allowed as source, and simply draws nothing. A key must not repeat one from `SVGNames`: the icon
 * test counts the different names of both together. `StoreRegister` is the very entry of `menu`,
 * so it changes with `Market`, whereas `30 min` and `Fawalah` are two equal entries that have to
 * be changed together.
 */
import Cake from 'lucide-react-native/icons/cake';
import Camera from 'lucide-react-native/icons/camera';
import Compass from 'lucide-react-native/icons/compass';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Frown from 'lucide-react-native/icons/frown';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import Info from 'lucide-react-native/icons/info';
import Locate from 'lucide-react-native/icons/locate';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import Meh from 'lucide-react-native/icons/meh';
import Minus from 'lucide-react-native/icons/minus';
import Smile from 'lucide-react-native/icons/smile';
import SquarePen from 'lucide-react-native/icons/square-pen';
import SwitchCamera from 'lucide-react-native/icons/switch-camera';

import { myColors } from '../../../core/theme/Theme';
import { chooseSacrifice, divideSacrifice, donateSacrifice } from '../art/scenes';
import { applePay, googlePay, mastercard, visa } from '../art/marks';
import { avatar, thirtyMinutes } from '../art/signs';
import type { Drawings } from '../Drawing';
import { menu } from './menu';

/**
 * Entries that name none of these, nor a colour of their own, are drawn in the primary colour.
 * `gold` and `gray5` serve as `color2`, which a caller can replace just on entries that have one,
 * such as `Avatar`.
 */
const { gold, gray5, gray10, textPrimary, white } = myColors;

/** Icons that screens name by a text: they have no constant in `SVGNames`. */
export const writtenOut = {
  VisaLogo: { art: visa, size: [40, 14], color: '#1434CB' },
  MasterLogo: { art: mastercard, size: [28, 18] },
  GooglePayLogo: { art: googlePay, size: [42, 18] },
  ApplePayLogo: { art: applePay, size: [42, 18], color: '#000000' },
  EyeOn: { art: Eye, size: 20, color: textPrimary },
  EyeOff: { art: EyeOff, size: 20, color: textPrimary },
  Line: { art: Minus, color: textPrimary },
  Info: { art: Info },
  Camera1: { art: Camera },
  Camera2: { art: SwitchCamera },
  Exploer: { art: Compass },
  DateOfBirth: { art: Cake, size: 20 },
  ChoosePicture: { art: ImagePlus },
  Edite: { art: SquarePen, size: 20 },
  Avatar: { art: avatar, size: 48, color: white, color2: gray5 },
  GPS: { art: Locate, size: 20 },
  MDLocate: { art: LocateFixed, color: white },
  SadFace: { art: Frown, size: 48, color: gray10, strokeWidth: 1.5 },
  RegularFace: { art: Meh, size: 48, color: gray10, strokeWidth: 1.5 },
  HappyFace: { art: Smile, size: 48, color: gray10, strokeWidth: 1.5 },
  OnBoard1: { art: chooseSacrifice, size: [280, 220], color2: gold },
  OnBoard2: { art: donateSacrifice, size: [280, 220], color2: gold },
  OnBoard3: { art: divideSacrifice, size: [280, 220], color2: gold },
  StoreRegister: menu.Market,
  '30 min': { art: thirtyMinutes, size: 40, strokeWidth: 1.5 },
  Fawalah: { art: thirtyMinutes, size: 40, strokeWidth: 1.5 },
} satisfies Drawings;
