import { PreRedesignButton } from '@/design-system/buttons/PreRedesignButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Row } from './HeaderBlocks';

const types = ['primary', 'secondary', 'whiteBlueBorder'] as const;

export function OldButtonSamples() {
  return (
    <>
      <TextButton variant="primary" text="New normal" />
      {types.map((type) => (
        <PreRedesignButton key={type} type={type} text="Old normal" />
      ))}
      <TextButton variant="primary" size="small" text="New small" />
      {types.map((type) => (
        <PreRedesignButton key={type} type={type} size="small" text="Old small" />
      ))}
      {(['normal', 'small'] as const).map((size) => (
        <Row key={size}>
          <TextButton variant="primary" size={size} text="New normal" />
          <PreRedesignButton size={size} text="Old button" />
          <TextButton variant="secondary" size={size} text="New normal" />
        </Row>
      ))}
    </>
  );
}
