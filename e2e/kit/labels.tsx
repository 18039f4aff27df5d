// biome-ignore-all lint/correctness/noReactNativeRawText: the kit's parts put their words into texts themselves.
import { Text } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { Announcement } from '@/ui/widgets/Announcement';
import { Badge } from '@/ui/widgets/Badge';
import { CampaignTag } from '@/ui/widgets/CampaignTag';
import { Chip } from '@/ui/widgets/Chip';
import { InlineIconText } from '@/ui/widgets/InlineIconText';
import { Tag } from '@/ui/widgets/Tag';
import { Line, Page, Sample } from './parts';

/**
 * `as const` keeps the words as literal types, which the `type` prop needs; a plain string array
 * would not fit it. The order here is the order of the tags in a line.
 */
const TYPES = ['primary', 'success', 'warning', 'danger', 'neutral'] as const;
/**
 * Given to the chips and announcements as their delete and close handlers. This page holds no
 * state for them, so a press removes nothing from its lists.
 */
const noop = () => {};

/**
 * The nested loops draw 2 styles by 3 sizes by 5 types, which is 30 tags, and each style then gets
 * a line for opacity, own colours and an icon. Badge contents serve as React keys, which are
 * compared as strings: 5 and '5' in that list would clash. 99 and 100 stand side by side so that a
 * change in how three digits are drawn can be seen. The two danger badges are written apart from
 * the loop because they need a level as well.
 */
export function Labels() {
  return (
    <Page>
      {(['outline', 'solid'] as const).map((styleType) => (
        <Sample key={styleType} name={`tags ${styleType}`}>
          {(['small', 'medium', 'large'] as const).map((size) => (
            <Line key={size}>
              {TYPES.map((type) => (
                <Tag key={type} type={type} size={size} styleType={styleType}>
                  {type}
                </Tag>
              ))}
            </Line>
          ))}
          <Line>
            <Tag styleType={styleType} opacity>
              alpha
            </Tag>
            <Tag styleType={styleType} opacity={0.5} backgroundColor="#ffe47a" textColor="#000">
              own colours
            </Tag>
            <Tag styleType={styleType} icon={<Icon name="flight" color="#1e9fd2" gapWidth={0} />}>
              icon
            </Tag>
          </Line>
        </Sample>
      ))}
      <Sample name="campaign tags">
        <CampaignTag
          title="Spring sale"
          description="Up to 30% off for stays of three nights and more, until the end of the month"
        />
        <CampaignTag title="No description" />
      </Sample>
      <Sample name="chips">
        <Line>
          <Chip text="Breakfast" onDelete={noop} />
          <Chip text="Free parking" onDelete={noop} />
        </Line>
      </Sample>
      <Sample name="badges: 0, -1, dot, 5, 99, 100, new, danger">
        <Line>
          {([0, -1, '', 5, 99, 100, 'N'] as const).map((content) => (
            <Badge key={content} content={content} />
          ))}
          <Badge content={12} level="danger" />
          <Badge content="" level="danger" />
        </Line>
      </Sample>
      <Sample name="icon with text">
        <InlineIconText type="solid" iconName="images" text={5} currentIndex={0} color="#595959" />
        <InlineIconText type="line" iconName="clock" text="3 days" color="#595959" iconColor="#1e9fd2" />
      </Sample>
      <Sample name="announcements">
        {(['info', 'warning', 'success'] as const).map((type) => (
          <Announcement
            key={type}
            type={type}
            title="Pay before 18:00 to keep this room at this price, or it is given to others"
            desc="The rest is paid at the property."
            enableClose
            onClose={noop}
          />
        ))}
        <Announcement title="Title only" icon="clock">
          <Text>child</Text>
        </Announcement>
      </Sample>
    </Page>
  );
}
