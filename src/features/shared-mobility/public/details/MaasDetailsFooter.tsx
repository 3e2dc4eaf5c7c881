/*
 * Draws the button at the bottom of a details sheet and ties its visibility to the height of the
 * sheet. The sheet's animated index drives the style on the UI thread, so the button follows a
 * drag without a render. It must be used inside a bottom sheet, since useBottomSheet reads that
 * sheet's context.
 */
import { BottomSheetFooter, type BottomSheetFooterProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { styleConsts } from '@/design-system/style/styleConsts';

interface MaasDetailsFooterProps extends BottomSheetFooterProps {
  buttonText: string;
  buttonIconLeft?: IconComponent;
  buttonIconRight?: IconComponent;
  onButtonPress: () => void;
}

/** A sheet's one button, there while the sheet stands at its middle height or higher. */
export function MaasDetailsFooter(props: MaasDetailsFooterProps) {
  // What remains in footer are the library's own props, which BottomSheetFooter needs to keep its
  // place while the sheet moves.
  const { buttonText, buttonIconLeft, buttonIconRight, onButtonPress, ...footer } = props;
  const { animatedIndex } = useBottomSheet();
  const { bottom } = useSafeAreaInsets();
  // Outside the tabs the device's bottom inset is added by hand, to keep the button clear of the
  // system's home indicator.
  const paddingBottom = useIsInAppNavigator() ? styleConsts.screenBottomPadding : bottom + styleConsts.spacing8;
  // The index runs through fractions between snap points. At 0 or below the footer takes no space
  // and no touches; at 0.5 it is laid out but fades to transparent; from 1 it fades in within 100
  // milliseconds.
  const visibility = useAnimatedStyle(() => ({
    display: animatedIndex.get() <= 0 ? 'none' : 'flex',
    opacity: withTiming(animatedIndex.get() < 1 ? 0 : 1, { duration: 100 }),
  }));

  return (
    <BottomSheetFooter {...footer}>
      <Animated.View style={[styles.footer, { paddingBottom }, visibility]}>
        <TextButton
          variant="primary"
          size="small"
          text={buttonText}
          iconLeft={buttonIconLeft}
          iconRight={buttonIconRight}
          onPress={onButtonPress}
          testID="maas-footer-button"
        />
      </Animated.View>
    </BottomSheetFooter>
  );
}

/** Within the tabs, as opposed to in a screen that has opened over them. */
function useIsInAppNavigator(): boolean {
  // Only the first route name is compared, so the answer depends on the order of the names.
  return useAppNavigator().routeNames[0] === 'appNavigator';
}

const styles = StyleSheet.create({
  footer: {
    marginHorizontal: styleConsts.bottomSheet.borderWidth,
    paddingTop: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    backgroundColor: Colors.white,
  },
});
