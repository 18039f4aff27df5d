import type { StyleProp, ViewStyle } from 'react-native';

import { Description, Wrapper } from './CampaignTag.styles';
import { Tag } from './Tag';

type CampaignTagProps = { title: string; description?: string; style?: StyleProp<ViewStyle> };

export function CampaignTag({ title, description = '', style }: CampaignTagProps) {
  return (
    <Wrapper style={style}>
      <Tag type="danger" size="small">
        {title}
      </Tag>
      <Description>{description}</Description>
    </Wrapper>
  );
}
