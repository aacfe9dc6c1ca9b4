import { useIsFocused } from '@react-navigation/native';

import { DoubleTapCover } from '../platform/DoubleTapCover';

/** Each page that comes to the front gets a cover, since the tap that brought it may be a double one. */
export const CoverInFront = () => useIsFocused() && <DoubleTapCover />;
