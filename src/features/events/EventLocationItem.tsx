/*
 * Draws one location of an event as a pressable tile, in one of two layouts. With an image, the
 * picture comes first and the texts follow; without one, the title gets more room and the place
 * name moves to a coloured footer. Both layouts share the tile's frame and the way times are
 * written.
 */
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/app/formatting/dateTexts';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { EventPicture, isSvg } from './public/EventPicture';
import type { EventLocation, TimeRange } from './public/eventLocation';

export function EventLocationItem({ eventLocation, onPress }: { eventLocation: EventLocation; onPress: () => void }) {
  // Held in a constant so that the check narrows it to a string. Passing it again after the spread
  // gives LocationWithImage the image that its type requires. An empty string counts as no image.
  const { image } = eventLocation;
  return (
    <Pressable onPress={onPress} style={({ pressed }) => [styles.tile, pressed && styles.pressed]}>
      {image ? <LocationWithImage {...eventLocation} image={image} /> : <LocationWithoutImage {...eventLocation} />}
    </Pressable>
  );
}

/**
 * The picture's shape depends on its kind: a bitmap fills a square as wide as the tile, while an
 * SVG gets a fixed height of 100 on black.
 */
function LocationWithImage({ image, title, timeRange, locationName }: EventLocation & { image: string }) {
  return (
    <>
      <EventPicture
        address={image}
        bitmapWidth={500}
        style={isSvg(image) ? styles.drawing : styles.bitmap}
        testID="event-location-image"
      />
      <View style={styles.body}>
        <Text variant="labelBold" numberOfLines={3}>
          {title}
        </Text>
        {timeRange && <Text variant="caption">{timesOf(timeRange)}</Text>}
        <Text variant="captionBold" numberOfLines={2}>
          {locationName}
        </Text>
      </View>
    </>
  );
}

/**
 * The title may take four lines here, against three beside a picture. The body grows, which pushes
 * the footer to the bottom edge when the tile is stretched.
 */
function LocationWithoutImage({ title, timeRange, locationName }: EventLocation) {
  return (
    <>
      <View style={styles.body}>
        <Text variant="labelBold" color={Colors.deepOcean} numberOfLines={4}>
          {title}
        </Text>
        {timeRange && <Text variant="caption">{timesOf(timeRange)}</Text>}
      </View>
      <View style={styles.footer}>
        <Text variant="captionBold" numberOfLines={2}>
          {locationName}
        </Text>
      </View>
    </>
  );
}

/**
 * Needs both ends of the range. The layouts check timeRange first, so a location without times
 * shows no line at all.
 */
function timesOf({ start, end }: TimeRange): string {
  return `${formatTime(start)} - ${formatTime(end)}`;
}

const { spacing4, spacing8 } = styleConsts;

/**
 * The tile grows to fill a taller cell, which keeps tiles in a row equally high. Hiding the
 * overflow cuts the picture and the footer to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: { flexGrow: 1, overflow: 'hidden', borderRadius: 6, backgroundColor: Colors.white },
  pressed: { opacity: 0.8 },
  bitmap: { width: '100%', aspectRatio: 1 },
  drawing: { width: '100%', height: 100, backgroundColor: Colors.black },
  body: { flexGrow: 1, gap: spacing4, padding: spacing8 },
  footer: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: spacing8,
    paddingVertical: spacing4,
    backgroundColor: Colors.heavenBlue,
  },
});
