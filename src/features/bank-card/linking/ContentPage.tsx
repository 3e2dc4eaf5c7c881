/*
 * Lays out one step of the linking as a scrolling page: an optional animation and a markdown text
 * on top, the children below. On shorter devices the animation is left out, even when a step
 * passes one.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import type { MovingPictureProps } from '@/design-system/pictures/moving/MovingPicture';
import { styleConsts } from '@/design-system/style/styleConsts';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

interface Props {
  animation?: ComponentType<MovingPictureProps>;
  markdown: string;
}

/** A step that tells or asks something; its children, the buttons, keep to the bottom. */
export function ContentPage({ animation: Animation, markdown, children }: PropsWithChildren<Props>) {
  // `flexGrow` lets short content fill the screen, and `space-between` then pushes the children
  // down. Longer content grows past the screen, and the children simply follow it at the end of
  // the scroll.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View>
        {Animation && !deviceDimensions().isShorterDevice && <Animation style={styles.animation} />}
        <PreRedesignMarkdown value={markdown} />
      </View>
      <View style={styles.bottom}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: styleConsts.spacing8,
    padding: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  animation: { width: '90%', maxWidth: 450, alignSelf: 'center', marginBottom: styleConsts.spacing16 },
  bottom: { gap: styleConsts.spacing12 },
});
