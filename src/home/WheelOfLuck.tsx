/*
 * Loads the wheel and plays one round of it. The server has already settled the prize when the
 * wheel appears, so the turn only reveals it: Game works out the prize and its place on the wheel,
 * and the wheel calls back when it has its winner. The prize is then shown and reported to the
 * server. Customers who may not turn it see their prize at once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { WheelOfFortune } from '../_Libraries/WheelOfFortune';
import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { Text } from '../components/Text';
import { ToastHost } from '../components/ToastHost';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { showSuccess } from '../core/messages';
import { useAnswer } from '../core/requests/useAnswer';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { copyText } from '../platform/clipboard';
import { WheelApi, type Wheel, type WheelItem } from './WheelApi';

interface WheelOfLuckProps {
  /**
   * The cross calls it with false. Whether the window is open is the owner's state.
   */
  setShowWheelofFortune: (isVisible: boolean) => void;
}

/** A game that customers may play from time to time, and always win. It fills a window of its own. */
export function WheelOfLuck({ setShowWheelofFortune }: WheelOfLuckProps) {
  // The request is passed as it is, so useAnswer gets the same function on every render.
  const wheel = useAnswer(WheelApi.getWheel);

  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.panel}>
        <Touchable
          label={strings('Close')}
          onPress={() => setShowWheelofFortune(false)}
          style={styles.close}
        >
          <SVG source="CloseIcon" color={myColors.white} />
        </Touchable>
        <Loaded answer={wheel}>{(data) => <Game wheel={data} />}</Loaded>
      </SafeAreaView>
      {/* That of the app lies behind the window. */}
      <ToastHost />
    </SafeAreaProvider>
  );
}

function Game({ wheel }: { wheel: Wheel }) {
  const { wheel_items, winner, last_winner, status } = wheel;
  // Set only by a finished turn in this window. Prizes from before come from the answer as
  // last_winner.
  const [hasWon, setHasWon] = useState(false);
  // A turn needs a winner as well as the status, since the wheel must know where to stop.
  const maySpin = status === 1 && !!winner;
  // With status 1, a winner 7 and a last winner 3, the prize is 7. With status 0 it is 3, or 7 if
  // there is no last winner.
  const prize = maySpin ? winner : (last_winner ?? winner);
  // An empty wheel shows the message even if there is a prize, and so does a wheel without one.
  if (!wheel_items.length || !prize) return <NoPrizes />;

  const isOnWheel = wheel_items.some(({ id }) => id === prize.id);
  // A prize that is missing from the wheel gets a field of its own at the end, in a new array that
  // leaves the answer untouched. For items 1, 2 and 3 and prize 9 there are four fields and the
  // winner's index is 3, so findIndex below never gives -1.
  const items = isOnWheel ? wheel_items : [...wheel_items, prize];
  // The prize appears without waiting for the server, and no callbacks are passed, so the answer
  // changes nothing on this screen.
  const win = () => {
    setHasWon(true);
    WheelApi.sendWinner(prize.id);
  };

  // The result view is there even while it is empty, because screen readers announce changes
  // inside a live region that already exists. Its prize stays hidden until the turn is over, or it
  // would give the result away.
  return (
    <ScrollView contentContainerStyle={styles.game}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {strings('Try your luck!')}
        </Text>
        <Text style={styles.text}>{strings('Win promocodes and discounts')}</Text>
      </View>
      <View style={styles.wheel}>
        <WheelOfFortune
          rewards={items}
          winner={items.findIndex(({ id }) => id === prize.id)}
          playButton={maySpin && <PlayButton />}
          getWinner={win}
        />
      </View>
      <View aria-live="polite" style={styles.result}>
        {(hasWon || !maySpin) && <Prize prize={prize} />}
      </View>
    </ScrollView>
  );
}

const PlayButton = () => (
  <View style={styles.play}>
    <Text style={styles.playTitle}>{strings('Spin')}</Text>
  </View>
);

function Prize({ prize: { title, promocode } }: { prize: WheelItem }) {
  // The message waits for the copy, so a copy that fails by throwing shows no success. The code
  // comes as an argument because promocode is optional, and the button exists only when there is
  // one.
  const copy = async (code: string) => {
    await copyText(code);
    showSuccess(strings('Promocode has been copied successfully'));
  };

  return (
    <>
      <Text style={styles.title}>{strings('Congratulations')}</Text>
      <Text style={styles.text}>{strings('Congratulations you got promocode')}</Text>
      <Text style={styles.text}>{title}</Text>
      {promocode && (
        <>
          <Text selectable style={styles.code}>
            {promocode}
          </Text>
          <CustomButton title={strings('Copy Promocode')} onPress={() => copy(promocode)} />
        </>
      )}
    </>
  );
}

const NoPrizes = () => (
  <View style={styles.noPrizes}>
    <Text role="heading" style={styles.title}>
      {strings('There are no coupons today')}
    </Text>
    <Text style={styles.text}>{strings('Please try again tomorrow')}</Text>
  </View>
);

/**
 * The heading's margin of 74 is the cross's 16 from the edge, its width of 50 and a gap of 8. It
 * applies to both sides, which keeps the heading centred although the cross stands on one side
 * only.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: myColors.gray8 },
  close: {
    zIndex: 1,
    position: 'absolute',
    top: 16,
    end: 16,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: myColors.primary,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
  },
  game: { flexGrow: 1, alignItems: 'center', paddingBottom: 16 },
  // Beside the cross.
  heading: { minHeight: 92, justifyContent: 'center', marginHorizontal: 74 },
  title: { ...textStyles.heading, fontFamily: myfonts.Bold, fontSize: 20, textAlign: 'center' },
  text: { ...textStyles.text, textAlign: 'center' },
  wheel: { flexGrow: 1, justifyContent: 'center' },
  play: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: myColors.black,
  },
  playTitle: { ...textStyles.title, color: myColors.white },
  // As high as it will be, so that the wheel stays where it is.
  result: { minHeight: 180, justifyContent: 'flex-end', gap: 4 },
  code: {
    ...textStyles.heading,
    fontFamily: myfonts.Bold,
    marginBottom: 8,
    textAlign: 'center',
    color: myColors.primary,
  },
  noPrizes: { flex: 1, justifyContent: 'center', gap: 8, padding: 24 },
});
