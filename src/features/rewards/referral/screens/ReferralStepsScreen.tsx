import { View } from 'react-native'
import { ICON_SIZE, Page, RoundBadge, Text } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { TileLine } from '../../shared/tiles'
import { TrackStop } from '../components/referralParts'
import { useReferAction } from '../useReferAction'

const referralText = textsIn('codes.oza.referral')

const PROCESS_STEPS = ['1', '2', '3']

export default function ReferralStepsScreen() {
  const ground = useTheme().get('accent')
  const action = useReferAction()
  return (
    <Page
      title={referralText('referral_process.header')}
      heading={referralText('referral_process.sub_header')}
      action={action}
    >
      <View>
        {PROCESS_STEPS.map((step) => (
          <TrackStop
            key={step}
            isLast={step === PROCESS_STEPS.at(-1)}
            mark={
              <RoundBadge radius={ICON_SIZE.S} color={ground}>
                <Text bold color={readableOn(ground)}>
                  {step}
                </Text>
              </RoundBadge>
            }
          >
            <TileLine
              title={referralText(`referral_process.steps.${step}.header`)}
              desc={referralText(`referral_process.steps.${step}.sub_header`)}
            />
          </TrackStop>
        ))}
      </View>
    </Page>
  )
}
