/*
 * Shows a news item as a card with a picture area and optional texts, and opens the item's url on
 * a press. The card works out its own width from the window, so the list around it has to leave
 * the same gap at the edges and between cards.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pictureUrl } from '@/app/cms/pictureUrl';
import { Colors } from '@/design-system/colors/Colors';
import { Pressable } from '@/design-system/pressable/Pressable';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import type { NewsItem } from '../public/news/newsItem';
import { openOrTell } from '../public/openOrTell';

const gap = styleConsts.spacing16;

/**
 * The choices below end in null instead of using &&, since an empty string would then be drawn
 * outside a Text, which React Native does not allow. Without a picture the dark area keeps its
 * height.
 */
export function NewsItemBlock({ item: { id, title, description, imageUrl, url } }: { item: NewsItem }) {
  const { windowWidth, isNarrowDevice } = deviceDimensions();
  // One column takes off the two edge gaps: with a gap of 16, a window of 360 gives 328. Two
  // columns also take off the gap between them: (768 - 48) / 2 = 360.
  const width = isNarrowDevice ? windowWidth - 2 * gap : (windowWidth - 3 * gap) / 2;
  return (
    <Pressable
      testID={`news-item-${id}`}
      accessibilityRole="link"
      onPress={() => openOrTell(url)}
      style={[styles.tile, { width }]}
    >
      <View style={styles.picture}>
        {imageUrl ? <Image source={{ uri: pictureUrl(imageUrl) }} style={StyleSheet.absoluteFill} /> : null}
      </View>
      {title || description ? (
        <View style={styles.texts}>
          <Text variant="paragraphBold">{title}</Text>
          <Text variant="label" numberOfLines={4}>
            {description}
          </Text>
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.heavenBlue },
  picture: { height: 100, backgroundColor: Colors.squidInk },
  texts: { gap: styleConsts.spacing4, padding: styleConsts.spacing12 },
});
