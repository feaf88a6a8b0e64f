import { useState } from 'react'
import { FilterChips, InfoMessageRow, ListRow, Loaded, Page, PageFooter, Section, Text } from '@/core/components'
import { DocumentIcon, InfoIcon } from '@/core/components/icons/drawings'
import { textsIn, translate } from '@/core/i18n/texts'
import { Reference } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ORVANA_TO_VOUCHER_ABOUT,
  ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL,
  ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS,
  ROUTE_ORVANA_TO_VOUCHER_REVIEW,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { type CmsChild, getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import type { ApiFailure } from '@/core/state/requestState'
import { useRead } from '@/core/state/useRead'
import { formatNumber } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { orvan } from '@/features/products/holdings/state'
import { NotRedeemed, Redeemed, lookInStatement } from '../../components/results'
import { RewardsGiftCard } from '../../components/RewardsGiftCard'
import { TermsNote } from '../../components/terms'
import { Conversion, Logo } from '../../components/tiles'
import {
  FETCH_REWARDS_CHOOSE_VOUCHER_CONTENT,
  FETCH_REWARDS_VOUCHERS_SUCCESS_IMP_KEYS_LIST,
  FETCH_REWARDS_VOUCHER_REVIEW,
  FETCH_REWARDS_VOUCHER_SUCCESS_CONTENT,
  RewardFeatureTypes,
  useChildren,
  useContent,
  WithContent,
} from '../../content'
import { fetchVoucherRates, voucherRedemption } from '../../state'
import '../../texts'
import type { VoucherRate } from '../../types'

const text = textsIn('productRewards.voucherRedeem')

const worthOf = ({ amount, currency = 'AED' }: VoucherRate) => `${currency}\u00a0${formatNumber(amount)}`

const termsOf = (content: { voucherTermsCmsKey: string; children?: CmsChild[] }) => ({
  voucherTermsCmsKey: content.voucherTermsCmsKey,
  childrenCmsId: getCMSidByFeature(content.children, RewardFeatureTypes.terms),
})

export function ChooseVoucher({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT>) {
  const { voucherData } = route.params
  const content = useContent(FETCH_REWARDS_CHOOSE_VOUCHER_CONTENT, voucherData.id).response
  const rates = useRead(fetchVoucherRates, { conversionType: voucherData.conversionType })
  const balance = useRead(orvan).response?.snapshot?.orv?.orvanPoints
  const [chosen, choose] = useState(0)

  const choice = (all: VoucherRate[]) => {
    const rate = all[chosen] ?? all[0]!
    const missing = rate.points - (balance ?? rate.points)
    const problem =
      rate.inStock === false
        ? text('choose.soldOut')
        : missing > 0 && text('choose.tooFew', { count: missing, points: formatNumber(missing) })
    return (
      <>
        <RewardsGiftCard
          voucher={voucherData}
          title={voucherData.title}
          figure={worthOf(rate)}
          orvanaCostText={text('cost', { points: formatNumber(rate.points) })}
        />
        <Section title={text('choose.heading')} gap="sm">
          <FilterChips
            filters={all.map((one, key) => ({ key, text: worthOf(one) }))}
            onFilterSelected={({ key }) => choose(key)}
          />
          {problem ? (
            <Text type="error" role="alert">
              {problem}
            </Text>
          ) : (
            balance !== undefined && <Text grey>{text('choose.balance', { points: formatNumber(balance) })}</Text>
          )}
        </Section>
        <PageFooter
          action={{
            label: translate('kit.continue'),
            disabled: Boolean(problem),
            onPress: () => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_REVIEW, { voucherData, rate }),
          }}
        />
      </>
    )
  }

  return (
    <Page title={voucherData.chooseJourneyPageTitle}>
      <Loaded state={rates} empty={text('choose.none')}>
        {choice}
      </Loaded>
      {content && (
        <Section gap="none">
          <ListRow
            icon={<InfoIcon />}
            title={text('choose.about')}
            text={content.voucherIntro}
            onPress={() => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_ABOUT, { voucherData })}
          />
          <ListRow
            icon={<DocumentIcon />}
            title={text('tnc.tncLabel')}
            onPress={() => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_TNC, termsOf(content))}
          />
        </Section>
      )}
    </Page>
  )
}

