/*
 * Draws a clock face from plain views: twelve numbers around a dial, two hands, and a disc over
 * the point where they meet. Both hands get their position as a fraction of a full turn, and the
 * numbers get theirs from `placeOf`. There is no timer or state, so the clock changes when its
 * props do.
 */
import { StyleSheet, Text, View } from 'react-native';

import { twoDigits } from '../text/playingTime';
import { Colors } from '../theme/Colors';

interface AnalogClockComProps {
  /** 0 to 23 */
  hour: number;
  minute: number;
}

/** A clock face that shows a fixed time. */
export function AnalogClockCom({ hour, minute }: AnalogClockComProps) {
  return (
    <View role="img" aria-label={`Clock at ${hour}:${twoDigits(minute)}`} style={styles.dial}>
      {HOURS.map((number) => (
        <Text key={number} allowFontScaling={false} style={[styles.number, placeOf(number)]}>
          {number}
        </Text>
      ))}
      <Hand length={42} thickness={5} turn={((hour % 12) + minute / 60) / 12} />
      <Hand length={58} thickness={3} turn={minute / 60} />
      <View style={styles.centre} />
    </View>
  );
}

/** A hand of the clock. The view is twice as long as the hand, so that it rotates around the centre. */
function Hand({ length, thickness, turn }: { length: number; thickness: number; turn: number }) {
  // `turn` runs clockwise from the top. At 15:30 the hour hand gets (3 + 0.5) / 12, which is 105
  // degrees, and the minute hand 180. The pointer fills the upper half of the view, and the lower
  // half stays empty.
  return (
    <View
      style={[
        styles.hand,
        { width: thickness, height: length * 2, transform: [{ rotate: `${turn * 360}deg` }] },
      ]}
    >
      <View style={[styles.pointer, { height: length, borderRadius: thickness / 2 }]} />
    </View>
  );
}

const DIAMETER = 170;
const NUMBER = 24;
const HOURS = Array.from({ length: 12 }, (_, index) => index + 1);

/**
 * Gives the top left corner of a number's square box. The radius is 85 - 12 - 5 = 68, so 3 lands
 * at left 141, top 73, and 12 at left 73, top 5. The cosine is subtracted because `top` grows
 * downwards.
 */
function placeOf(number: number) {
  const angle = (number / 12) * 2 * Math.PI;
  const radius = DIAMETER / 2 - NUMBER / 2 - 5;
  return {
    left: DIAMETER / 2 - NUMBER / 2 + Math.sin(angle) * radius,
    top: DIAMETER / 2 - NUMBER / 2 - Math.cos(angle) * radius,
  };
}

const styles = StyleSheet.create({
  dial: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIAMETER / 2,
    backgroundColor: Colors.Background_Red,
  },
  number: {
    position: 'absolute',
    width: NUMBER,
    lineHeight: NUMBER,
    textAlign: 'center',
    fontFamily: 'RobotoMedium',
    fontSize: 14,
    color: Colors.Common_White,
  },
  hand: { position: 'absolute' },
  pointer: { backgroundColor: Colors.Common_White },
  centre: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.Common_White },
});
