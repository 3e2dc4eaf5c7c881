import { styleConsts } from '../style/styleConsts';
import { Card } from './Card';
import { LumoraMessage, type LumoraMessageProps } from './LumoraMessage';

export function LumoraCard({ style, testID, ...message }: LumoraMessageProps) {
  return (
    <Card padding={styleConsts.spacing16} style={style} testID={testID}>
      <LumoraMessage {...message} />
    </Card>
  );
}
