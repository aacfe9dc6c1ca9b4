/*
 * Builds the slides, hands them to `OnBoardSlider` and, when that reports its end, stores a flag
 * and opens the login.
 */
import { PngImages } from '../components/PngImages';
import { writeText } from '../core/deviceStorage';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { StorageKeys } from '../core/StorageKeys';
import { OnBoardSlider } from './OnBoardSlider';

/** Three slides about the service; once they have been seen, starts lead past them. */
export function OnBoard({ navigation }: ScreenProps<'OnBoard'>) {
  // Made during render, so the texts are looked up anew each time. The slider uses each
  // description as a React key, so no two may be equal.
  const slides = [
    {
      img: PngImages.onBoard1,
      description: strings('We provide you with many options, choose the one you want'),
    },
    {
      img: PngImages.onBoard2,
      description: strings('Like what you like 4 pieces, 8, cooked or uncooked and other options'),
    },
    {
      img: PngImages.onBoard3,
      description: strings(
        'Choose the organization you want to donate to and easily donate what you want',
      ),
    },
  ];

  // Runs only from the button of the last slide; leaving earlier doesn't store the flag.
  const finish = () => {
    writeText(StorageKeys.skipOnBoard, 'true');
    navigation.navigate('Login');
  };

  return <OnBoardSlider data={slides} onReachEnd={finish} />;
}
