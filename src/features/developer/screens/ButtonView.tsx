// biome-ignore-all lint/correctness/noReactNativeRawText: a button puts its words into a text itself.
import { colors } from '@/ui/tokens';
import { Button, type ButtonProps } from '@/ui/widgets/Button';
import { List, Row, Rows } from './ButtonView.styles';

const large: ButtonProps = { size: 'large' };
const medium: ButtonProps = { size: 'medium' };
const small: ButtonProps = { size: 'small' };
const ALL_SIZES = [large, medium, small];
const loading = (button: ButtonProps): ButtonProps => ({ ...button, isLoading: true });

type RowOfButtons = {
  type: ButtonProps['type'];
  level: ButtonProps['level'];
  buttons: ButtonProps[];
  icon?: ButtonProps['icon'];
  /** Null leaves the icon alone. */
  text?: string | null;
};

const ROWS: RowOfButtons[] = [
  { type: 'solid', level: 'primary', buttons: ALL_SIZES.map(loading) },
  { type: 'solid', level: 'primary', buttons: ALL_SIZES, icon: { name: 'plus' } },
  {
    type: 'solid',
    level: 'primary',
    buttons: [large],
    icon: { type: 'solid', name: 'instant-book', color: colors.warning[5] },
    text: '即時訂房',
  },
  { type: 'outline', level: 'danger', buttons: [medium, loading(small)] },
  { type: 'solid', level: 'danger', buttons: [medium, loading(small)], icon: { name: 'plus' } },
  { type: 'outline', level: 'primary', buttons: ALL_SIZES },
  { type: 'outline', level: 'primary', buttons: ALL_SIZES, icon: { name: 'plus' } },
  { type: 'outline', level: 'secondary', buttons: ALL_SIZES },
  { type: 'outline', level: 'secondary', buttons: ALL_SIZES, icon: { name: 'sliders' } },
  { type: 'outline', level: 'secondary', buttons: ALL_SIZES, icon: { name: 'sliders', color: colors.primary[5] } },
  { type: 'outline', level: 'secondary', buttons: [large, medium], icon: { name: 'heart' }, text: '收藏旅宿' },
  {
    type: 'outline',
    level: 'secondary',
    buttons: [large, medium],
    icon: { type: 'solid', name: 'heart', color: colors.danger[5] },
    text: '已收藏',
  },
  { type: 'outline', level: 'danger', buttons: [medium, small] },
  { type: 'outline', level: 'danger', buttons: [medium, small], icon: { name: 'times' } },
  { type: 'solid', level: 'primary', buttons: [loading(large), medium], icon: { name: 'search' }, text: null },
  { type: 'outline', level: 'primary', buttons: [loading(large), medium], icon: { name: 'plus' }, text: null },
  {
    type: 'outline',
    level: 'secondary',
    buttons: [loading(large), medium],
    icon: { name: 'chevron-left' },
    text: null,
  },
  { type: 'flat', level: 'primary', buttons: [medium, small] },
  { type: 'flat', level: 'primary', buttons: [medium, small], icon: { name: 'plus' } },
  { type: 'flat', level: 'danger', buttons: [medium, small] },
  { type: 'flat', level: 'danger', buttons: [medium, small], icon: { name: 'times' }, text: '移除' },
  { type: 'flat', level: 'primary', buttons: [large, medium], icon: { name: 'share' }, text: null },
  { type: 'flat', level: 'secondary', buttons: [large, medium], icon: { name: 'times' }, text: null },
];

/** The button in its types, levels and sizes. */
export function ButtonView() {
  return (
    <List>
      <Rows>
        <Button size="large" isFluid>
          button
        </Button>
        {ROWS.map(({ type, level, buttons, icon, text = 'Enable' }, index) => (
          <Row key={index}>
            {buttons.map((button) => (
              <Button key={button.size} type={type} level={level} icon={icon} {...button}>
                {text}
              </Button>
            ))}
          </Row>
        ))}
      </Rows>
    </List>
  );
}
