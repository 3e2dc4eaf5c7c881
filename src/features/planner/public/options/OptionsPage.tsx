/*
 * Puts its children on a scrolling screen with a white ground. The ground goes to the screen's
 * style, while the gap and padding go to the content container, so that the spacing belongs to
 * what scrolls.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';

/** The white ground that the cards of `TravelOptionsView` need. */
export function OptionsPage({ children }: PropsWithChildren) {
  return (
    <ScrollViewScreen screenStyle={styles.screen} contentContainerStyle={styles.page}>
      {children}
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  page: { gap: styleConsts.spacing16, padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
