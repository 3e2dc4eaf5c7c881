import { StyleSheet } from 'react-native';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { useCounter } from '../useCounter';
import { CustomButtonSamples } from './CustomButtonSamples';
import { Header1Block, Header2Block } from './HeaderBlocks';
import { IconButtonSamples } from './IconButtonSamples';
import { OldButtonSamples } from './OldButtonSamples';
import { TextButtonSamples } from './TextButtonSamples';

const loadingFlip = 1500;

export function ButtonsTestScreen() {
  const isLoading = useCounter(loadingFlip) % 2 === 0;
  return (
    <ScrollViewScreen contentContainerStyle={styles.content}>
      <Header1Block title="Cards">
        <Card>
          <Text>Test card</Text>
        </Card>
      </Header1Block>
      <Header1Block title="Buttons">
        <Header2Block title="Button with variants">
          <TextButtonSamples isLoading={isLoading} />
        </Header2Block>
        <Header2Block title="Custom button">
          <CustomButtonSamples />
        </Header2Block>
        <Header2Block title="Icon button">
          <IconButtonSamples isLoading={isLoading} />
        </Header2Block>
        <Header2Block title="Old button">
          <OldButtonSamples />
        </Header2Block>
      </Header1Block>
      <Header1Block title="Text">
        <Text>Test</Text>
        <Text color="#BF3604">Test</Text>
        <Text color={Colors.darkOrange}>Test</Text>
      </Header1Block>
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
});
