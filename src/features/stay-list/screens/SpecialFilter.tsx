import { Fragment, useState } from 'react';

import type { CardFilterOption } from '@/data/http';
import { BottomBar, Divider, Page, Screen } from '@/features/search/blocks/filterScreen.styles';
import { useDeed, useRouteParams, useScreen } from '@/navigation';
import { Checkbox } from '@/ui/form/Checkbox';
import { Button } from '@/ui/widgets/Button';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    SpecialFilter: {
      title?: string;
      options?: CardFilterOption[];
      /** The options chosen so far, by filter. */
      selected?: string[];
      onSelectChange?: (removed: string[], added: string[]) => void;
    };
  }
}

/** The options of one selector of a special page. Only the button at the bottom hands a choice back. */
export function Filter() {
  const { options = [], selected = [], onSelectChange } = useRouteParams('SpecialFilter');
  const screen = useScreen();
  const [ticked, setTicked] = useState(selected);

  const [handleSubmit] = useDeed(() => {
    onSelectChange?.(
      selected.filter((filterId) => !ticked.includes(filterId)),
      ticked.filter((filterId) => !selected.includes(filterId)),
    );
    screen.close();
  });

  return (
    <Screen>
      <Page>
        {options.map(({ filterId, showText }) => (
          <Fragment key={filterId}>
            <Checkbox
              testID={`special-option-${filterId}`}
              title={showText}
              isSquareRight
              defaultValue={ticked.includes(filterId)}
              onChange={(isTicked) =>
                setTicked(isTicked ? [...ticked, filterId] : ticked.filter((other) => other !== filterId))
              }
            />
            <Divider />
          </Fragment>
        ))}
      </Page>
      <BottomBar>
        <Button type="outline" level="secondary" onPress={() => setTicked([])}>
          重設條件
        </Button>
        <Button onPress={handleSubmit}>套用</Button>
      </BottomBar>
    </Screen>
  );
}
