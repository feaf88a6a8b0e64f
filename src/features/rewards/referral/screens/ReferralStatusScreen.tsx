import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Icon, ICON_SIZE, Page, RoundBadge, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { TrackStop } from '../components/referralParts'
import { getCurrentReferralStatus, type Milestone, MILESTONES, statusText } from '../referrals'
import { ReferralStatusCodes } from '../state'

const referralText = textsIn('codes.oza.referral')

const milestoneColours: Record<Milestone, string> = {
  done: 'semantic.success',
  reached: 'semantic.success',
  current: 'semantic.warning',
  pending: 'semantic.disabled',
}

export default function ReferralStatusScreen({ route }: ScreenProps<typeof ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS>) {
  const { t } = useTranslation()
  const theme = useTheme()
  const { referralName: name = '', referralStatus = ReferralStatusCodes.REFERRED } = route.params?.referred ?? {}
  return (
    <Page
      title={referralText('refer_status.header')}
      heading={referralText('refer_status.referred_name', { name })}
      // The milestones below show every other status.
      intro={!MILESTONES.some((one) => one === referralStatus) && statusText(referralStatus)}
    >
      <View>
        {getCurrentReferralStatus(referralStatus).map((state, at) => (
          <TrackStop
            key={at}
            isLast={at === MILESTONES.length - 1}
            mark={
              <RoundBadge
                radius={ICON_SIZE.XS}
                color={theme.get(milestoneColours[state])}
                // The only thing that tells a screen reader how far the referral is.
                {...(state !== 'pending' && { accessible: true, role: 'img', 'aria-label': t('common.done') })}
              >
                {(state === 'done' || state === 'reached') && (
                  <Icon size={ICON_SIZE.S} colour="#FFFFFF">
                    <CheckIcon />
                  </Icon>
                )}
              </RoundBadge>
            }
          >
            <Text
              heighted
              grey={state === 'pending'}
              variant={state === 'current' || state === 'reached' ? 'subtitle2Bold' : 'paragraph4'}
            >
              {referralText(`refer_status.account_status.${MILESTONES[at]!}`)}
            </Text>
          </TrackStop>
        ))}
      </View>
    </Page>
  )
}
