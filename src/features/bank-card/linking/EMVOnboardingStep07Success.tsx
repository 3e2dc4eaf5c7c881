/*
 * Tells that the card is linked and where in the app to find it from now on. The card is read from
 * the store by its `xBot` and not passed along, so it shows what was really kept. The title
 * depends on whether the card was new, and two blocks of `WhereToFind` point to the travel history
 * and to the management of cards.
 */
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import { BearerCard, inkOn } from '../bearer/BearerCard';
import { getPhysicalBearerType } from '../public/bearers/bearerTypeWords';
import { emvStore } from '../public/bearers/emvStore';
import { FormPage } from '../sheet/form';

interface Props {
  xBot: string;
  /**
   * False for a card that was linked before, which gets the title for an existing one.
   */
  isNewBearer: boolean;
  close(): void;
}

export function EMVOnboardingStep07Success({ xBot, isNewBearer, close }: Props) {
  // Follows the store, so a change to the card redraws this step.
  const bearer = useAppSelector(useService(emvStore).selectors.getBearerByXBot(xBot));
  const texts = i18n.components.emvOnboarding.success;
  // Without the card in the store there is nothing to draw, so a message takes the place of the
  // whole page, its close button included. The sheet around it can still be closed.
  if (!bearer) return <LumoraCard type="oeps" message={texts.lumora} style={lumoraStyles.cardWithMargin} />;

  const title = isNewBearer ? texts.title.new : texts.title.existing;
  return (
    <FormPage button={{ text: i18n.generic.closeBtn, onPress: close }}>
      <View style={styles.content}>
        <BearerCard bearer={bearer}>
          <View style={styles.checkmarkPlace}>
            <Icons.checkmark fill={inkOn(bearer.color)} style={styles.checkmark} />
          </View>
        </BearerCard>
        <Text variant="heading3" accessibilityRole="header">
          {formatString(title, { bearerType: getPhysicalBearerType(bearer.type) })}
        </Text>
        <WhereToFind {...texts.travelHistory} />
        <WhereToFind {...texts.cardManagement} />
      </View>
    </FormPage>
  );
}

/**
 * The names are those of the texts, as callers spread a whole group of them. The outer text starts
 * with the part of the path that both places share; the block's own `inAppLocation` follows,
 * underlined.
 */
function WhereToFind({ header, text, inAppLocation }: Record<'header' | 'text' | 'inAppLocation', string>) {
  return (
    <View style={flexStyles.gap4}>
      <Text variant="paragraphBold">{header}</Text>
      <Text>{text}</Text>
      <Text variant="label" style={styles.path}>
        {i18n.components.emvOnboarding.success.inAppLocation}
        <Text variant="labelBold" style={styles.destination}>
          {inAppLocation}
        </Text>
      </Text>
    </View>
  );
}

/**
 * The checkmark lies over the card and scales with it: 5% stays free below and 65% is its height,
 * which leaves 30% above.
 */
const styles = StyleSheet.create({
  content: { gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
  checkmarkPlace: { position: 'absolute', left: 0, right: 0, bottom: '5%', height: '65%' },
  checkmark: { width: '100%', height: '100%' },
  path: {
    alignSelf: 'flex-start',
    paddingHorizontal: styleConsts.spacing8,
    paddingVertical: styleConsts.spacing4,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.white,
  },
  destination: { textDecorationLine: 'underline' },
});
