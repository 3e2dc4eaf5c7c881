import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import {
  type ColorValue,
  Modal as PlatformModal,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { SwipeDownArea } from '@/platform/gestures/SwipeDownArea';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { Colors } from '../colors/Colors';
import { useSystemBars } from '../screens/useSystemBars';
import { styleConsts } from '../style/styleConsts';

export interface ModalProps {
  isVisible: boolean;
  backdropColor?: ColorValue;
  onBackdropPress?: () => void;
  /** The system's back button, and Escape; without it they do what a press on the backdrop does. */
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
      <View
        style={[styles.backdrop, { backgroundColor: backdropColor }]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onBackdropPress}
      />
      <AboveKeyboard style={[styles.window, { marginTop: statusBar, marginBottom: buttonBar }]}>
        <View style={[styles.frame, style]}>
          <GestureRoot style={[styles.content, contentContainerStyle]}>
            {onSwipeDown ? <SwipeDownArea onSwipeDown={onSwipeDown}>{children}</SwipeDownArea> : children}
          </GestureRoot>
        </View>
      </AboveKeyboard>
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
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  window: { flex: 1, pointerEvents: 'box-none' },
  frame: { flex: 1, justifyContent: 'center', margin: styleConsts.spacing16, pointerEvents: 'box-none' },
  content: { flexShrink: 1 },
});
