/*
 * Tries the HTML renderer on one crowded document and the folding text on content that is over, at
 * or under its limits. The samples are independent of each other; the folding ones by height share
 * a helper whose rows have a known height.
 */
import { Text, View } from 'react-native';

import { HTMLRenderer } from '@/ui/widgets/HTMLRenderer';
import { ReadMore } from '@/ui/widgets/ReadMore';
import { Page, Sample } from './parts';

/**
 * Mixes runs of spaces, a line break inside a paragraph, nested lists, loose text, entities, blank
 * paragraphs, a picture and a table. The script and the script address would each change the
 * document's title if they ran, so the title shows whether either did. Keep the odd spacing, as it
 * is part of the sample.
 */
const HTML = `
<h3>Before   you go</h3><h4>Meeting point</h4>
<p>A word <mark>in the middle</mark> is marked, <strong>one</strong> is stronger, and <a href="https://example.test/">this is a link</a>.
The second line stands   as it is in the source.</p>
<ul><li>Bring warm clothes</li><li>Nested<ol><li>first</li><li>second, which is long enough to need more than one line on a phone</li></ol></li></ul>
Loose text &amp; <b>bold</b>, <em>slanted</em><br>after a break
<p>&nbsp;</p><p>Above and below this line is an empty one.<br></p><p><br></p>
<p><a href="javascript:document.title='hit'">A script address</a> <a href="tel:+886212345678">A phone number</a></p>
<script>document.title = 'script'</script>
<img src="data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='300' height='100'%3E%3Crect width='300' height='100' fill='%2399e6f7'/%3E%3C/svg%3E">
<table><tr><th>Day</th><th>Price</th></tr><tr><td>Monday</td><td>120</td></tr></table>`;

/**
 * At 20 a row the heights are known: 20 rows make 400 against a limit of 180, 5 make 100 against
 * 60, and 3 make exactly 60, the edge case.
 */
const Rows = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => <Text key={index} style={{ lineHeight: 20 }}>{`Row ${index + 1}`}</Text>);

/**
 * The sample by count has a null among its children, as a condition in JSX would leave, next to
 * three real texts and a minimum of 1.
 */
export function Texts() {
  return (
    <Page>
      <Sample name="html">
        <HTMLRenderer source={{ html: HTML }} />
      </Sample>
      <Sample name="read more by height">
        <ReadMore isDynamic isSmallSizeButtonText maxHeight={180}>
          <Rows count={20} />
        </ReadMore>
      </Sample>
      <Sample name="unfolded at first">
        <ReadMore isDynamic defaultExpanded maxHeight={60}>
          <Rows count={5} />
        </ReadMore>
      </Sample>
      <Sample name="short enough">
        <View style={{ backgroundColor: '#f0fdff' }}>
          <ReadMore isDynamic isCancelBlankPaddingBottom maxHeight={60}>
            <Rows count={3} />
          </ReadMore>
        </View>
      </Sample>
      <Sample name="read more by count">
        <ReadMore minChildrenNumber={1}>
          <Text>One</Text>
          {null}
          <Text>Two</Text>
          <Text>Three</Text>
        </ReadMore>
      </Sample>
    </Page>
  );
}
