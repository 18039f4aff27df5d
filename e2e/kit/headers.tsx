/*
 * Draws the shared header once for each row of a table, so that its variants stand under one
 * another with a caption. A row holds a caption and header props; `Headers` spreads the props and
 * adds the one handler that the table's type leaves out. No state is kept, and pressing the left
 * button does nothing here.
 */
import { Text, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { Header, type HeaderProps } from '@/ui/widgets/Header';
import { Page, Sample } from './parts';

const noop = () => {};
const right = <Icon name="share" color="#1EA1D6" size={24} gapWidth={16} />;
const progress = <View style={{ width: 200, height: 8, backgroundColor: '#43b7de' }} />;

/**
 * The caption is also the React key, so two rows must not share one. The `shadow` row gives a
 * right button and hides it at once, to show how the two props meet.
 */
const HEADERS: [string, Omit<HeaderProps, 'onLeftButtonPressed'>][] = [
  ['pushed', { title: 'A title that is much too long for the row it stands in, so it is cut', rightButton: right }],
  ['no rule', { title: 'Title', isLine: false }],
  ['sheet', { title: 'Title', isModal: true, isBack: false, hasGrabber: true }],
  ['see-through', { title: 'Title', transparent: true, isModal: true, isBack: false }],
  ['tab root', { title: 'Title', showLeft: false }],
  ['checkout', { titleComponent: progress, isAndroidCenterHeader: true }],
  ['payment', { titleComponent: progress, isAndroidCenterHeader: true, showLeft: false, leftComponent: right }],
  [
    'property',
    {
      titleComponent: <Text>search bar</Text>,
      isFromProperty: true,
      transparent: true,
      showLeft: false,
      rightButton: right,
    },
  ],
  ['shadow', { title: 'Title', shadow: true, isLine: false, hideRightButton: true, rightButton: right }],
];

/**
 * The margin of -16 cancels the padding of 16 that `Page` puts round its content, so a header
 * spans the full width as on a real screen.
 */
export function Headers() {
  return (
    <Page>
      {HEADERS.map(([name, props]) => (
        <Sample key={name} name={name}>
          <View style={{ marginHorizontal: -16 }}>
            <Header {...props} onLeftButtonPressed={noop} />
          </View>
        </Sample>
      ))}
    </Page>
  );
}
