import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';

/** A page without a picture viewer gives none of them. */
export interface ViewerHandlers {
  /** Gets the position of the picture that was tapped. */
  setClickedImgIndex?: (index: number) => void;
  setShowImgViewer?: (isShown: true) => void;
}

interface ViewerOpenerProps extends ViewerHandlers {
  imgIndex: number;
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Opens the page's picture viewer with the picture inside, if the page has a viewer. */
export function ViewerOpener({
  imgIndex,
  setClickedImgIndex,
  setShowImgViewer,
  ...rest
}: ViewerOpenerProps) {
  if (!setClickedImgIndex && !setShowImgViewer) return <View {...rest} />;

  const open = () => {
    setClickedImgIndex?.(imgIndex);
    setShowImgViewer?.(true);
  };
  return (
    <Touchable
      label={strings('Picture {{number}}', { number: imgIndex + 1 })}
      onPress={open}
      {...rest}
    />
  );
}
