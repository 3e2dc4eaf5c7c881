import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { Markdown } from '@/design-system/markdown/Markdown';
import type { MarkdownStyle } from '@/design-system/markdown/MarkdownStyle';
import { markdownStyles } from '@/design-system/markdown/markdownStyles';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { markdownSample } from './markdownSample';

type Generation = 'v1' | 'v2';
type BodyStyle = 'paragraph' | 'label' | 'caption';

const generations = [
  { id: 'v2', label: 'V2' },
  { id: 'v1', label: 'V1' },
] as const;

const bodyStyles = [
  { id: 'paragraph', label: 'Paragraph (default)' },
  { id: 'label', label: 'Label' },
  { id: 'caption', label: 'Caption' },
] as const;

const styleOfBody: Record<BodyStyle, MarkdownStyle | undefined> = {
  paragraph: undefined,
  label: markdownStyles.bodyLabel,
  caption: markdownStyles.bodyCaption,
};

export function MarkdownTestScreen() {
  const [generation, setGeneration] = useState<Generation>('v2');
  const [bodyStyle, setBodyStyle] = useState<BodyStyle>('paragraph');
  const style = styleOfBody[bodyStyle];
  return (
    <Screen>
      <View style={styles.choices}>
        <TabSelector<Generation> tabs={generations} selected={generation} onTabPress={setGeneration} />
        <TabSelector<BodyStyle> tabs={bodyStyles} selected={bodyStyle} onTabPress={setBodyStyle} />
      </View>
      <ScrollView contentContainerStyle={styles.document}>
        {generation === 'v2' ? (
          <Markdown markdownStyle={style}>{markdownSample}</Markdown>
        ) : (
          <PreRedesignMarkdown value={markdownSample} style={style} />
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  choices: { gap: styleConsts.spacing8, paddingVertical: styleConsts.spacing12 },
  document: { minHeight: 5000, padding: styleConsts.spacing16 },
});
