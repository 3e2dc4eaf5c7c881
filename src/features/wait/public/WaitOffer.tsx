import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { BlockArrival } from '@/features/dashboard/public/BlockArrival';
import { i18n } from '@/localisation/v2/i18n';
import { useWaitCta } from './useWaitCta';

interface Props {
  style?: StyleProp<ViewStyle>;
  contentStyle: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
}

/** What both forms of the offer share. The cross lies on the button, not in it, so that a screen reader finds it. */
export function WaitOffer({ style, contentStyle, testID, children }: Props) {
  const { showCta, handlePress, handleRemove } = useWaitCta();
  if (!showCta) return null;
  return (
    <View style={style}>
      <BlockArrival />
      <PressableWithOnPressedStyle
        onPress={handlePress}
        onPressedColor={Colors.squidInk}
        style={[styles.content, contentStyle]}
        testID={testID}
      >
        {children}
      </PressableWithOnPressedStyle>
      <Pressable
        onPress={handleRemove}
        accessibilityLabel={i18n.general.close}
        style={styles.cross}
        testID={`close-${testID}`}
      >
        <Icons.cross fill={Colors.white} style={iconSizeStyles.small} />
      </Pressable>
    </View>
  );
}

export const crossSize = 40;

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.deepOcean },
  cross: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: crossSize,
    height: crossSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
