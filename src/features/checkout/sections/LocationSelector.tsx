import { View } from 'react-native';

import { useLocale } from '@/core/locale';
import type { CheckCustomerField } from '@/data/http';
import { getLocationType, LOCATION_TYPE, type LocationOption } from '@/data/rules/customerFields';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import { CheckTextField } from './CheckTextField';
import { DescribedTitle } from './DescribedTitle';
import { Fields, TimeRow, TimeWrapper, timeErrorStyle } from './guestBlocks.styles';

const LOCATION_CONFIG = {
  pickUp: { title: 'check_block_guest_info_pick_up', path: 'pickUpLocation' },
  dropOff: { title: 'check_block_guest_info_drop_off', path: 'dropOffLocation' },
} as const;

const listNumbers = (count: number) => Array.from({ length: count }, (_, number) => String(number).padStart(2, '0'));
const HOURS = listNumbers(24);
const MINUTES = listNumbers(60);

const withoutRepeats = (texts: string[]) => [...new Set(texts)];

/** Has no width, yet keeps a line open, so that two boxes side by side stay level. */
const EMPTY_LINE = '\u200b';

type LocationSelectorProps = {
  locationField?: CheckCustomerField<LocationOption> | null;
  locationType?: keyof typeof LOCATION_CONFIG;
};

/** When and where guests are picked up or dropped off, as far as they may choose. */
export function LocationSelector({ locationField, locationType = 'pickUp' }: LocationSelectorProps) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { title, path } = LOCATION_CONFIG[locationType];
  const { value: time } = useCheckField(`${path}.time`);
  const options = locationField?.options ?? [];
  const type = getLocationType(locationField);
  const hasFixedTime = type === LOCATION_TYPE.FIXED_TIME_AND_LOCATION;
  const offered = hasFixedTime ? options.filter((option) => option.time === time) : options;

  function chooseTime(chosen: string) {
    if (chosen === time) return;
    // The place may not be served at the new time.
    form.setFieldValue(`${path}.location`, '', false);
    form.setFieldValue(`${path}.time`, chosen);
  }

  return (
    <>
      <DescribedTitle title={t(title)} description={locationField?.desc} />
      <Fields testID={`check-${path}`}>
        {hasFixedTime ? (
          <LocationPicker
            name={`${path}.time`}
            labelTitle={t('check_block_guest_info_pick_up_time')}
            placeholder={t('check_block_guest_info_pick_up_time_placeholder')}
            options={withoutRepeats(options.map((option) => option.time)).sort()}
            onChange={chooseTime}
          />
        ) : (
          <OwnTime path={path} />
        )}
        {type === LOCATION_TYPE.CUSTOM_TIME_AND_LOCATION ? (
          <CheckTextField
            name={`${path}.address`}
            labelTitle={t('check_block_guest_info_pick_up_location')}
            placeholder={t('activity_customer_info_page_represent_address_placeholder')}
          />
        ) : (
          (!hasFixedTime || !!time) && (
            <LocationPicker
              name={`${path}.location`}
              labelTitle={t('check_block_guest_info_pick_up_location')}
              placeholder={t('check_block_guest_info_pick_up_location_placeholder')}
              options={withoutRepeats(offered.map(({ location }) => location))}
            />
          )
        )}
      </Fields>
    </>
  );
}

type LocationPath = (typeof LOCATION_CONFIG)[keyof typeof LOCATION_CONFIG]['path'];

function OwnTime({ path }: { path: LocationPath }) {
  const { t } = useLocale();
  const { error: hourError } = useCheckField(`${path}.hour`);
  const { error: minuteError } = useCheckField(`${path}.minute`);
  const error = hourError ?? minuteError;
  return (
    <View>
      <TimeRow>
        <TimeWrapper>
          <LocationPicker
            name={`${path}.hour`}
            labelTitle={t('check_block_guest_info_pick_up_time')}
            placeholder={t('check_block_guest_info_pick_up_time_hour')}
            options={HOURS}
            hasOwnMessage={false}
          />
        </TimeWrapper>
        <TimeWrapper>
          <LocationPicker
            name={`${path}.minute`}
            labelTitle={EMPTY_LINE}
            placeholder={t('check_block_guest_info_pick_up_time_minute')}
            options={MINUTES}
            hasOwnMessage={false}
          />
        </TimeWrapper>
      </TimeRow>
      <ErrorMessage isShow={error} style={timeErrorStyle}>
        {error}
      </ErrorMessage>
    </View>
  );
}

type LocationPickerProps = {
  name: `${LocationPath}.${'time' | 'hour' | 'minute' | 'location'}`;
  labelTitle: string;
  placeholder: string;
  options: string[];
  onChange?: (option: string) => void;
  /** Else its border alone turns red. */
  hasOwnMessage?: boolean;
};

function LocationPicker({ name, onChange, hasOwnMessage = true, ...box }: LocationPickerProps) {
  const form = useCheckForm();
  const { value, error } = useCheckField(name);
  return (
    <SelectorPicker
      {...box}
      testID={`check-${name}`}
      fieldName={name}
      value={value}
      showErrorMessage={!!error}
      showErrorIcon={hasOwnMessage}
      errorMessage={hasOwnMessage ? error : EMPTY_LINE}
      onChange={onChange ?? ((option) => form.setFieldValue(name, option))}
    />
  );
}
