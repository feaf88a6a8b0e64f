import { LineSeparator, ListRow, Loaded, Page, Section, SkeletonRows, Text } from '@/core/components'
import { GiftIcon, UsersIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import {
  ROUTE_REFERRAL_AND_EARN_PROCESS_STEPS,
  ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { AmountEarnedCard } from '../components/referralParts'
import { listFailureOf } from '../referrals'
import { useMyReferrals } from '../useMyReferrals'
import { useReferAction } from '../useReferAction'

const referralText = textsIn('codes.oza.referral')

export default function ReferralHomeScreen({ showBack }: { showBack?: boolean }) {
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
