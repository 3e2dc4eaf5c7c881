import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Header3Block, Row } from './HeaderBlocks';
import { samplePicture } from './samplePicture';

const both = { iconLeft: Icons.map, iconRight: samplePicture };

export function TextButtonSamples({ isLoading }: { isLoading: boolean }) {
  return (
    <>
      <Header3Block title="Normal / pressed">
        <Row>
          <TextButton
            variant="primary"
            text="Primary"
            onPress={() => console.log('Pressed primary!')}
            onLongPress={() => console.log('Pressed LONG primary!')}
          />
          <TextButton variant="secondary" text="Secondary" />
          <TextButton variant="outline" text="Outline" />
        </Row>
      </Header3Block>
      <Header3Block title="Disabled">
        <Row>
          <TextButton
            variant="primary"
            text="Primary"
            disabled
            onPress={() => console.log('Pressed DISABLED primary (this should not occur)!')}
          />
          <TextButton variant="secondary" text="Secondary" disabled />
          <TextButton variant="outline" text="Outline" disabled />
        </Row>
      </Header3Block>
      <Header3Block title="With icons">
        <TextButton variant="primary" text="Primary" iconLeft={Icons.map} />
        <TextButton variant="secondary" text="Secondary" iconRight={samplePicture} />
        <TextButton variant="outline" text="Outline" {...both} />
        <Row>
          <TextButton variant="primary" text="Primary" />
          <TextButton variant="secondary" text="Secondary" iconRight={samplePicture} />
          <TextButton variant="outline" text="Outline" iconLeft={Icons.map} />
        </Row>
      </Header3Block>
      <Header3Block title="Small">
        <TextButton size="small" variant="primary" text="Primary" iconLeft={Icons.map} />
        <TextButton size="small" variant="secondary" text="Secondary" iconRight={samplePicture} />
        <TextButton size="small" variant="outline" text="Outline" {...both} />
        <Row>
          <TextButton size="small" variant="primary" text="Primary" />
          <TextButton size="small" variant="secondary" text="Secondary" iconRight={samplePicture} />
          <TextButton size="small" variant="outline" text="Outline" {...both} />
        </Row>
      </Header3Block>
      <Header3Block title="Loading">
        <TextButton isLoading={isLoading} variant="primary" text="Primary" iconLeft={Icons.map} />
        <TextButton isLoading={isLoading} variant="secondary" text="Secondary" />
        <TextButton isLoading={isLoading} variant="outline" text="Outline" {...both} />
        <Row>
          <TextButton isLoading={isLoading} variant="primary" text="Primary" />
          <TextButton isLoading={isLoading} variant="secondary" text="Secondary secondary" style={flexStyles.shrink1} />
          <TextButton isLoading={isLoading} variant="outline" text="Outline" iconLeft={Icons.map} />
        </Row>
      </Header3Block>
      <Header3Block title="Loading small">
        <TextButton isLoading={isLoading} size="small" variant="primary" text="Primary" iconLeft={Icons.map} />
        <TextButton isLoading={isLoading} size="small" variant="secondary" text="Secondary" />
        <TextButton
          isLoading={isLoading}
          size="small"
          variant="outline"
          text="Outline Outline Outline Outline Outline OutlineOutline"
          {...both}
        />
      </Header3Block>
    </>
  );
}
