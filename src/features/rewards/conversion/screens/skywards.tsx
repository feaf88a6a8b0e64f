import { ICON_SIZE, Icon, InfoMessageRow, ListRow, Page, Section, useUserSegment } from '@/core/components'
import { DocumentIcon, GiftIcon, InfoIcon, PlaneIcon } from '@/core/components/icons/drawings'
import { textsIn, translate } from '@/core/i18n/texts'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_ABOUT_SKYWARDS_PAGE,
  ROUTE_ORVANA_SKYWARDS_ENTER_CARD,
  ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL,
  ROUTE_ORVANA_SKYWARDS_REVIEW,
  ROUTE_ORVANA_SKYWARDS_SUCCESS,
  ROUTE_ORVANA_TNC,
  ROUTE_POINTS_TNC,
  ROUTE_SKYWARDS_FAIL,
  ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE,
  ROUTE_SKYWARDS_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formatNumber } from '@/core/utils/amounts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { Redeemed, lookInStatement } from '../../components/results'
import { TermsNote, TermsPage } from '../../components/terms'
import { Conversion, ConversionTile } from '../../components/tiles'
import { getAeroplaneIllustration } from '../../illustrations'
import { fillMarks } from '../../points'
import { SKYWARDS_CONVERSION, skywardsReads, skywardsRedemption } from '../../state'
import '../../texts'
import { AmountStep, ConversionFail, ConversionLoader, MemberTile, keepsReview } from '../components/conversionSteps'
import { OwnMemberStep, type Programme, ReceiverStep, showNumber } from '../components/memberSteps'
import { PlaneAnimation } from '../components/PlaneAnimation'
import { RewardsJourneys, type SkywardsConversion, isGift } from '../conversions'

const AIRLINE_BLUE = '#1A4198'

const text = textsIn('productRewards.skywards')

const skywards = (label: KeyIn<'productRewards.skywards'> = 'enterCard.inputLabel'): Programme => ({
  title: text('journeyTitle'),
  name: text('name'),
  conversionType: SKYWARDS_CONVERSION,
  reads: skywardsReads,
  field: { label: text(label), prefix: 'EK', format: 'frequentFlyer' },
  pattern: /^\d{9}$/,
})

