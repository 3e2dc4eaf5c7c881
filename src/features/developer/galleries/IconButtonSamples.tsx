import { IconButton, type IconButtonProps } from '@/design-system/buttons/IconButton';
import { Icons } from '@/design-system/icons/Icons';
import { Header3Block, Row } from './HeaderBlocks';
import { samplePicture } from './samplePicture';

export function IconButtonSamples({ isLoading }: { isLoading: boolean }) {
  return (
    <>
      <IconButtonRow title="normal" />
      <IconButtonRow title="small" size="small" />
      <IconButtonRow title="small disabled" size="small" disabled />
      <IconButtonRow title="small isLoading" size="small" isLoading={isLoading} />
    </>
  );
}

function IconButtonRow({
  title,
  ...props
}: { title: string } & Pick<IconButtonProps, 'size' | 'disabled' | 'isLoading'>) {
  return (
    <Header3Block title={title}>
      <Row>
        <IconButton {...props} variant="primary" icon={Icons.map} accessibilityLabel="a11yLabel" />
        <IconButton {...props} variant="secondary" icon={Icons.map} accessibilityLabel="a11yLabel" />
        <IconButton {...props} variant="outline" icon={samplePicture} accessibilityLabel="a11yLabel" />
      </Row>
    </Header3Block>
  );
}
