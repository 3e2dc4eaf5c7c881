import { StyleSheet } from 'react-native';
import { TextButton, type TextButtonProps } from '../buttons/TextButton';
import { styleConsts } from '../style/styleConsts';

/** The way out, below the message of a `LumoraCard`. */
export function LumoraButton(props: Pick<TextButtonProps, 'variant' | 'text' | 'onPress' | 'testID'>) {
  return <TextButton {...props} size="small" style={styles.button} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: styleConsts.spacing12 },
});
