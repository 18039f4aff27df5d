import type { SpecialSection } from '@/data/http';
import { Section } from './Section';
import { NoResultPicture, NoResultText, NoResultTitle, NoResultWrapper } from './Sections.styles';

export function Sections({ sections }: { sections: SpecialSection[] }) {
  if (sections.length === 0) return <NoResult />;
  return sections.map((section, index) => <Section key={index} section={section} index={index} />);
}

function NoResult() {
  return (
    <NoResultWrapper>
      <NoResultPicture source={require('../../../../assets/images/no_mapping_result.png')} />
      <NoResultTitle>沒有相對應的結果</NoResultTitle>
      <NoResultText>很抱歉目前沒有相對應的結果，請重新設定篩選條件</NoResultText>
    </NoResultWrapper>
  );
}
