/*
 * Draws the check box for the conditions, with the texts and links to which the tick applies in
 * place of a plain label. The tick itself belongs to the parent, which gets each change through
 * onChange.
 */
import { StyleSheet } from 'react-native';
import { Markdown } from '@/design-system/markdown/Markdown';
import { markdownStyles } from '@/design-system/markdown/markdownStyles';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Text } from '@/design-system/typography/Text';
import { textVariantStyles } from '@/design-system/typography/textVariantStyles';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { CheckRow } from './CheckRow';
import type { Terms } from './terms';

interface Props {
  /**
   * Comes from termsOf, which drops products without an address for their conditions, so each name
   * listed here has a page to open.
   */
  terms: Terms;
  isAccepted: boolean;
  onChange: (isAccepted: boolean) => void;
}

/**
 * The body has to come last, to win over one from the styles spread above it: the agreement then
 * looks like the bold labels beside it.
 */
const agreementStyle = {
  ...markdownStyles.bodyLabel,
  ...markdownStyles.withoutParagraphMargins,
  body: textVariantStyles.labelBold,
};

/** One box for the conditions of the operator and of every venue in the order. */
export function TermsRow({ terms: { hasVelunoTickets, listMultiTicketProducts }, isAccepted, onChange }: Props) {
  // The accept text is what a screen reader gets for the box; the children are what is seen. The
  // links are pressables of their own, for opening conditions apart from ticking the box.
  const texts = i18n.shop.shoppingCart.termsAndConditions;
  return (
    <CheckRow label={texts.acceptButton} value={isAccepted} onValueChange={onChange}>
      {hasVelunoTickets && <Markdown markdownStyle={agreementStyle}>{texts.velunoTickets}</Markdown>}
      {listMultiTicketProducts.length > 0 && <Text variant="labelBold">{texts.multiTickets}</Text>}
      {listMultiTicketProducts.map(({ id, name, termsAndConditionsUrl = '' }) => (
        <Pressable
          key={id}
          accessibilityRole="link"
          onPress={() => openAddress(termsAndConditionsUrl)}
          style={styles.link}
        >
          <Text variant="link">{name}</Text>
        </Pressable>
      ))}
    </CheckRow>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
});
