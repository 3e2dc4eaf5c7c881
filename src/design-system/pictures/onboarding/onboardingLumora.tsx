import { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '../../colors/Colors';
import type { IconComponent } from '../../icons/IconComponent';
import { TalkingLumora } from './TalkingLumora';

type InBothLanguages = Record<'nl' | 'en', IconComponent>;

const ticket = (
  <G transform="rotate(-12)">
    <Path d="M-20-16h40v9a7 7 0 0 0 0 14v9h-40V7a7 7 0 0 0 0-14Z" fill={Colors.attentionOrange} />
    <Path d="M-8-8V8M0-8V8M8-8V8" stroke={Colors.white} strokeWidth={3.5} />
  </G>
);

const bankCard = (
  <G transform="rotate(-12)">
    <Rect x={-24} y={-16} width={48} height={32} rx={5} fill={Colors.ovPayPink} />
    <Rect x={-17} y={-6} width={11} height={9} rx={2} fill={Colors.alertYellow} />
    <Path
      d="M5-6a9 9 0 0 1 0 12M11-9a14 14 0 0 1 0 18"
      fill="none"
      stroke={Colors.white}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </G>
);

const bell = (
  <G transform="rotate(14)">
    <Path d="M-17 11c5-5 4-10 4-15a13 13 0 0 1 26 0c0 5-1 10 4 15Z" fill={Colors.attentionOrange} />
    <Circle cx={0} cy={15} r={5} fill={Colors.squidInk} />
  </G>
);

/** The mascot on the pages for new travellers, in their order. */
export const onboardingLumora: Record<
  'welcome' | 'planJourney' | 'departureTimes' | 'pingel' | 'buyTickets' | 'OVPay',
  InBothLanguages
> = {
  welcome: {
    nl: (props) => <TalkingLumora {...props} pose="wave" side="right" words="Hoi!" />,
    en: (props) => <TalkingLumora {...props} pose="wave" side="right" words="Hi!" />,
  },
  planJourney: {
    nl: (props) => <TalkingLumora {...props} pose="point" side="right" words="Waarheen?" />,
    en: (props) => <TalkingLumora {...props} pose="point" side="right" words="Where to?" />,
  },
  departureTimes: {
    nl: (props) => <TalkingLumora {...props} pose="point" side="left" words="Over 3 min" />,
    en: (props) => <TalkingLumora {...props} pose="point" side="left" words="In 3 min" />,
  },
  pingel: {
    nl: (props) => (
      <TalkingLumora {...props} pose="hold" side="right" words="Opgelet!">
        {bell}
      </TalkingLumora>
    ),
    en: (props) => (
      <TalkingLumora {...props} pose="hold" side="right" words="Heads up!">
        {bell}
      </TalkingLumora>
    ),
  },
  buyTickets: {
    nl: (props) => (
      <TalkingLumora {...props} pose="hold" side="left" words="Instappen!">
        {ticket}
      </TalkingLumora>
    ),
    en: (props) => (
      <TalkingLumora {...props} pose="hold" side="left" words="Hop on!">
        {ticket}
      </TalkingLumora>
    ),
  },
  OVPay: {
    nl: (props) => (
      <TalkingLumora {...props} pose="hold" side="left" words="Piep!">
        {bankCard}
      </TalkingLumora>
    ),
    en: (props) => (
      <TalkingLumora {...props} pose="hold" side="left" words="Beep!">
        {bankCard}
      </TalkingLumora>
    ),
  },
};
