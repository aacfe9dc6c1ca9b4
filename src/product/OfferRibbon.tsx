/*
 * Counts down to the end of a limited offer on a ribbon picture. useClock hands in the current
 * time, millisecondsLeft turns it into the time that remains, and countdownText makes that the
 * text shown. When no time is left or a date is missing, the text is empty.
 */
import dayjs from 'dayjs';
import { Image, ImageBackground, StyleSheet } from 'react-native';

import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { firstSeen } from '../core/firstSeen';
import { isRTL } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { useClock } from '../core/useClock';
import type { LimitedOffer } from './records';

/** The time until an offer ends; afterwards the ribbon stays without it. */
export function OfferRibbon({ offer }: { offer: LimitedOffer }) {
  const timeLeft = useClock((now) => countdownText(millisecondsLeft(offer, now)));

  return (
    <ImageBackground
      source={isRTL ? PngImages.LimitedTimeAR : PngImages.LimitedTime}
      resizeMode="stretch"
      style={styles.ribbon}
    >
      <Image source={PngImages.Clock} style={styles.clock} />
      <Text role="timer" style={styles.time}>
        {timeLeft}
      </Text>
    </ImageBackground>
  );
}

/** By the server's clock, whatever the phone's says. */
function millisecondsLeft(offer: LimitedOffer, now: number) {
  // null makes an invalid date and so a NaN difference, whereas dayjs(undefined) would be the
  // present moment.
  const { limited_offer_expired_at: end = null, server_time: start = null } = offer;
  // With an hour between the two dates and 60 seconds since the offer was first seen, 3540000
  // remain, shown as 0:59:0.
  return dayjs(end).diff(dayjs(start)) - (now - firstSeen(offer));
}

export function countdownText(milliseconds: number) {
  // Written as a negation so that NaN ends here too.
  if (!(milliseconds > 0)) return '';
  const seconds = Math.floor(milliseconds / 1000);
  // Hours run past 24 and nothing is padded: 90061 seconds give 25:1:1.
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].join(':');
}

const styles = StyleSheet.create({
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    width: 64,
    height: 24,
    paddingHorizontal: 6,
  },
  clock: { width: 11.38, height: 11.38 },
  time: { fontFamily: myfonts.Regular, fontSize: 8, color: '#FFFFFF' },
});
