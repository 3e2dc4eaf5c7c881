import { Path, Svg } from 'react-native-svg';
import { Colors } from '@/design-system/colors/Colors';

/** The tip of its finger is in the middle, at three tenths from the top. */
export function PointingHand() {
  return (
    <Svg viewBox="-4 -6 30 30" width="100%" height="100%">
      <Path
        d="M9 4a2 2 0 0 1 4 0v6a1.5 1.5 0 0 1 3 .5a1.5 1.5 0 0 1 2.7.9a1.4 1.4 0 0 1 2.5 1V16a7 7 0 0 1-7 7h-1.4c-2.4 0-4-.9-5.3-2.4l-3.6-4.3a1.8 1.8 0 0 1 2.7-2.4L9 16z"
        fill={Colors.white}
        stroke={Colors.squidInk}
        strokeWidth={0.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
