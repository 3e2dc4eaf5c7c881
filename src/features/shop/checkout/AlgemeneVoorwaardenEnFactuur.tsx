/*
 * Draws what the traveller has to settle before an order goes out, and passes the press on the
 * button to onAgree. It has two layouts that share the same row of conditions and the same button:
 * a full-screen form when an invoice is to be sent, and otherwise a sheet that is as high as its
 * content. The tick for the conditions lives here, while the validity of the contact details comes
 * from the store, where InvoiceDetails puts it at each edit.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/app/store/useAppSelector';
import { AutoSizeBottomSheet } from '@/design-system/bottom-sheet/AutoSizeBottomSheet';
import { sheetStyles } from '@/design-system/bottom-sheet/sheetStyles';
import { IconButton } from '@/design-system/buttons/IconButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { useSystemBars } from '@/design-system/screens/useSystemBars';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { FormScrollView } from '@/platform/keyboard/FormScrollView';
import { invoiceSelectors } from '../public/invoice/invoiceStore';
import { InvoiceDetails } from './InvoiceDetails';
import { TermsRow } from './TermsRow';
import type { Terms } from './terms';

interface Props {
  terms: Terms;
  /**
   * Chooses the layout, and also whether invalid contact details hold the button back.
   */
  shouldInvoiceBeSent: boolean;
  buttonText: string;
  isLoading: boolean;
  onAgree: () => void;
  onCancel: () => void;
}

/** The sheet before an order: the details of the invoice, the conditions, and the button that orders. */
export function AlgemeneVoorwaardenEnFactuur({
  terms,
  shouldInvoiceBeSent,
  buttonText,
  isLoading,
  onAgree,
  onCancel,
}: Props) {
  // Local, so conditions have to be accepted again each time the component is mounted.
  const [isAccepted, setIsAccepted] = useState(false);
  const hasValidContactInfo = useAppSelector(invoiceSelectors.hasValidContactInfo);
  // Stands after the shared content style in the style arrays, and so replaces the bottom part of
  // its padding. The home line is added to keep the button clear of it.
  const paddingBottom = styleConsts.spacing24 + useSystemBars().homeLine;
  // Follows a rotation of the device. With a window height of 800 the conditions in the sheet get
  // at most 320 before they scroll.
  const { height } = useWindowDimensions();
  const texts = i18n.shop.shoppingCart.termsAndConditions;

  // Is false without conditions, which React draws as nothing, so both layouts can place it
  // unconditionally.
  const termsRow = terms.hasTerms && <TermsRow terms={terms} isAccepted={isAccepted} onChange={setIsAccepted} />;
  // Each half only counts when its subject is on the screen. With conditions unticked the button
  // stays disabled whatever the details are; without conditions or an invoice it is ready at once,
  // even if the store holds invalid details from earlier.
  const isReady = (isAccepted || !terms.hasTerms) && (hasValidContactInfo || !shouldInvoiceBeSent);
  const button = (
    <TextButton variant="primary" text={buttonText} isLoading={isLoading} disabled={!isReady} onPress={onAgree} />
  );

  // The shade comes first, so that the form or the sheet is drawn over it. The form scrolls as a
  // whole, which is why only the sheet needs a limit on the height of its conditions.
  return (
    <>
      <View style={styles.shade} />
      {shouldInvoiceBeSent ? (
        <View style={[StyleSheet.absoluteFill, sheetStyles.background]}>
          <FormScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
            <TitleRow title={texts.titleWithInvoice} onCancel={onCancel} />
            <InvoiceDetails />
            {termsRow}
            {button}
          </FormScrollView>
        </View>
      ) : (
        <AutoSizeBottomSheet>
          <View style={[styles.content, { paddingBottom }]}>
            <TitleRow title={texts.title} onCancel={onCancel} />
            {/* The sheet doesn't scroll, and long conditions may not push its button out. */}
            <ScrollView style={{ maxHeight: 0.4 * height }}>{termsRow}</ScrollView>
            {button}
          </View>
        </AutoSizeBottomSheet>
      )}
    </>
  );
}

/**
 * The title takes the width that the button leaves. Its growth with the system font stops at 1.3
 * times, so at a setting of 2 it still leaves room for the rest.
 */
function TitleRow({ title, onCancel }: { title: string; onCancel: () => void }) {
  const { accessibilityLabel } = i18n.shop.shoppingCart.termsAndConditions.cancelButton;
  return (
    <View style={styles.titleRow}>
      <Text variant="heading4" accessibilityRole="header" maxFontSizeMultiplier={1.3} style={flexStyles.flex1}>
        {title}
      </Text>
      <IconButton
        variant="outline"
        size="small"
        icon={Icons.cross}
        hitSlop={20}
        accessibilityLabel={accessibilityLabel}
        onPress={onCancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: Colors.deepOcean, opacity: 0.5 },
  content: { gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing12 },
});
