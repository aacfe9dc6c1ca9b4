/*
 * Draws a wheel of prizes that turns to a winner chosen beforehand. One shared angle drives the
 * motion: the disc rotates by it, and the tilt of the pointer is computed from it. Slices and
 * labels are each laid out at 12 o'clock and then rotated to their places. With a play button the
 * wheel waits at 0 for a tap; without one it stands at the winner from the start and does not call
 * `getWinner`.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import {
  DURATION,
  pointerTilt,
  sliceAngle,
  sliceOutline,
  sliceWidth,
  stopAngle,
} from './wheelRules';

/** A slice of the wheel. */
export interface Reward {
  id: number;
  title?: string;
  sub_title?: string;
  icon?: string;
  bg_color?: string;
  text_color?: string;
}

/**
 * `winner` is an index into `rewards`, not an id. There must be at least one reward, as the slice
 * angle is 360 divided by their count.
 */
interface WheelOfFortuneProps {
  /** Clockwise from the pointer, a slice each. */
  rewards: Reward[];
  /** The place of the one that the wheel stops on. */
  winner: number;
  /** Starts the wheel, which without it has stopped already. */
  playButton?: ReactNode;
  /** Called once the wheel has stopped. */
  getWinner: () => void;
}

export function WheelOfFortune({ rewards, winner, playButton, getWinner }: WheelOfFortuneProps) {
  // Not set back, so the button is gone after one tap and the wheel spins once per mount.
  const [isStarted, setIsStarted] = useState(false);
  const count = rewards.length;
  // For place 3 of 6 slices this is 5 * 360 + 5 - 3 * 60 = 1625 degrees.
  const lastAngle = stopAngle(winner, count);
  // The shared value takes its start from the first render; a later `winner` changes where `spin`
  // goes, not a wheel at rest.
  const angle = useSharedValue(playButton ? 0 : lastAngle);

  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  const tilted = useAnimatedStyle(() => ({
    transform: [{ rotate: `${pointerTilt(angle.get(), count)}deg` }],
  }));

  const spin = () => {
    setIsStarted(true);
    const motion = { duration: DURATION, easing: Easing.inOut(Easing.quad) };
    angle.set(
      withTiming(lastAngle, motion, (isOver) => {
        // The callback runs on the UI thread and has to hand over to the JavaScript one. `isOver`
        // is false if the animation was cut short, and then no winner is reported.
        if (isOver) scheduleOnRN(getWinner);
      }),
    );
  };

  return (
    <View style={styles.wheel}>
      <Animated.View
        accessible
        role="img"
        aria-label={rewards.map(({ title }) => title).join(', ')}
        style={[styles.disc, turned]}
      >
        <Slices rewards={rewards} />
        {rewards.map((reward, index) => (
          <Label key={reward.id} reward={reward} index={index} count={count} />
        ))}
      </Animated.View>
      <Animated.View style={[styles.pointer, tilted]}>
        <Pointer />
      </Animated.View>
      {playButton && !isStarted && (
        <Touchable onPress={spin} style={styles.play}>
          {playButton}
        </Touchable>
      )}
    </View>
  );
}

/**
 * The view box puts 0,0 in the middle, so each rotation turns a slice about the centre of the
 * wheel.
 */
const Slices = ({ rewards }: { rewards: Reward[] }) => (
  <Svg
    width={2 * RADIUS}
    height={2 * RADIUS}
    viewBox={[-RADIUS, -RADIUS, 2 * RADIUS, 2 * RADIUS].join(' ')}
  >
    {rewards.map(({ id, bg_color }, index) => (
      <Path
        key={id}
        d={sliceOutline(rewards.length, INNER_RADIUS, RADIUS)}
        fill={bg_color ?? colors[index % colors.length]}
        transform={`rotate(${index * sliceAngle(rewards.length)})`}
      />
    ))}
  </Svg>
);

interface LabelProps {
  reward: Reward;
  index: number;
  count: number;
}

/** What stands on a slice, from the rim inwards. */
function Label({ reward, index, count }: LabelProps) {
  const { title, sub_title, icon, text_color: color = myColors.white } = reward;
  // Text is fitted to the slice at 80% of the radius, the picture at 40%, where the slice is
  // narrower. On a screen 390 wide RADIUS is 155: six slices leave 143 for the text and the full
  // 48 for the picture, while twenty leave 39 and about 20, and the title shrinks to 6.5.
  const width = sliceWidth(count, RADIUS * 0.8);
  const pictureSide = Math.min(PICTURE, sliceWidth(count, RADIUS * 0.4));

  return (
    <View style={[styles.label, { transform: [{ rotate: `${index * sliceAngle(count)}deg` }] }]}>
      <Text style={[styles.title, { width, fontSize: Math.min(15, width / 6), color }]}>
        {title}
      </Text>
      <Text style={[styles.subTitle, { width, fontSize: Math.min(11, width / 8), color }]}>
        {sub_title}
      </Text>
      <Picture
        uri={icon}
        contentFit="cover"
        style={[styles.picture, { width: pictureSide, height: pictureSide }]}
      />
    </View>
  );
}

const Pointer = () => (
  <Svg width={POINTER} height={POINTER * (100 / 57)} viewBox="0 0 57 100">
    <Path
      d="M28.5 97L5 42A26 26 0 1 1 52 42Z"
      fill="#C9433F"
      stroke={myColors.white}
      strokeWidth={4}
      strokeLinejoin="round"
    />
  </Svg>
);

/** Of slices that come without one. */
const colors = [
  '#E07026',
  '#E8C22E',
  '#ABC937',
  '#4F991D',
  '#22AFD3',
  '#5858D0',
  '#7B48C8',
  '#D843B9',
  '#E23B80',
  '#D82B2B',
];

const SIDE = screenWidth - 50;
/**
 * The slices span 30 less than the disc, 15 on each side, of which the border takes 5.
 */
const RADIUS = screenWidth / 2 - 40;
const INNER_RADIUS = 24;
const PICTURE = 48;
const POINTER = 25;

/**
 * A label fills the whole disc, so rotating it about its middle carries its text to the slice. The
 * pointer turns about its top end, so that its tip swings.
 */
const styles = StyleSheet.create({
  wheel: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderColor: myColors.primary,
    borderRadius: SIDE / 2,
  },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', gap: 2, paddingTop: 24 },
  title: { fontFamily: myfonts.SemiBold, textAlign: 'center' },
  subTitle: { fontFamily: myfonts.Regular, textAlign: 'center' },
  picture: { borderRadius: PICTURE / 2 },
  pointer: { position: 'absolute', top: -18, transformOrigin: 'top' },
  play: { position: 'absolute' },
});