export function VoucherReview({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REVIEW>) {
  const { voucherData, rate } = route.params
  const words = useContent(FETCH_REWARDS_VOUCHER_REVIEW, voucherData.id).response
  const { sendWithCode } = useOrderWithCode(voucherRedemption, {
    onSuccess: (data) => finishJourney(ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS, { voucherData, rate, data }),
    onError: (data) => {
      const failure = { data, notEnoughPointsErrorDesc: words?.notEnoughPointsErrorDesc }
      if (failureTextOf(data)) finishJourney(ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL, failure)
      else navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL, failure)
    },
    lost: lookInStatement(),
  })
  const redeem = () =>
    sendWithCode(
      { conversionType: voucherData.conversionType, voucherId: rate.voucherId, pointsToRedeem: rate.points },
      { header: { headerText: voucherData.chooseJourneyPageTitle } },
    )
  return (
    <WithContent query={FETCH_REWARDS_VOUCHER_REVIEW} of={voucherData}>
      {(content) => (
        <ReviewPage
          summary={{}}
          footer={<TermsNote onPress={() => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_TNC, termsOf(content))} />}
          action={{ onPress: redeem }}
        >
          <Conversion
            points={rate.points}
            label={translate('productRewards.entry.fromPointsLabel')}
            to={{
              left: <Logo uri={voucherData.image} />,
              title: worthOf(rate),
              desc: voucherData.chooseJourneyPageTitle,
            }}
          />
          {!!content.reviewInfoText && <InfoMessageRow infoMessage={content.reviewInfoText} />}
        </ReviewPage>
      )}
    </WithContent>
  )
}

export function VoucherRedeemSuccess({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REDEEM_SUCCESS>) {
  const { voucherData, rate, data } = route.params
  const content = useContent(FETCH_REWARDS_VOUCHER_SUCCESS_CONTENT, voucherData.id).response
  const { items: notes } = useChildren(
    FETCH_REWARDS_VOUCHERS_SUCCESS_IMP_KEYS_LIST,
    getCMSidByFeature(content?.children, RewardFeatureTypes.successImpKeys),
  )
  const words =
    data.transactionComplete === false
      ? { title: text('success.pendingTitle'), text: text('success.pendingDesc') }
      : { title: text('success.title'), text: content?.successDescription }
  return (
    <Redeemed data={data} button={translate('kit.done')} {...words}>
      <RewardsGiftCard
        voucher={voucherData}
        title={voucherData.title}
        figure={worthOf(rate)}
        orvanaCostText={data.expiryDate && text('success.validUntil', { date: getFormattedDate(data.expiryDate) })}
      />
      {!!data.voucherCode && <Reference reference={data.voucherCode} label={text('success.code')} />}
      {notes.length > 0 && (
        <Section title={content?.successImpKeysTitle} gap="sm">
          {notes.map(({ id, title }) => (
            <Text key={id} grey>{`• ${title}`}</Text>
          ))}
        </Section>
      )}
    </Redeemed>
  )
}

const failureTexts: Record<string, string | undefined> = {
  MW_TIMEOUT: 'mwTimeout',
  NOT_ENOUGH_POINTS: 'notEnoughPoints',
  VOUCHER_FINISHED: 'voucherFinished',
  SYSTEM_ERROR_DEBITED: 'systemErrorDebited',
}
/** The failures with words of their own end the journey. */
const failureTextOf = ({ errorCode }: Pick<ApiFailure, 'errorCode'>) => failureTexts[errorCode ?? '']

export function VoucherRedeemFail({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_REDEEM_FAIL>) {
  const { data, notEnoughPointsErrorDesc } = route.params
  const { errorCode, message } = data
  const known = failureTextOf(data)
  const words = `failure.${known ?? 'generalError'}`
  return (
    <NotRedeemed
      canRetry={!known}
      title={text(`${words}Title`)}
      text={errorCode === 'NOT_ENOUGH_POINTS' ? notEnoughPointsErrorDesc : text(`${words}Desc`)}
      button={text('failure.backToRewardsLabel')}
    >
      {errorCode === 'SYSTEM_ERROR_DEBITED' && !!message && (
        <Reference reference={message} label={text('failure.transactionRefNumber')} />
      )}
    </NotRedeemed>
  )
}
