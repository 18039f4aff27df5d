import type { ReactElement } from 'react';

import { openExternal } from '@/platform/openExternal';
import { Block, BlockTitle, SectionTitle } from '@/ui/widgets/detailPage';
import { TextWithLink } from '@/ui/widgets/TextWithLink';
import { Bullet, Desc, Row, RowDesc, Wrapper } from './THSRSectionTemplate.styles';

export type NoticeRow = {
  title?: string;
  /** Texts, rows one level deeper, and elements that are drawn as they are. */
  description: (string | NoticeRow | ReactElement)[];
};

/** A titled section of terms, in rows that may nest. */
export function THSRSectionTemplate({ title, rows }: { title: string; rows: NoticeRow[] }) {
  return (
    <Block>
      <BlockTitle>{title}</BlockTitle>
      {rows.map((row, index) => (
        <RecursiveRow key={index} level={0} row={row} />
      ))}
    </Block>
  );
}

export function RecursiveRow({ level, row }: { level: number; row: NoticeRow }) {
  return (
    <Row $level={level}>
      {!!row.title && <SectionTitle>{row.title}</SectionTitle>}
      {row.description.map((item, index) => {
        if (typeof item === 'string') return <RowDesWithBullet key={index} text={item} />;
        return 'description' in item ? <RecursiveRow key={index} level={level + 1} row={item} /> : item;
      })}
    </Row>
  );
}

/** Lines that begin with "-" become bullets. */
export function RowDesWithBullet({ text }: { text: string }) {
  return text.split('\n').map((line, index) =>
    line.startsWith('-') ? (
      <Wrapper key={index}>
        <Bullet />
        <Desc>
          <RowDesc>{line.slice(1)}</RowDesc>
        </Desc>
      </Wrapper>
    ) : (
      <RowDesc key={index}>{line}</RowDesc>
    ),
  );
}

/** A bullet whose links are addresses and open outside the app. */
export function StyledLink({ text }: { text: string }) {
  return (
    <Wrapper>
      <Bullet />
      <Desc>
        <TextWithLink text={text} textStyle={{ lineHeight: 24 }} onLinkPress={openExternal} />
      </Desc>
    </Wrapper>
  );
}
