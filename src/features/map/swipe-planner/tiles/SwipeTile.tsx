/*
 * Draws a place as its picture, or as a marker icon when there is no image, with the name on a
 * dark gradient at the bottom. The height of the phone picks one of two text settings, which also
 * decides how tall the band is. Edit mode adds two layers: a veil while a new image settles and,
 * drawn last and so above it, the dashed frame.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { Icons } from '@/design-system/icons/Icons';
import { Spinner } from '@/design-system/spinner/Spinner';
import { Text } from '@/design-system/typography/Text';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import { EditFrame } from './EditFrame';
import { tileStyles } from './tileStyles';

interface Props {
  name: string;
  image?: string;
  active?: boolean;
  editMode?: boolean;
}

/**
 * The delay for useDebounced: how long a changed image keeps its veil.
 */
const loadingMillis = 700;

const usualText = { variant: 'labelBold', lineHeight: 16, maxFontSizeMultiplier: 1.8 } as const;
/** On the shortest phones the small tiles have just room for two such lines. */
const smallText = { variant: 'captionBold', lineHeight: 13, maxFontSizeMultiplier: 1 } as const;

/** A place by its picture. It fills the box that it is given. */
export function SwipeTile({ name, image, active, editMode }: Props) {
  // Both settings are module constants, so the later check against smallText compares by identity;
  // a copy made here would lose the low band.
  const text = deviceDimensions().isShorterDevice ? smallText : usualText;
  return (
    <View style={[tileStyles.tile, styles.tile]}>
      {image ? (
        <Image source={{ uri: image }} style={[styles.picture, active && styles.activePicture]} aria-hidden />
      ) : (
        <Icons.marker fill={active ? Colors.brandBlue : Colors.whaleGrey} style={styles.marker} />
      )}
      <LinearGradient
        colors={['#00000000', '#00000099', '#000000CC']}
        style={[styles.band, text === smallText && styles.lowBand, editMode && styles.bandInFrame]}
      >
        <Text {...text} color={Colors.white} numberOfLines={2}>
          {name}
        </Text>
      </LinearGradient>
      {editMode && <LoadingVeil image={image} />}
      {editMode && <EditFrame />}
    </View>
  );
}

/** Shows for a moment which tile has just been changed. */
function LoadingVeil({ image }: { image?: string }) {
  // After a change the debounced value still holds the old image, so the two differ and the
  // spinner shows. Once it catches up they are equal and nothing is drawn.
  const settledImage = useDebounced(image, loadingMillis);
  return image !== settledImage && <Spinner style={[StyleSheet.absoluteFill, styles.veil]} />;
}

/**
 * Two usual lines need a band of 16 + 2 × 16 + 6 = 54, two small ones 2 + 2 × 13 + 6 = 34. Edit
 * mode pads by 8 because the frame reaches 6 into the tile: a border of 8 less the 4 outside, plus
 * 2 of dashes.
 */
const styles = StyleSheet.create({
  tile: { backgroundColor: Colors.white },
  picture: { position: 'absolute', width: '100%', height: '100%', opacity: 0.9 },
  activePicture: { opacity: 1, transform: [{ scale: 1.1 }] },
  marker: { width: '50%', height: '50%' },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 6, paddingTop: 16 },
  lowBand: { paddingTop: 2 },
  bandInFrame: { paddingHorizontal: 8, paddingBottom: 8 },
  veil: { justifyContent: 'center', backgroundColor: '#FFFFFFB3' },
});
