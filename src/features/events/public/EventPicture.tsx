import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { pictureUrl } from '@/app/cms/pictureUrl';

interface Props {
  /** As the CMS gives it. */
  address: string;
  /** The width in pixels to which the CMS scales a bitmap. */
  bitmapWidth?: number;
  style: StyleProp<ViewStyle>;
  testID?: string;
}

export function isSvg(address: string): boolean {
  return /.svg$/.test(address);
}

/** An editor's drawing or bitmap, as large as its style says. */
export function EventPicture({ address, bitmapWidth, style, testID }: Props) {
  const uri = pictureUrl(address);
  return (
    <View aria-hidden style={[styles.frame, style]} testID={testID}>
      {isSvg(address) ? (
        <SvgUri uri={uri} width="100%" height="100%" />
      ) : (
        <Image source={{ uri: bitmapWidth ? `${uri}?w=${bitmapWidth}` : uri }} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
});
