import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, Icon, ICON_SIZE, OutlinedCard, Page, Text } from '@/core/components'
import { CheckIcon, ClockIcon, InfoIcon, TargetIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_TAB,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFormattedDate } from '@/core/utils/dates'
import { carNameOf } from '../components/ClaimPolicyRows'
import { mainStagesOf, stagesOf, subStages } from '../tracker'

function ClaimStatusTimeline({
  stages,
  current,
  children,
}: {
  stages: string[]
  current: number
  children?: ReactNode
}) {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.status')
  return stages.map((stage, at) => {
    const state = at < current ? 'passed' : at === current ? 'present' : 'ahead'
    const title = w(stage, { defaultValue: stage })
    return (
      <View key={stage} style={styles.stages}>
        <View accessible aria-label={`${title}, ${w(state)}`} style={styles.stage}>
          <Icon
            size={ICON_SIZE.S}
            themeVariant={{ passed: 'semantic.success', present: 'primary', ahead: 'neutral.BlueishGray' }[state]}
          >
            {{ passed: <CheckIcon />, present: <TargetIcon />, ahead: <ClockIcon /> }[state]}
          </Icon>
          <Text wrap grey={state === 'ahead'} variant={state === 'present' ? 'subtitle2' : 'paragraph4'}>
            {title}
          </Text>
        </View>
        {state === 'present' && children && <View style={styles.within}>{children}</View>}
      </View>
    )
  })
}

export default function MotorClaimStatusScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_TAB>) {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.status')
  const { policy } = route.params
  const { main, sub } = stagesOf(policy.claimStatus)
  const stages = mainStagesOf(policy.claimStatus)
  return (
    <Page title={w('title')} heading={carNameOf(policy)}>
      <ReviewList
        rows={[
          { label: w('reference'), value: policy.claimReferenceNumber },
          { label: w('reported'), value: getFormattedDate(policy.claimSubmittedDate) },
        ]}
      />
      <OutlinedCard>
        <ClaimStatusTimeline stages={stages} current={Math.min(main, stages.length - 1)}>
          {main === 1 && <ClaimStatusTimeline stages={subStages} current={sub} />}
        </ClaimStatusTimeline>
      </OutlinedCard>
      <Button
        link
        icon={<InfoIcon />}
        onPress={() => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_DETAILS)}
      >
        {w('explain')}
      </Button>
    </Page>
  )
}

const styles = StyleSheet.create({
  stages: { gap: spacing.md },
  stage: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  within: { gap: spacing.md, paddingStart: spacing.xl },
})
