import { View } from 'react-native'
import {
  ICON_SIZE,
  Icon,
  LineSeparator,
  ListPage,
  ListRow,
  Loaded,
  Page,
  RoundBadge,
  Section,
  SkeletonRows,
  Text,
} from '@/core/components'
import { CheckIcon, GiftIcon, UsersIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL,
  ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS,
  ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS,
  ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { TileLine } from '../../components/tiles'
import { AmountEarnedCard, MyEarningReferralCardItem, TrackStop } from '../components/referralParts'
import {
  MILESTONES,
  type Milestone,
  getCurrentReferralStatus,
  listFailureOf,
  referralText,
  statusText,
} from '../referrals'
import { ReferralStatusCodes } from '../state'
import { useMyReferrals } from '../useMyReferrals'

const PROCESS_STEPS = ['1', '2', '3']

function useReferAction() {
  const navigation = useNavigation()
  return {
    label: referralText('home.button'),
    onPress: () => navigation.navigate(ROUTE_REFERRAL_AND_EARN_NEW_REFERRAL),
  }
}

export function ReferralHomeScreen({ showBack }: { showBack?: boolean }) {
  const navigation = useNavigation()
  const referrals = useMyReferrals()
  const action = useReferAction()
  return (
    <Page
      title={referralText('home.header')}
      onBack={showBack ? undefined : false}
      heading={referralText('home.sub_header')}
      intro={referralText('home.text_info')}
      action={action}
    >
      <Text grey heighted>
        {referralText('home.text')}
      </Text>
      <Loaded state={referrals} failed={listFailureOf(referrals.error)} skeleton={<SkeletonRows count={1} />}>
        {(summary) => <AmountEarnedCard amount={summary.totalReferralAmount} />}
      </Loaded>
      <Section gap="none">
        <ListRow
          icon={<UsersIcon />}
          title={referralText('home.refer')}
          onPress={() => navigation.navigate(ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS)}
        />
        <LineSeparator />
        <ListRow
          icon={<GiftIcon />}
          title={referralText('home.how')}
          onPress={() => navigation.navigate(ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS)}
        />
      </Section>
    </Page>
  )
}

export function ReferralEarningsScreen() {
  const referrals = useMyReferrals()
  const action = useReferAction()
  const summary = referrals.response
  return (
    <ListPage
      cards
      title={referralText('my_earnings.header')}
      intro={referralText('my_earnings.sub_title')}
      state={referrals}
      failed={listFailureOf(referrals.error)}
      items={summary?.referralResponseDto ?? []}
      empty={{ title: referralText('my_earnings.none'), text: referralText('my_earnings.none_text') }}
      row={(referred) => <MyEarningReferralCardItem referred={referred} />}
      action={action}
    >
      {summary && (
        <>
          <AmountEarnedCard amount={summary.totalReferralAmount} />
          <Text variant="subtitle2Bold" role="heading">
            {referralText('my_earnings.referrals')}
          </Text>
        </>
      )}
    </ListPage>
  )
}

const milestoneColours: Record<Milestone, string> = {
  done: 'semantic.success',
  reached: 'semantic.success',
  current: 'semantic.warning',
  pending: 'semantic.disabled',
}

export function ReferralStatusScreen({ route }: ScreenProps<typeof ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS>) {
  const theme = useTheme()
  const { referralName: name = '', referralStatus = ReferralStatusCodes.REFERRED } = route.params?.referred ?? {}
  return (
    <Page
      title={referralText('refer_status.header')}
      heading={referralText('refer_status.referred_name', { name })}
      intro={statusText(referralStatus)}
    >
      <View>
        {getCurrentReferralStatus(referralStatus).map((state, at) => (
          <TrackStop
            key={at}
            isLast={at === MILESTONES.length - 1}
            mark={
              <RoundBadge radius={ICON_SIZE.XS} color={theme.get(milestoneColours[state])}>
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

export function ReferralStepsScreen() {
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
