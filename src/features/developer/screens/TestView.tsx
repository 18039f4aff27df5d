import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { envConfig } from '@/core/config';
import { dateLibrary } from '@/core/locale';
import { Hr } from '@/features/account/blocks/Hr';
import { navigationRef, ROUTE_NAME_MAP } from '@/navigation';
import { appUpdates } from '@/platform/appUpdates';
import { clipboard } from '@/platform/clipboard';
import { errorReports } from '@/platform/errorReports';
import { colors } from '@/ui/tokens';
import { type FlashMessageHandle, FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { OVModal } from '@/ui/widgets/OVModal';
import { type Fact, useDeviceFacts } from '../useDeviceFacts';
import { type Report, useReports } from '../useReports';
import { useTestButtons } from '../useTestButtons';
import { FactText, Grid, TestButton, TestButtonText, Value, Wrapper } from './TestView.styles';

const canTest = envConfig.ENV === 'development' || envConfig.ENV === 'preview';

/** What this build and device are, and in builds for developers a way to try out their parts. */
export function TestView() {
  const facts = useDeviceFacts();
  const reports = useReports();
  const [dialog, setDialog] = useState({ isVisible: false, title: '', message: '' });
  const messages = useRef<FlashMessageHandle>(null);
  const [update] = useState(appUpdates.getRunning);

  const hideDialog = () => setDialog((now) => ({ ...now, isVisible: false }));
  const sections: [title: string, facts: Fact[], report?: Report][] = [
    ...Object.entries(facts),
    [
      'Updates',
      [
        ['Channel', update.channel],
        ['Runtime Version', update.runtimeVersion],
        ['Update ID', update.updateId],
        ['Created At', update.createdAt && dateLibrary(update.createdAt).format('YYYY-MM-DD HH:mm:ss')],
        ['Is Embedded Launch', update.isEmbeddedLaunch],
        ['Is Emergency Launch', update.isEmergencyLaunch],
        ['Is Enabled', update.isEnabled],
        ['Update Status', reports.status],
        ['Update Available', reports.isUpdateAvailable],
      ],
      reports.update,
    ],
    [
      'Sentry',
      [
        ['DSN', envConfig.SENTRY_DSN ? 'Configured' : 'Not configured'],
        ['Environment', envConfig.ENV || 'unknown'],
        ['Is Enabled', errorReports.isEnabled()],
        ['IS_SHOW_EVENT', envConfig.IS_SHOW_EVENT],
      ],
      reports.sentry,
    ],
  ];

  return (
    <Wrapper>
      <ScrollView testID="developer-screen">
        {sections.map(([title, rows, report]) => (
          <Section key={title} title={title} rows={rows} report={report} />
        ))}
        {!!canTest && (
          <TestGrid
            reports={reports}
            onDialog={() =>
              setDialog({ isVisible: true, title: `Title ${getRandomText()}`, message: `Message ${getRandomText()}` })
            }
            onMessage={(message) => messages.current?.showMessage({ message, type: 'success' })}
          />
        )}
      </ScrollView>
      <OVModal
        {...dialog}
        onBackdropPress={hideDialog}
        negativeButton={{ text: 'Close', onPress: hideDialog }}
        positiveButton={{
          text: 'Go Index',
          onPress: () => {
            hideDialog();
            startAnew();
          },
        }}
      />
      <FlashMessageLayer ref={messages} />
    </Wrapper>
  );
}

const getRandomText = () => Math.random().toString(36).slice(2, 17);

function startAnew() {
  const home = { screen: ROUTE_NAME_MAP.INDEX_STACK, params: { screen: ROUTE_NAME_MAP.INDEX } };
  navigationRef.reset({
    index: 0,
    routes: [{ name: ROUTE_NAME_MAP.APP_STACK, params: { screen: ROUTE_NAME_MAP.TAB_STACK, params: home } }],
  });
}

function Section({ title, rows, report }: { title: string; rows: Fact[]; report?: Report }) {
  return (
    <>
      <Hr text={title} lineColor="#979797" fontSize={16} textPadding={28} hrStyles={{ marginVertical: 8 }} />
      {rows.map(([label, value]) => (
        <FactRow key={label} label={label} value={value} />
      ))}
      {report !== undefined && <FactRow label="Report" value={report.message} color={getReportColor(report)} />}
    </>
  );
}

const REPORT_COLORS = { primary: 'blue', error: 'red' };

const getReportColor = ({ severity }: Report) => severity && REPORT_COLORS[severity];

const FLAG_COLORS: Record<string, string> = { True: 'blue', False: 'red' };

function FactRow({ label, value, color }: { label: string; value: Fact[1]; color?: string }) {
  const text = value === undefined || value === null || value === '' ? 'null' : String(value);
  const shown = typeof value === 'boolean' ? text.replace(/^./, (letter) => letter.toUpperCase()) : text;
  return (
    <FactText testID={`fact-${label}`} onPress={() => clipboard.copy(text)}>
      {`${label}: `}
      <Value $color={FLAG_COLORS[shown] ?? color}>{shown}</Value>
    </FactText>
  );
}

function TestGrid(inputs: Parameters<typeof useTestButtons>[0]) {
  return (
    <Grid testID="developer-tests">
      {useTestButtons(inputs).map(([label, onPress]) => (
        <TestButton
          key={label}
          role="button"
          onPress={() => onPress()}
          style={({ pressed }) => ({ backgroundColor: pressed ? '#DCF1FA' : colors.neutral[0] })}
        >
          <TestButtonText>{label}</TestButtonText>
        </TestButton>
      ))}
    </Grid>
  );
}
