import type { DateTime } from 'luxon';
import { View } from 'react-native';
import { compareDateTimes } from '@/app/lists/comparators';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { toMillis } from '@/app/time/toMillis';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { useCountdown } from '@/design-system/hooks/useCountdown';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { barcodeStore } from '@/features/tickets/public/store/barcodeStore';
import { i18n } from '@/localisation/v2/i18n';

/** The running ticket that ends first. */
export function DashboardTicketButton() {
  const navigator = useAppNavigator();
  const purchases = useTimedSelector(useService(barcodeStore).selectors.activatedPurchases);
  const [purchase] = [...purchases].sort((a, b) => compareDateTimes(a.expiresOn, b.expiresOn));
  if (!purchase) return null;

  const { expiresIn, openTicket } = i18n.planner.dashboard.activeTicketButton;
  return (
    <Card padding={styleConsts.spacing12} style={flexStyles.gap12} testID={`ticket-${purchase.id}`}>
      <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap8]}>
        <Icons.clock fill={Colors.squidInk} style={iconSizeStyles.normal} />
        <Text style={flexStyles.flex1}>
          {expiresIn}
          <TimeLeft until={purchase.expiresOn} />
        </Text>
      </View>
      <TextButton
        variant="secondary"
        iconLeft={Icons.barcodeTicket}
        text={openTicket}
        onPress={() => navigator.showMyTicketsAndShowActivatedTicket()}
        testID="open-ticket"
      />
    </Card>
  );
}

function TimeLeft({ until }: { until: DateTime }) {
  return <Text variant="paragraphBold">{formatCountdown(useCountdown(until, toMillis({ minute: 1 })))}</Text>;
}

/** The texts carry their own blanks. */
function formatCountdown({ days, hours, minutes }: ReturnType<typeof useCountdown>): string {
  const texts = i18n.time.countdown;
  const daysText = days > 0 ? `${days}${days === 1 ? texts.day : texts.days}` : '';
  const hoursText = days > 0 || hours > 0 ? `${hours}${hours === 1 ? texts.hour : texts.hours}` : '';
  return `${daysText}${hoursText}${minutes}${texts.minute}`;
}
