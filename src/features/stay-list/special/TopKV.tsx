/*
 * Draws a banner in which the picture, title, description and button each appear only when given,
 * layered from back to front in the order picture, gradient, words. Empty strings count as not
 * given, and the description's bottom margin depends on whether a button follows it.
 */
import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { Background, Description, Gradient, Title, Wrapper } from './TopKV.styles';

type TopKVProps = {
  title: string;
  description: string;
  background: string;
  /** Without it there is no button. */
  buttonOnPress?: () => void;
};

export function TopKV({ title, description, background, buttonOnPress }: TopKVProps) {
  const { t } = useLocale();
  return (
    <Wrapper testID="special-banner">
      {!!background && <Background source={{ uri: background }} />}
      <Gradient />
      {!!title && <Title>{title}</Title>}
      {!!description && <Description $isLast={!buttonOnPress}>{description}</Description>}
      {!!buttonOnPress && (
        <Button type="outline" size="large" isFluid icon={{ name: 'search' }} onPress={buttonOnPress}>
          {t('special_page.unit.view_all_bnbs')}
        </Button>
      )}
    </Wrapper>
  );
}
