/*
 * Maps names to drawings in the form that `iconRegistry` takes. A single number as size gives a
 * square, a pair gives width and height, and `Video`, which sets no colour, falls back to the
 * primary one.
 */
import Camera from 'lucide-react-native/icons/camera';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import SquarePlay from 'lucide-react-native/icons/square-play';

import { myColors } from '../../../core/theme/Theme';
import { outline } from '../art/outline';
import type { Drawings } from '../Drawing';

const { blue2, gray5, white } = myColors;

/** Pictures and films, and the frames in which they are added. */
export const media = {
  Camera: { art: Camera, size: 16, color: white },
  CameraAd: { art: Camera, size: [33, 28], color: blue2 },
  AddCamera: { art: ImagePlus, size: 40, color: blue2, strokeWidth: 1.5 },
  AddImageRectangel: { art: outline({ borderStyle: 'dashed' }), size: [158, 150], color: gray5 },
  Video: { art: SquarePlay, size: 20 },
} satisfies Drawings;
