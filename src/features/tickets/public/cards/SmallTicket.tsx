/*
 * Lays out a ticket card from a body and a right stub that the caller supplies. The width decides
 * the form: a narrow screen loses the icon stub and gets a right stub that scales with the card.
 * With `onPress` the whole card becomes one pressable; without it the card is a plain view, and
 * buttons inside the stub take their own presses.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { TicketTear } from './TicketTear';
import { widthForText } from './widthForText';

interface Props {
  body: ReactNode;
  right: ReactNode;
  icon?: IconComponent;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  ticketLeftStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card drawn like a paper ticket: an icon stub, a body, a perforation and a stub to tear off. */
export function SmallTicket({ body, right, icon: Icon, onPress, style, ticketLeftStyle, iconStyle, testID }: Props) {
  // The limit itself counts as narrow: at 375 the icon goes and the right stub takes 30% of the
  // card but at least 75, so a card of 300 gives it 90. At 376 the icon is there, if one was
  // given, and the stub is 102 wide.
  const isNarrow = widthForText() <= 375;
  // Also decides which piece gets the rounded left corners: the icon stub, or the body when there
  // is none.
  const hasIconStub = Icon && !isNarrow;
  const content = (
    <>
      {hasIconStub && (
        <View style={[styles.iconStub, styles.leftEnd, ticketLeftStyle]}>
          <Icon fill={Colors.white} style={[styles.icon, iconStyle]} />
        </View>
      )}
      <View style={[styles.body, !hasIconStub && styles.leftEnd]} testID="small-ticket-body">
        {body}
      </View>
      <TicketTear />
      <View style={[styles.right, isNarrow && styles.narrowRight]} testID="small-ticket-right">
        {right}
      </View>
    </>
  );

  if (!onPress) {
    return (
      <View style={[styles.card, style]} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
      testID={testID}
    >
      {content}
    </Pressable>
  );
}

const radius = styleConsts.borderRadius8;

/**
 * The pieces carry the background and the round corners, and the card has neither. A background on
 * the card would fill the notches that `TicketTear` leaves open.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 104 },
  pressed: { opacity: 0.7 },
  leftEnd: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  iconStub: { width: 88, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.deepOcean },
  icon: { width: 43.5, height: 43.5 },
  body: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: styleConsts.spacing12,
    // The perforation brings the margin of the other side.
    paddingLeft: styleConsts.spacing16,
    backgroundColor: Colors.white,
  },
  right: {
    width: 102,
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: styleConsts.spacing8,
    borderTopRightRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: Colors.white,
  },
  narrowRight: { width: '30%', minWidth: 75 },
});
