/*
 * Heads the ticket list with its title, a line of explanation and a link that opens more
 * information. The title can also be pressed, and what a press leads to is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { InfoLink } from '@/design-system/cards/InfoLink';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

/**
 * To a screen reader the title stays a header, and it is left out of the keyboard's tab order, so
 * nothing announces that it can be pressed. Its text can't be selected, so repeated taps don't
 * mark it.
 */
export function MyTicketsIntro({ onTitlePress }: { onTitlePress: () => void }) {
  const navigator = useAppNavigator();
  const { title, content } = i18n.shop.hourDayTickets.howItWorks;
  return (
    <View style={styles.intro}>
      <View style={styles.header}>
        <Pressable onPress={onTitlePress} accessibilityRole="header" tabIndex={-1} testID="show_debug_info">
          <Text variant="heading3" selectable={false}>
            {i18n.shop.myTicketsTitle}
          </Text>
        </Pressable>
        <InfoLink text={title} onPress={() => navigator.showInfo(title, content)} />
      </View>
      <Text variant="label">{i18n.shop.myTickets.infoText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: styleConsts.spacing8, paddingTop: styleConsts.spacing16, paddingHorizontal: styleConsts.spacing16 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: styleConsts.spacing12,
  },
});
