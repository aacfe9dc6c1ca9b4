import { PngImages } from '../components/PngImages';

/** What marks the fields of a form, on a white page and on the panel over the tabs. */
export const formIcons = {
  page: {
    country: { iconPngName: PngImages.LocationNew },
    name: { iconPngName: PngImages.Profile },
    phone: { iconPngName: PngImages.Call },
    password: { iconPngName: PngImages.Padlock },
  },
  panel: {
    country: { iconSvgName: 'Location' },
    name: { iconSvgName: 'User' },
    phone: { iconSvgName: 'Phone' },
    password: { iconSvgName: 'Lock' },
  },
};
