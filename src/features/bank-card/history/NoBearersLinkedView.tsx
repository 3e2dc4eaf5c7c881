/*
 * Tells a user without linked cards what linking one offers, and has a button to start it. It
 * keeps no state and only reports the press; the text scrolls, so that it stays within reach on a
 * small screen or in a large font.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';

/**
 * MyBearersScreen answers showWizard by setting the first step to 'start', which opens the
 * onboarding modal on top of this view.
 */
export function NoBearersLinkedView({ showWizard }: { showWizard(): void }) {
  // Read through the hook, so that the dashed area is measured again when the window changes, for
  // instance on rotation.
  const { width } = useWindowDimensions();
  const texts = i18n.screens.emv.myBearers;

  // The dashed area is at least half as high as the window's width less 56: a width of 376 gives
  // 160. As a minimum it still grows with large text. The bullets serve as their own keys, so
  // their texts have to differ from each other.
  return (
    <ScrollView contentContainerStyle={styles.page} testID="no-bearers-linked">
      <Card padding={styleConsts.spacing16} style={styles.card}>
        <Text variant="heading5" accessibilityRole="header">
          {texts.noBearersLinked}
        </Text>
        <View style={[styles.emptyPlace, { minHeight: (width - 56) / 2 }]}>
          <TextButton
            variant="primary"
            text={texts.linkCardButton}
            accessibilityLabel={texts.linkCardButton}
            onPress={showWizard}
            testID="link-card-button"
          />
          <Text variant="label" align="center">
            {texts.cardTypesExplanation}
          </Text>
        </View>
        <View style={flexStyles.gap8}>
          <Text variant="paragraphBold">{texts.linkCardBulletsTitle}</Text>
          {[texts.linkCardBullet1, texts.linkCardBullet2, texts.linkCardBullet3].map((bullet) => (
            <View key={bullet} style={[flexStyles.row, flexStyles.gap8]}>
              <Icons.checkmark fill={Colors.accessGreen} />
              <Text style={flexStyles.shrink1}>{bullet}</Text>
            </View>
          ))}
        </View>
      </Card>
    </ScrollView>
  );
}

/**
 * The extra padding at the bottom applies to the content rather than to the ScrollView, so it
 * scrolls along with the card.
 */
const styles = StyleSheet.create({
  page: { padding: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
  card: { gap: styleConsts.spacing16 },
  emptyPlace: {
    justifyContent: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing24,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.dolphinGrey,
    borderRadius: 24,
  },
});
