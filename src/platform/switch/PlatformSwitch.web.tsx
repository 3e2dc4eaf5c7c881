import type { CSSProperties } from 'react';
import { type SwitchProps, View } from 'react-native';
import { addStyleSheet } from '../style-sheet/addStyleSheet.web';

/** react-native-web's own switch is 20 high, too small for a finger, and paints its thumb green. */
export function PlatformSwitch({
  value = false,
  onValueChange,
  disabled = false,
  trackColor,
  thumbColor,
  accessibilityLabel,
  ios_backgroundColor: _background,
  onChange: _onChange,
  testID,
  ...rest
}: SwitchProps) {
  const colors = { '--track': trackColor?.[value ? 'true' : 'false'], '--thumb': thumbColor };
  return (
    <View {...rest}>
      <input
        type="checkbox"
        role="switch"
        aria-checked={value}
        className="switch"
        checked={value}
        disabled={disabled}
        onChange={(event) => onValueChange?.(event.target.checked)}
        aria-label={accessibilityLabel}
        data-testid={testID}
        style={colors as CSSProperties}
      />
    </View>
  );
}

addStyleSheet(`
  .switch {
    appearance: none;
    position: relative;
    width: 51px;
    height: 31px;
    margin: 0;
    border-radius: 16px;
    background: var(--track);
    cursor: pointer;
    transition: background-color 150ms;
    -webkit-tap-highlight-color: transparent;
  }
  .switch::before {
    content: '';
    position: absolute;
    inset: 2px auto 2px 2px;
    width: 27px;
    border-radius: 14px;
    background: var(--thumb);
    box-shadow: 0 1px 4px rgb(23 43 77 / 0.32);
    transition: translate 150ms ease-out, width 150ms;
  }
  .switch:checked::before { translate: 20px 0; }
  .switch:active::before { width: 31px; }
  .switch:active:checked::before { translate: 16px 0; }
  /* The touch area beyond the drawing. */
  .switch::after { content: ''; position: absolute; inset: -7px; }
  .switch:disabled { opacity: 0.5; cursor: default; }
  .switch:focus-visible { outline: 2px solid #005FFF; outline-offset: 2px; }
`);
