import { ListPage, Text } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import { AmountEarnedCard, MyEarningReferralCardItem } from '../components/referralParts'
import { listFailureOf } from '../referrals'
import { useMyReferrals } from '../useMyReferrals'
import { useReferAction } from '../useReferAction'

const referralText = textsIn('codes.oza.referral')

export default function ReferralEarningsScreen() {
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
