import { type ChildNode, type Element, isTag, isText } from 'domhandler';
import { parseDocument } from 'htmlparser2';
import { Fragment, type ReactNode } from 'react';
import { Pressable, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { openExternal } from '@/platform/openExternal';
import { HTMLImage } from './HTMLImage';
import { BLOCK_STYLES, BODY_TEXT, LIST_INDENTS, TEXT_STYLES } from './HTMLRenderer.styles';
import { isSafeLink } from './isSafeLink';

type HTMLRendererProps = {
  source: { html: string };
  /** Changes nothing: texts take the width they are in, and pictures that of the screen or their table cell. */
  contentWidth?: number;
  /** By tag, over the app's own styles; "marker" is the bullet or number of a list's entry. */
  tagStyles?: Record<string, TextStyle>;
  /** The same for the boxes of block tags. */
  blockStyles?: Record<string, ViewStyle>;
  /** Takes the press on a link, which else opens outside the app. */
  onLinkPress?: (url: string) => void;
};

const BLOCK_TAGS = new Set(
  'address article aside blockquote dd div dl dt figcaption figure footer h1 h2 h3 h4 h5 h6 header hr img li main nav ol p pre section table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);
const SILENT_TAGS = new Set('head iframe noscript object script style svg template title video'.split(' '));
/** Their spaces and line breaks are shown as they stand in the source. */
const PRE_WRAP_TAGS = new Set(['h3', 'h4', 'p', 'pre']);
/** Without the no-break space, with which editors keep gaps and empty lines open. */
const WHITE_SPACE = /[ \t\n\r\f]+/g;

type Context = {
  text: TextStyle;
  isPreWrap: boolean;
  isInCell: boolean;
  /** The list whose entries come next, with the number of the first of them. */
  list?: { name: string; number: number };
  styles: Record<string, TextStyle>;
  boxes: Record<string, ViewStyle>;
  openLink: (href?: string) => void;
};

/** Draws the HTML of server texts in the app's own type. */
export function HTMLRenderer({ source, tagStyles, blockStyles, onLinkPress = openExternal }: HTMLRendererProps) {
  const { children } = parseDocument(source.html);
  const styles = { ...TEXT_STYLES, ...tagStyles };
  const openLink = (href = '') => {
    const url = href.trim();
    if (isSafeLink(url)) onLinkPress(url);
  };
  const context = {
    text: { ...BODY_TEXT, ...styles.body },
    isPreWrap: false,
    isInCell: false,
    styles,
    boxes: { ...BLOCK_STYLES, ...blockStyles },
    openLink,
  };
  return <View>{renderBlocks(children, context)}</View>;
}

const isShown = (node: ChildNode) => isText(node) || (isTag(node) && !SILENT_TAGS.has(node.name));

const isBlank = (node: ChildNode) => isText(node) && node.data.replace(WHITE_SPACE, '') === '';

const isBreak = (node: ChildNode | undefined) => node !== undefined && isTag(node) && node.name === 'br';

function isBlock(node: ChildNode): boolean {
  return isTag(node) && (BLOCK_TAGS.has(node.name) || node.children.some(isBlock));
}

/** Blocks stand below each other; what lies between two of them flows together as one text. */
function renderBlocks(nodes: ChildNode[], context: Context): ReactNode[] {
  const parts: ReactNode[] = [];
  let run: ChildNode[] = [];
  const endRun = () => {
    const line = run.slice(0, run.findLastIndex((node) => !isBlank(node)) + 1);
    run = [];
    if (line.length === 0) return;
    // The last break only ends its line, so alone it makes an empty one.
    const pieces = renderInline(isBreak(line.at(-1)) ? line.slice(0, -1) : line, context);
    parts.push(
      <Text key={parts.length} style={context.text}>
        {pieces.length === 0 ? ' ' : context.isPreWrap ? pieces : trimEnds(pieces)}
      </Text>,
    );
  };

  for (const node of nodes.filter(isShown)) {
    if (isTag(node) && isBlock(node)) {
      endRun();
      parts.push(<Fragment key={parts.length}>{renderBlock(node, context)}</Fragment>);
    } else {
      run.push(node);
    }
  }
  endRun();
  return parts;
}

const isList = (name: string) => name === 'ul' || name === 'ol';

function enter({ name, attribs }: Element, context: Context): Context {
  const text = { ...context.text, ...context.styles[name] };
  const isPreWrap = context.isPreWrap || PRE_WRAP_TAGS.has(name);
  const isInCell = context.isInCell || name === 'td' || name === 'th';
  const number = Number.parseInt(attribs.start ?? '', 10) || 1;
  const list = isList(name) ? { name, number } : name === 'li' ? undefined : context.list;
  return { ...context, text, isPreWrap, isInCell, list };
}

function renderBlock(element: Element, context: Context): ReactNode {
  const { name, attribs, children } = element;
  const { list, isInCell } = context;
  if (name === 'img') return <HTMLImage key={attribs.src} uri={attribs.src} alt={attribs.alt} isInCell={isInCell} />;

  const content = renderBlocks(children, enter(element, context));
  if (name === 'a' && attribs.href)
    return <Pressable onPress={() => context.openLink(attribs.href)}>{content}</Pressable>;
  // Browsers' own editing writes an inner list beside the entries, not into one.
  const indent = list && isList(name) && { marginLeft: LIST_INDENTS[list.name] };
  if (!list || name !== 'li') return <View style={[indent, context.boxes[name]]}>{content}</View>;
  return (
    <View style={{ flexDirection: 'row' }}>
      <Text style={[context.text, { minWidth: LIST_INDENTS[list.name] }, context.styles.marker]}>
        {list.name === 'ol' ? `${list.number++}.` : '•'}
      </Text>
      <View style={context.boxes.li}>{content}</View>
    </View>
  );
}

function renderInline(nodes: ChildNode[], context: Context): ReactNode[] {
  return nodes.filter(isShown).map((node, index, siblings) => {
    if (isText(node)) {
      if (context.isPreWrap) return node.data;
      const text = node.data.replace(WHITE_SPACE, ' ');
      return isBreak(siblings[index - 1]) ? text.replace(/^ /, '') : text;
    }
    if (!isTag(node)) return null;
    if (node.name === 'br') return '\n';
    const { href } = node.attribs;
    const isLink = node.name === 'a' && Boolean(href);
    return (
      <Text
        key={index}
        style={context.styles[node.name]}
        accessibilityRole={isLink ? 'link' : undefined}
        onPress={isLink ? () => context.openLink(href) : undefined}
      >
        {renderInline(node.children, context)}
      </Text>
    );
  });
}

function trimEnds(pieces: ReactNode[]): ReactNode[] {
  return pieces.map((piece, index) => {
    if (typeof piece !== 'string') return piece;
    const text = index === 0 ? piece.replace(/^ +/, '') : piece;
    return index === pieces.length - 1 ? text.replace(/ +$/, '') : text;
  });
}
