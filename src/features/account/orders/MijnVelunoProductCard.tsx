/*
 * Draws one product as a card of labelled facts. It loads and keeps nothing: values pass through
 * the account's shared formatters, and which rows appear depends on the product and its card
 * holder.
 */
import { Card } from '@/design-system/cards/Card';
import { i18n } from '@/localisation/v1/i18n';
import { formatCardNumber } from '../public/chip-card/cardNumber';
import type { MijnVelunoCardProduct } from '../public/records/cardProduct';
import { getPrefix } from '../public/records/user';
import { accountStyles } from '../views/accountStyles';
import { describeCard, formatEuros, formatShortDate } from '../views/accountTexts';
import { Fact } from '../views/Fact';

export function MijnVelunoProductCard({ product }: { product: MijnVelunoCardProduct }) {
  const texts = i18n.screens.mijnVeluno.orders;
  const { cardHolder } = product;
  // Nothing is put between the two parts, so a space has to come from getPrefix. A missing last
  // name adds an empty string and not the word undefined.
  const holderName = `${getPrefix(cardHolder)}${cardHolder.lastName ?? ''}`;
  const startDate = formatShortDate(product.startDate);
  const payment = product.isDirectDebit ? texts.directDebit : texts.ideal;

  // The IBAN row is left out when there is none. The two activity rows belong to type P only, and
  // a flag reads as yes only when it is exactly 1, so 0 or an absent flag reads as no.
  return (
    <Card style={accountStyles.card}>
      <Fact label={texts.card.title} value={describeCard(product.engravedCardId, holderName)} variant="heading5" />
      <Fact label={texts.product.title} value={product.productDescription} />
      <Fact label={texts.startDate.title} value={startDate} />
      <Fact
        label={texts.orderReference.title}
        value={`${product.cardProductId}, ${texts.orderReference.text} ${startDate}`}
      />
      <Fact label={texts.price.title} value={`${formatEuros(product.price)} - ${payment.text}`} />
      {cardHolder.iban ? <Fact label={texts.IBAN.title} value={formatCardNumber(cardHolder.iban)} /> : null}
      {product.productType === 'P' &&
        (['flexActive', 'trainActive'] as const).map((flag) => (
          <Fact key={flag} label={texts[flag].title} value={texts[flag][product[flag] === 1 ? 'yes' : 'no'].text} />
        ))}
    </Card>
  );
}