export const SkywardsEnterCard = ({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_ENTER_CARD>) => (
  <OwnMemberStep
    programme={skywards()}
    initial={route.params?.existingSkywardNumber}
    rejected={text('enterCard.inavlidSkywardNumberApi')}
    onValid={(skywardNumber) => navigation.navigate(ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL, { skywardNumber })}
  >
    <ListRow
      icon={<InfoIcon />}
      title={text('about.title')}
      onPress={() => navigation.navigate(ROUTE_ABOUT_SKYWARDS_PAGE)}
    />
  </OwnMemberStep>
)

export function SkywardsGiftReciever({ navigation, route }: ScreenProps<typeof ROUTE_SKYWARDS_GIFT_RECIEVER_PAGE>) {
  const { journeyType = RewardsJourneys.ORVANA_GIFT_SKYWARDS } = route.params ?? {}
  return (
    <ReceiverStep
      programme={skywards()}
      rejected={text('giftReciever.invalidReceiver')}
      pickRecentLabel={text('giftReciever.pickRecentLabel')}
      onValid={(beneDetails, skywardNumber) =>
        navigation.navigate(ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL, { journeyType, beneDetails, skywardNumber })
      }
    />
  )
}

export function SkywardConvertDetail({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL>) {
  const member = route.params
  const own = {
    words: 'productRewards.skywards.convertSkywards',
    number: member.skywardNumber,
    onChange: () =>
      navigation.navigate(ROUTE_ORVANA_SKYWARDS_ENTER_CARD, { existingSkywardNumber: member.skywardNumber }),
  }
  return (
    <AmountStep
      programme={skywards('convertSkywards.skywardsInputLabel')}
      own={isGift(member) ? undefined : own}
      words={{
        inputLabel: translate('productRewards.entry.inputLabel'),
        roundOffMessage: text('convertSkywards.roundOffMessage'),
        boxLabel: text('convertSkywards.skywardMilesBoxLabel'),
      }}
      look={{
        ground: AIRLINE_BLUE,
        label: '#FFFFFF',
        value: '#FFFFFF',
        mark: (
          <Icon size={ICON_SIZE.XL} colour="#FFFFFF">
            <PlaneIcon />
          </Icon>
        ),
      }}
      onContinue={(redeemAmount, convertedSkywardMiles) =>
        navigation.navigate(ROUTE_ORVANA_SKYWARDS_REVIEW, { ...member, redeemAmount, convertedSkywardMiles })
      }
    />
  )
}

const milesTile = ({ convertedSkywardMiles }: SkywardsConversion) => ({
  left: (
    <Icon chip bgcolour={AIRLINE_BLUE} colour="#FFFFFF">
      <PlaneIcon />
    </Icon>
  ),
  title: formatNumber(convertedSkywardMiles),
  desc: text('reviewSkywards.skywardMilesLabel'),
})

const SkywardsLoader = () => (
  <ConversionLoader title={text('loader.title')} desc={text('loader.desc')} footerNote={text('loader.footerNote')}>
    <PlaneAnimation colour={AIRLINE_BLUE} />
  </ConversionLoader>
)

export function SkywardsReview({
  navigation,
  route: { params: conversion },
}: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_REVIEW>) {
  const { title, field } = skywards()
  const { sendWithCode } = useOrderWithCode(skywardsRedemption, {
    onSuccess: (data) => finishJourney(ROUTE_ORVANA_SKYWARDS_SUCCESS, { ...conversion, data }),
    onError: (data) =>
      keepsReview(data)
        ? navigation.navigate(ROUTE_SKYWARDS_FAIL, { data })
        : finishJourney(ROUTE_SKYWARDS_FAIL, { data }),
    lost: lookInStatement(),
  })
  return (
    <ReviewPage
      summary={{}}
      progress={1}
      footer={<TermsNote onPress={() => navigation.navigate(ROUTE_SKYWARDS_TNC)} />}
      action={{
        onPress: () =>
          sendWithCode(conversion, { header: { headerText: title }, loadingComponent: <SkywardsLoader /> }),
      }}
    >
      <Conversion
        points={conversion.redeemAmount}
        label={translate('productRewards.entry.fromPointsLabel')}
        to={milesTile(conversion)}
      />
      <MemberTile
        receiver={conversion.beneDetails}
        line={`${text('giftReciever.toTileLabel')} | ${showNumber(field, conversion.skywardNumber)}`}
      />
      <InfoMessageRow infoMessage={translate('productRewards.finalNote')} />
    </ReviewPage>
  )
}

export function SkywardsConversionSuccess({ route: { params } }: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_SUCCESS>) {
  const say = (key: KeyIn<'productRewards.skywards.successPage'>) => text(`successPage.${key}`)
  const words =
    params.data.transactionComplete === false
      ? { title: say('incompleteTitle'), text: say('incompleteDesc') }
      : { title: say(isGift(params) ? 'giftTitle' : 'title'), text: `${say('desc1')} ${say('desc2')} ${say('desc3')}` }
  return (
    <Redeemed data={params.data} button={say('doneBtnLabel')} {...words}>
      <ConversionTile {...milesTile(params)} />
    </Redeemed>
  )
}

export function SkywardsFail({ route }: ScreenProps<typeof ROUTE_SKYWARDS_FAIL>) {
  const minimum = useAppSelector((state) => state.rewards.skywardsRedeem.rewardsExchangeRate.response?.minimumValue)
  return (
    <ConversionFail
      words="productRewards.skywards.errorPage"
      data={route.params.data}
      pageTitle={text('journeyTitle')}
      belowMinimum={fillMarks(text('errorPage.cl1004Desc'), { minAmount: formatNumber(minimum) })}
    />
  )
}

export function AboutSkywards({ navigation }: ScreenProps) {
  const { userSegments } = useUserSegment()
  return (
    <Page
      title={text('about.title')}
      picture={getAeroplaneIllustration(userSegments)}
      heading={text('about.heading')}
      intro={text('about.intro')}
    >
      <Section gap="none">
        <ListRow icon={<PlaneIcon />} title={text('about.flights')} text={text('about.flightsDesc')} />
        <ListRow icon={<GiftIcon />} title={text('about.gifts')} text={text('about.giftsDesc')} />
        <ListRow
          icon={<DocumentIcon />}
          title={text('skwardsTerms.tncLabel')}
          onPress={() => navigation.navigate(ROUTE_SKYWARDS_TNC)}
        />
      </Section>
    </Page>
  )
}

export function SkywardsTNC({ navigation }: ScreenProps) {
  type Key = KeyIn<'productRewards.skywards.skwardsTerms'>
  const say = (key: Key) => text(`skwardsTerms.${key}`)
  const clause = (number: number, subject: Key, link: Key) =>
    `${number}. ${say(subject)} <h>${say(link)}</h> ${say('applyLabel')}`
  return (
    <TermsPage
      title={say('tncLabel')}
      tncType="cards-skywards-terms"
      clauses={[
        { text: clause(8, 'orvanaPointsLabel', 'tncLabel'), onPress: () => navigation.navigate(ROUTE_ORVANA_TNC) },
        { text: clause(9, 'pointsLabel', 'pointsTncLabel'), onPress: () => navigation.navigate(ROUTE_POINTS_TNC) },
      ]}
    />
  )
}
