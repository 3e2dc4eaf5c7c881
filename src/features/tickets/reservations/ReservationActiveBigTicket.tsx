import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { BarcodeType } from '@/features/shop/public/attractions/reservation';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { BigTicketTemplate } from '../big-ticket/BigTicketTemplate';
import { TicketBarcode } from '../big-ticket/TicketBarcode';
import { MultiTicketingDisclaimerModal } from './MultiTicketingDisclaimerModal';
import type { ReservationBarcodeItem } from './reservationBarcodes';
import { reservationDateText } from './reservationTexts';

interface Props {
  ticket: ReservationBarcodeItem;
}

const largestFontScale = 1.6;

/** One barcode of a paid reservation, as the venue's entrance wants to see it. */
export function ReservationActiveBigTicket({ ticket }: Props) {
  const { barcodeId, barcodeType, barcodeNumber, barcodeBase64, logo } = ticket;
  const showsNumber = barcodeType === BarcodeType.QR || barcodeType === BarcodeType.code128;
  return (
    <BigTicketTemplate
      icon={<VenueLogo address={logo} />}
      topContent={
        <TicketBarcode
          picture={`data:image/png;base64,${barcodeBase64}`}
          number={showsNumber ? barcodeNumber : undefined}
        />
      }
      bottomContent={<TicketDetails ticket={ticket} />}
      testID={`reservation_ticket_${barcodeId}`}
    />
  );
}

/** Without a connection the logo doesn't come. */
function VenueLogo({ address }: { address: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  if (!address || hasFailed) return <Icons.barcodeTicket fill={Colors.squidInk} style={styles.logo} />;
  return <Image source={{ uri: address }} onError={() => setHasFailed(true)} style={styles.logo} />;
}

function TicketDetails({ ticket }: Props) {
  const [isDisclaimerOpen, setIsDisclaimerOpen] = useState(false);
  const { ticketType, validTill } = i18n.shop.carouselReservationTicket;
  const { disclaimerCMPrompt, disclaimerCMLinkText } = i18n.shop.journeyMultiTicket;
  const titleVariant = deviceDimensions().isShortOrNarrowDevice ? 'heading4' : 'heading3';
  return (
    <>
      <Text variant={titleVariant} align="center" numberOfLines={2} maxFontSizeMultiplier={largestFontScale}>
        {ticket.productName}
      </Text>
      <Detail label={ticketType} value={ticket.ticketType} />
      <Detail label={validTill[ticket.availabilityType]} value={reservationDateText(ticket)} />
      <View style={styles.centered}>
        <Text variant="label" align="center" lineHeight={18} maxFontSizeMultiplier={1.2}>
          {disclaimerCMPrompt}
        </Text>
        <Pressable onPress={() => setIsDisclaimerOpen(true)} hitSlop={12}>
          <Text variant="link" lineHeight={20} maxFontSizeMultiplier={largestFontScale}>
            {disclaimerCMLinkText}
          </Text>
        </Pressable>
        {isDisclaimerOpen && <MultiTicketingDisclaimerModal cancel={() => setIsDisclaimerOpen(false)} />}
      </View>
    </>
  );
}

function Detail({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.centered}>
      <Text variant="heading5" align="center" lineHeight={20} maxFontSizeMultiplier={largestFontScale}>
        {label}
      </Text>
      <Text align="center" lineHeight={20} maxFontSizeMultiplier={largestFontScale}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: 51, height: 51, borderRadius: styleConsts.borderRadius8 },
  centered: { alignItems: 'center' },
});
