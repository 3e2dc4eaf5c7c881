/*
 * Shows one question in full: its title, an optional subtitle and button, and the answer as
 * Markdown. The question arrives whole in the route parameters, so the screen neither reads the
 * store nor sends a request, and a later refresh doesn't change an open page.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { MenuRoutes } from '@/app/navigation/routes';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { openOrTell } from '../public/openOrTell';

export function FAQScreen({ route }: { route: RouteProp<MenuRoutes, 'faq'> }) {
  const { title, subtitle, content, buttonText, buttonUrl } = route.params.options.question;
  // An empty subtitle counts as none. With `&&` the empty string itself would become a child of
  // the `View`, and React Native allows text only inside `Text`. The button needs both its label
  // and its address.
  return (
    <ScrollViewScreen>
      <View style={styles.header}>
        <MenuPageHeading text={title} />
        {subtitle ? (
          <Text color={Colors.black} style={menuStyles.description}>
            {subtitle}
          </Text>
        ) : null}
        {buttonText && buttonUrl ? (
          <TextButton variant="primary" text={buttonText} onPress={() => openOrTell(buttonUrl)} style={styles.button} />
        ) : null}
      </View>
      <View style={styles.answer}>
        <PreRedesignMarkdown value={content} />
      </View>
    </ScrollViewScreen>
  );
}

/**
 * In `answer` the specific `paddingBottom` wins over the general `padding`.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: styleConsts.spacing8, backgroundColor: Colors.white },
  button: { marginHorizontal: styleConsts.spacing16, marginBottom: styleConsts.spacing8 },
  answer: { padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
