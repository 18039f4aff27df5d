import { Fragment } from 'react';
import Svg, { Path } from 'react-native-svg';

import { useLocale } from '@/core/locale';
import type { FlightLeg } from '@/data/http';
import { colors } from '@/ui/tokens';
import { Tag } from '@/ui/widgets/Tag';
import {
  ArrowPlace,
  Details,
  Divider,
  End,
  Ends,
  FlightName,
  Hour,
  Leg,
  StrongText,
  TagColumn,
  Text,
} from './FlightSection.styles';
import { FLIGHT_STATUS, isFirstOfRun, STATUS_TEXT_MAP, shouldShowDivider } from './flightLegs';

const SPACE_IN_RUN = 16;

/** The flights of a departure in their order. */
export function FlightSection({ flightInfo }: { flightInfo: FlightLeg[] }) {
  const { t, formatDate } = useLocale();
  const hasTags = flightInfo.some(({ status }) => status !== FLIGHT_STATUS.UNDEFINED);

  return (
    <>
      {flightInfo.map((leg, index) => {
        const next = flightInfo[index + 1];
        const textKey = STATUS_TEXT_MAP[leg.status];
        return (
          <Fragment key={index}>
            <Leg testID={`flight-leg-${index + 1}`} $spaceBelow={next?.status === leg.status ? SPACE_IN_RUN : 0}>
              {!!hasTags && (
                <TagColumn $isShown={isFirstOfRun(leg, flightInfo[index - 1])}>
                  <Tag textColor={colors.neutral[7]}>{textKey ? t(textKey) : ''}</Tag>
                </TagColumn>
              )}
              <Details>
                <FlightName>
                  <StrongText>{leg.airline}</StrongText>
                  <Text>{leg.flightNumber}</Text>
                </FlightName>
                <Ends>
                  <Departure
                    departureDate={formatDate(leg.departureDate, 'MM/DD (dd)')}
                    departureHour={leg.departureHour}
                    departure={leg.departure}
                  />
                  <Arrow />
                  <Arrival
                    arrivalDate={formatDate(leg.arrivalDate, 'MM/DD (dd)')}
                    arrivalHour={leg.arrivalHour}
                    arrival={leg.arrival}
                  />
                </Ends>
              </Details>
            </Leg>
            {shouldShowDivider(!next, next, leg) && <Divider />}
          </Fragment>
        );
      })}
    </>
  );
}

type DepartureProps = Pick<FlightLeg, 'departure' | 'departureDate' | 'departureHour'>;

function Departure({ departureDate, departureHour, departure }: DepartureProps) {
  return (
    <End>
      <Text>{departureDate}</Text>
      <Hour>{departureHour}</Hour>
      <Text>{departure}</Text>
    </End>
  );
}

type ArrivalProps = Pick<FlightLeg, 'arrival' | 'arrivalDate' | 'arrivalHour'>;

function Arrival({ arrivalDate, arrivalHour, arrival }: ArrivalProps) {
  return (
    <End $isRight>
      <Text>{arrivalDate}</Text>
      <Hour>{arrivalHour}</Hour>
      <Text>{arrival}</Text>
    </End>
  );
}

function Arrow() {
  return (
    <ArrowPlace>
      <Svg width={56} height={16} viewBox="0 0 56 16" fill="none">
        <Path d="M1 8H55M48 1.5L55 8L48 14.5" stroke={colors.neutral[5]} strokeWidth={1} />
      </Svg>
    </ArrowPlace>
  );
}
