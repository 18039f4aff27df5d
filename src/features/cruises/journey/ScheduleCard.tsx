import { View } from 'react-native';

import { openUrl } from '@/data/links';
import { BodyText, TagIcon } from '@/features/content/blocks/texts.styles';
import { toList } from '@/features/content/blocks/toList';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Separator } from '@/ui/widgets/Separator';
import type { ScheduleCardData } from './journeyBody';
import {
  AdditionalText,
  AdditionalTextBlock,
  BodyBlock,
  Container,
  ContentBlock,
  ContentName,
  ContentPrice,
  FooterBlock,
  FooterButtonBlock,
  FooterText,
  Title,
  Wrapper,
} from './ScheduleCard.styles';

function openOption(link: string | undefined) {
  const activityId = link?.match(/\/activity\/(\d+)\//)?.[1];
  if (activityId) {
    const params = { activityId, isGroup: false };
    navigate(ROUTE_NAME_MAP.MAIN_STACK, { screen: ROUTE_NAME_MAP.ACTIVITY, params });
  } else if (link) {
    openUrl(link).catch(() => undefined);
  }
}

/** One sailing with its prices, and the ways to book it. */
export function ScheduleCard({
  title,
  description,
  contents,
  additionalText,
  footer,
}: Omit<ScheduleCardData, 'parentTabs'>) {
  const rows = toList(contents);
  return (
    <Container>
      <Wrapper>
        <Title>{title}</Title>
        <BodyBlock>
          {!!description && <BodyText>{description}</BodyText>}
          <View>
            {rows.map(({ name, price }, index) => (
              <View key={`${name}-${index}`}>
                <ContentBlock>
                  <ContentName>{name}</ContentName>
                  <ContentPrice>{price}</ContentPrice>
                </ContentBlock>
                <Separator margin={index === rows.length - 1 ? '8px 0 0' : '8px 0'} />
              </View>
            ))}
          </View>
          {!!additionalText && (
            <AdditionalTextBlock>
              <TagIcon />
              <AdditionalText>{additionalText}</AdditionalText>
            </AdditionalTextBlock>
          )}
          {!!footer && (
            <FooterBlock>
              <FooterText>{footer.text}</FooterText>
              <FooterButtonBlock>
                {footer.options?.map(({ text = '', linkUrl }, index) => (
                  <Button
                    key={`${text}-${index}`}
                    size="small"
                    style={{ minHeight: 32 }}
                    onPress={() => openOption(linkUrl)}
                  >
                    {text.trim()}
                  </Button>
                ))}
              </FooterButtonBlock>
            </FooterBlock>
          )}
        </BodyBlock>
      </Wrapper>
    </Container>
  );
}
