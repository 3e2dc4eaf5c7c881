/*
 * Supplies the building blocks of a form: a scrolling page with a fixed button, a header, a
 * labelled field and shared styles. FormPage is the frame, and the other components can go inside
 * it as children. The panel and invalidField styles aren't applied here but are exported for the
 * forms themselves.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomAttachedButtonView,
  type BottomAttachedButtonViewProps,
} from '@/design-system/buttons/BottomAttachedButtonView';
import { Colors } from '@/design-system/colors/Colors';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { FormScrollView } from '@/platform/keyboard/FormScrollView';

interface FormPageProps {
  button: BottomAttachedButtonViewProps;
  testID?: string;
}

/** A column that scrolls above its one button. */
export function FormPage({ button, testID, children }: PropsWithChildren<FormPageProps>) {
  // The button stands outside the scroll view, so long content can't push it out of reach. The
  // testID goes to the scroll view, not to the button.
  return (
    <>
      <FormScrollView contentContainerStyle={formStyles.page} testID={testID}>
        {children}
      </FormScrollView>
      <View>
        <BottomAttachedButtonView {...button} />
      </View>
    </>
  );
}

/**
 * The children are wrapped in a Text, so they should be text themselves. Without them that Text is
 * left out, and no gap appears below the title.
 */
export function FormHeader({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={formStyles.header}>
      <Text variant="heading4" accessibilityRole="header">
        {title}
      </Text>
      {children ? <Text>{children}</Text> : null}
    </View>
  );
}

export function FormField({ label, children }: PropsWithChildren<{ label: string }>) {
  return (
    <View style={flexStyles.gap4}>
      <Text variant="paragraphBold">{label}</Text>
      {children}
    </View>
  );
}

/**
 * invalidField sets just a colour, so it shows only on a field whose own style gives it a border.
 */
export const formStyles = StyleSheet.create({
  page: { paddingBottom: styleConsts.spacing16 },
  header: { gap: styleConsts.spacing4, padding: styleConsts.spacing16 },
  panel: { gap: styleConsts.spacing16, padding: styleConsts.spacing16, backgroundColor: Colors.white },
  invalidField: { borderColor: Colors.warningRed },
});
