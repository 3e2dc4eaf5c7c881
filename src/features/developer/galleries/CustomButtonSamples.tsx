import { View } from 'react-native';
import { Button } from '@/design-system/buttons/Button';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { Row } from './HeaderBlocks';

const smallMap = <Icons.map fill={Colors.white} style={iconSizeStyles.small} />;

export function CustomButtonSamples() {
  return (
    <>
      <Row>
        <Button variant="primary">
          <Text variant="callToAction" color={Colors.brandBlue}>
            Custom
          </Text>
          {smallMap}
          <Text variant="callToAction" color={Colors.brandBlue}>
            Button
          </Text>
          {smallMap}
          <Text variant="link" color={Colors.alertYellow}>
            Link
          </Text>
        </Button>
        <Button variant="primary" size="small">
          <Text variant="callToAction" color={Colors.brandBlue}>
            Custom
          </Text>
          {smallMap}
          {smallMap}
        </Button>
      </Row>
      <Row>
        <Button variant="primary" style={flexStyles.shrink1}>
          <View style={flexStyles.shrink1}>
            <Text variant="callToAction">Custom button</Text>
            <Text variant="link">test</Text>
          </View>
        </Button>
        <TextButton
          variant="primary"
          text="Default button test 1234 test 1234"
          iconLeft={Icons.map}
          style={flexStyles.shrink1}
        />
      </Row>
    </>
  );
}
