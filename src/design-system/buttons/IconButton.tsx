import { StyleSheet } from 'react-native';
import type { IconComponent } from '../icons/IconComponent';
import { Spinner } from '../spinner/Spinner';
import { iconSizeStyles } from '../style/iconSizeStyles';
import { Button, type ButtonProps } from './Button';
import { buttonSpinnerStyles } from './buttonStyles';
import { getVariantStyle } from './getVariantStyle';

export interface IconButtonProps extends Omit<ButtonProps, 'children'> {
  icon: IconComponent;
  isLoading?: boolean;
}

export function IconButton({
  icon: Icon,
  variant = 'primary',
  size = 'normal',
  disabled,
  isLoading = false,
  ...rest
}: IconButtonProps) {
  const isDisabled = Boolean(disabled) || isLoading;
  return (
    <Button {...rest} variant={variant} size={size} disabled={isDisabled} aria-busy={isLoading || undefined}>
      {({ pressed }) => {
        const { color } = getVariantStyle(variant, pressed, isDisabled);
        return (
          <>
            {isLoading && <Spinner color={color} style={buttonSpinnerStyles.centered} />}
            <Icon fill={color} style={[iconSizeStyles[size], isLoading && styles.hidden]} testID="button-icon" />
          </>
        );
      }}
    </Button>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
});
