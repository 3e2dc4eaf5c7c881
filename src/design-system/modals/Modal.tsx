import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import {
  type ColorValue,
  Modal as PlatformModal,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { i18n } from '@/localisation/v2/i18n';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { SwipeDownArea } from '@/platform/gestures/SwipeDownArea';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { FocusReturn } from '@/platform/keyboard-focus/FocusReturn';
import { useBackCloses } from '@/platform/modal-screen/useBackCloses';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { Colors } from '../colors/Colors';
import { Pressable } from '../pressable/Pressable';
import { useSystemBars } from '../screens/useSystemBars';
import { styleConsts } from '../style/styleConsts';
import { useCloseWhenLeft } from './useCloseWhenLeft';

export interface ModalProps {
  isVisible: boolean;
  backdropColor?: ColorValue;
  onBackdropPress: () => void;
  /** The system's back button, Escape and a screen reader's own gesture; else they do what the backdrop does. */
  onBackButtonPress?: () => void;
  onSwipeDown?: () => void;
  /** Runs when the modal has gone. */
  onModalHide?: () => void;
  /** The frame that places the content in the window. */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The name under which a screen reader announces it. */
  accessibilityLabel: string;
  testID?: string;
  children: ReactNode;
}

const fadeMillis = 300;

/** A pop-up over a dimmed backdrop, as large as its content. */
export function Modal({
  isVisible,
  backdropColor = Colors.black,
  onBackdropPress,
  onBackButtonPress = onBackdropPress,
  onSwipeDown,
  onModalHide,
  style,
  contentContainerStyle,
  accessibilityLabel,
  testID,
  children,
}: ModalProps) {
  const { statusBar, buttonBar } = useSystemBars();
  // iOS shows no other modal until this one has really gone, and tells when that is.
  const isIos = operatingSystem() === 'ios';
  useAfterFading(isVisible, isIos ? undefined : onModalHide);
  useCloseWhenLeft(isVisible, onBackdropPress);
  useBackCloses(isVisible, onBackButtonPress);

  return (
    <PlatformModal
      visible={isVisible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBackButtonPress}
      onDismiss={isIos ? onModalHide : undefined}
      aria-label={accessibilityLabel}
      testID={testID}
    >
      <View style={styles.filled} onAccessibilityEscape={onBackButtonPress}>
        <AboveKeyboard style={[styles.window, { marginTop: statusBar, marginBottom: buttonBar }]}>
          <View style={[styles.frame, style]}>
            <GestureRoot style={[styles.content, contentContainerStyle]}>
              {onSwipeDown ? <SwipeDownArea onSwipeDown={onSwipeDown}>{children}</SwipeDownArea> : children}
            </GestureRoot>
          </View>
        </AboveKeyboard>
        <Pressable
          onPress={onBackdropPress}
          accessibilityLabel={i18n.general.close}
          style={[styles.backdrop, { backgroundColor: backdropColor }]}
        />
        <FocusReturn />
      </View>
    </PlatformModal>
  );
}

function useAfterFading(isVisible: boolean, run: (() => void) | undefined) {
  const wasVisible = useRef(isVisible);
  const runLatest = useEffectEvent(() => run?.());

  useEffect(() => {
    const isHiding = wasVisible.current && !isVisible;
    wasVisible.current = isVisible;
    if (!isHiding) return;
    const timer = setTimeout(() => runLatest(), fadeMillis);
    return () => clearTimeout(timer);
  }, [isVisible]);
}

const styles = StyleSheet.create({
  filled: { flex: 1 },
  // It comes after the window, so that keys and screen readers meet the content first.
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  window: { flex: 1, zIndex: 1, pointerEvents: 'box-none' },
  frame: { flex: 1, justifyContent: 'center', margin: styleConsts.spacing16, pointerEvents: 'box-none' },
  content: { flexShrink: 1 },
});
