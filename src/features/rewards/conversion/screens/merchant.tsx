/*
 * Takes a merchant conversion from the choice of journey to its result. The user picks own or
 * gift, enters a member number or receiver, sets the amount, reviews it and sends the order,
 * ending on a success or failure screen. State travels in the route params: each step adds its
 * fields to those it received, and isGift reads them to choose wording and behaviour. Each screen
 * loads its own CMS content for the merchant, while programmeOf turns merchant and content into
 * the settings shared by the entry and amount steps.
 */
import { StyleSheet } from 'react-native'
import {
  CHIP_SIZE,
  Icon,
  InfoMessageRow,
  ListRow,
  LottieUrlView,
  Page,
  Section,
  Text,
  useUserSegment,
} from '@/core/components'
import { GiftIcon, InfoIcon, UserIcon } from '@/core/components/icons/drawings'
import { textsIn, translate } from '@/core/i18n/texts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_ORVANA_CONVERT_GIFT_STACK,
  NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK,
  ROUTE_ABOUT_MERCHANT,
  ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT,
  ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY,
  ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT,
  ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL,
  ROUTE_REWARDS_MERCHANT_FAIL,
  ROUTE_REWARDS_MERCHANT_REVIEW,
  ROUTE_REWARDS_MERCHANT_SUCCESS,
  ROUTE_REWARDS_MERCHANT_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import { formatNumber } from '@/core/utils/amounts'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { Redeemed, lookInStatement } from '../../components/results'
import { TermsNote } from '../../components/terms'
import { Conversion, ConversionTile, Cover, Logo, RewardsFeatureTile } from '../../components/tiles'
import {
  FETCH_REWARDS_CHOOSE_JOURNEY,
  FETCH_REWARDS_CONVERT_DETAIL,
  FETCH_REWARDS_GIFTEE_DATA,
  FETCH_REWARDS_LINK_ACCOUNT,
  FETCH_REWARDS_MERCHANT_REDEEM_SUCCESS,
  FETCH_REWARDS_MERCHANT_REVIEW,
  RewardFeatureTypes,
  WithContent,
  useContent,
} from '../../content'
import { fillMarks } from '../../points'
import { merchantReads, merchantRedemption } from '../../state'
import '../../texts'
import type { Partner } from '../../types'
import { AmountStep, ConversionFail, ConversionLoader, MemberTile, keepsReview } from '../components/conversionSteps'
import { OwnMemberStep, type Programme, ReceiverStep, showNumber } from '../components/memberSteps'
import { MerchantNoticeBanner } from '../components/MerchantNoticeBanner'
import { type MerchantConversion, RewardsJourneys, isGift } from '../conversions'
import { PartnerIcon } from './aboutMerchant'

const text = textsIn('productRewards.merchantRedeem')

/**
 * Asks for just two content fields, so the content of the link, giftee, detail and review screens
 * all fit. Number(...) || undefined drops terms that can't be used: '2.5' becomes 2.5, while '',
 * '0' and 'abc' all become undefined. Autocorrect is off because it could alter a member number as
 * it is typed.
 */
const programmeOf = (
  merchant: Partner,
  content: { linkInputPlaceholder: string; linkInputPrefix: string },
): Programme => ({
  title: merchant.chooseJourneyPageTitle,
  name: merchant.title,
  conversionType: merchant.conversionType,
  reads: merchantReads,
  field: { label: content.linkInputPlaceholder, prefix: content.linkInputPrefix, maxLength: 50, autoCorrect: false },
  terms: {
    exchangeRate: Number(merchant.exchangeRate) || undefined,
    minimumValue: Number(merchant.minimumRequired) || undefined,
  },
})

export function ChooseRedeemJourney({
  navigation,
  route: { params },
}: ScreenProps<typeof ROUTE_REWARDS_CHOOSE_REDEEM_JOURNEY>) {
  // title is renamed because the texts below expect the merchant under `name`.
  const { title: name, chooseJourneyPageTitle } = params.merchantData
  // Both journeys and the about page receive the params unchanged, so merchantData reaches
  // whichever is opened.
  return (
    <WithContent query={FETCH_REWARDS_CHOOSE_JOURNEY} of={params.merchantData}>
      {(content) => (
        <Page title={chooseJourneyPageTitle}>
          <Cover uri={content.aboutPageHeaderImage} />
          <MerchantNoticeBanner {...content} />
          <Section title={text('choose.heading')} gap="sm">
            <RewardsFeatureTile
              image={
                <Icon chip>
                  <UserIcon />
                </Icon>
              }
              title={content.ownTransferJourneyTitle}
              desc={text('choose.own', { name })}
              onSelect={() => navigation.navigate(NAVIGATOR_ORVANA_CONVERT_TO_OWN_STACK, params)}
            />
            <RewardsFeatureTile
              image={
                <Icon chip>
                  <GiftIcon />
                </Icon>
              }
              title={content.giftTransferJourneyTitle}
              desc={text('choose.gift', { name })}
              onSelect={() => navigation.navigate(NAVIGATOR_ORVANA_CONVERT_GIFT_STACK, params)}
            />
          </Section>
          <ListRow
            icon={<InfoIcon />}
            title={text('choose.about', { name })}
            onPress={() => navigation.navigate(ROUTE_ABOUT_MERCHANT, params)}
          />
        </Page>
      )}
    </WithContent>
  )
}

/**
 * First step of the own journey. The params it sends on have no journeyType, unlike those of the
 * gift step.
 */
export function LinkMerchantAccount({ navigation, route }: ScreenProps<typeof ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT>) {
  // existingMerchantNumber is set when the user comes from the detail screen to change the number,
  // and then prefills the field.
  const { merchantData, existingMerchantNumber } = route.params
  return (
    <WithContent query={FETCH_REWARDS_LINK_ACCOUNT} of={merchantData}>
      {(content) => (
        <OwnMemberStep
          programme={programmeOf(merchantData, content)}
          initial={existingMerchantNumber}
          rejected={content.linkInvalidMember}
          onValid={(merchantNumber) =>
            navigation.navigate(ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL, { merchantData, merchantNumber })
          }
        />
      )}
    </WithContent>
  )
}

/**
 * First step of the gift journey. It joins the own journey at the detail screen, adding the
 * receiver and the journey type.
 */
export function AddMerchantGifteeAccount({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_REWARDS_ADD_MERCHANT_GIFTEE_ACCOUNT>) {
  const { merchantData } = route.params
  // journeyType is what marks these params as a gift. It has to survive each later step, which is
  // why those steps spread the params they received.
  const gift = { merchantData, journeyType: RewardsJourneys.ORVANA_GIFT_REDEEM }
  return (
    <WithContent query={FETCH_REWARDS_GIFTEE_DATA} of={merchantData}>
      {(content) => (
        <ReceiverStep
          programme={programmeOf(merchantData, content)}
          rejected={content.gifteeInvalidMember}
          pickRecentLabel={text('addGiftee.pickRecentLabel')}
          onValid={(beneDetails, merchantNumber) =>
            navigation.navigate(ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL, { ...gift, beneDetails, merchantNumber })
          }
        />
      )}
    </WithContent>
  )
}

/**
 * Serves own and gift conversions alike. Its colours, logo and rounding message come from CMS
 * content, whereas the currency label comes from the merchant record.
 */
export function MerchantConversionDetail({
  navigation,
  route: { params: member },
}: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_CONVERSION_DETAIL>) {
  const { merchantData, merchantNumber } = member
  // Describes the user's own number and how to change it. For a gift AmountStep gets undefined
  // instead, so this is not offered.
  const own = {
    words: 'productRewards.merchantRedeem.conversionDetail',
    number: merchantNumber,
    // merchantData goes along with the number because the link screen needs it to load its
    // content.
    onChange: () =>
      navigation.navigate(ROUTE_REWARDS_LINK_MERCHANT_ACCOUNT, {
        merchantData,
        existingMerchantNumber: merchantNumber,
      }),
  }
  // onContinue spreads `member` before adding the two amounts, so the receiver and journey type of
  // a gift reach the review.
  return (
    <WithContent query={FETCH_REWARDS_CONVERT_DETAIL} of={merchantData}>
      {(content) => (
        <AmountStep
          programme={programmeOf(merchantData, content)}
          own={isGift(member) ? undefined : own}
          words={{
            inputLabel: translate('productRewards.entry.inputLabel'),
            roundOffMessage: content.conversionRoundOffMessage,
            boxLabel: merchantData.conversionMerchantCurrency,
          }}
          look={{
            ground: content.conversionMerchantBgColor,
            border: content.conversionMerchantBoxBorderColor,
            label: content.conversionMerchantCurrencyTextColor,
            value: content.conversionMerchantValueColor,
            mark: <Logo uri={content.conversionMerchantLogo} />,
          }}
          onContinue={(redeemAmount, convertedMerchantPoints) =>
            navigation.navigate(ROUTE_REWARDS_MERCHANT_REVIEW, { ...member, redeemAmount, convertedMerchantPoints })
          }
        >
          <MerchantNoticeBanner {...content} />
        </AmountStep>
      )}
    </WithContent>
  )
}

function MerchantLoader({ title, desc, animation }: { title: string; desc: string; animation: string }) {
  const { userSegments } = useUserSegment()
  // The file is looked up by segment and name: segment `a` with animation `b` gives
  // rewards/common/animation/a/b.json. An empty name shows the texts alone.
  return (
    <ConversionLoader title={title} desc={desc} footerNote={text('loader.footerNote')}>
      {!!animation && (
        <LottieUrlView
          url={pictureUrl(`rewards/common/animation/${userSegments}/${animation}.json`)}
          style={styles.animation}
        />
      )}
    </ConversionLoader>
  )
}

/**
 * Shows the conversion exactly as it came in the route params and sends that same object as the
 * order. The amounts are not computed again here, so the earlier step decides what is ordered.
 */
export function MerchantReview({
  navigation,
  route: { params: conversion },
}: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_REVIEW>) {
  const { merchantData } = conversion
  // Read outside WithContent because the title and the order callbacks need it at the top level,
  // where hooks must be called. It can be undefined while loading.
  const words = useContent(FETCH_REWARDS_MERCHANT_REVIEW, merchantData.id).response
  // The parentheses make the fallback apply to either branch, so the title is an empty string
  // while content is missing or has no such title.
  const pageTitle = (isGift(conversion) ? words?.giftTransferJourneyTitle : words?.ownTransferJourneyTitle) ?? ''
  const { sendWithCode } = useOrderWithCode(merchantRedemption, {
    // The conversion is carried on with the order's data added, which gives the success screen the
    // merchant, amount and gift fields it reads.
    onSuccess: (data) => finishJourney(ROUTE_REWARDS_MERCHANT_SUCCESS, { ...conversion, data }),
    onError: (data) => {
      // The failure screen loads no content of its own, so its title and message template are
      // collected here.
      const failure = { data, merchantData, pageTitle, notEnoughPointsErrorDesc: words?.notEnoughPointsErrorDesc ?? '' }
      // When keepsReview agrees, navigate leaves the review in the stack for the user to return
      // to. Otherwise finishJourney takes over.
      if (keepsReview(data)) navigation.navigate(ROUTE_REWARDS_MERCHANT_FAIL, failure)
      else finishJourney(ROUTE_REWARDS_MERCHANT_FAIL, failure)
    },
    lost: lookInStatement(),
  })
  return (
    <WithContent query={FETCH_REWARDS_MERCHANT_REVIEW} of={merchantData}>
      {(content) => {
        // Built inside the content callback because its texts and animation name come from there,
        // then handed to sendWithCode.
        const loadingComponent = (
          <MerchantLoader
            title={content.waitingLoaderTitle}
            desc={content.waitingLoaderDescription}
            animation={content.waitingLoaderAnimation}
          />
        )
        // These become the params of the terms screen: one key for the main document and one id
        // for the list of children.
        const terms = {
          merchantTermsCMSKey: content.merchantTermsCMSKey,
          childrenCmsId: getCMSidByFeature(content.children, RewardFeatureTypes.terms),
        }
        const number = showNumber(programmeOf(merchantData, content).field, conversion.merchantNumber)
        // A missing or empty icon name yields false, so the tile gets no picture instead of a
        // request for a nameless file.
        const icon = !!content.reviewMerchantIcon && (
          <PartnerIcon name={content.reviewMerchantIcon} size={CHIP_SIZE.S} />
        )
        // The promo text needs both the flag, compared with the string '1', and a text that is not
        // empty.
        return (
          <ReviewPage
            summary={{}}
            progress={1}
            footer={<TermsNote onPress={() => navigation.navigate(ROUTE_REWARDS_MERCHANT_TNC, terms)} />}
            action={{
              onPress: () => sendWithCode(conversion, { header: { headerText: pageTitle }, loadingComponent }),
            }}
          >
            <Conversion
              points={conversion.redeemAmount}
              label={translate('productRewards.entry.fromPointsLabel')}
              to={{ left: icon, ...creditOf(conversion) }}
            />
            <MemberTile receiver={conversion.beneDetails} line={`${content.reviewOwnTransferingTo} | ${number}`} />
            <MerchantNoticeBanner {...content} />
            {content.isPromoApplicable === '1' && !!content.promoReviewInfoText && (
              <Text grey variant="paragraph5">
                {content.promoReviewInfoText}
              </Text>
            )}
            <InfoMessageRow infoMessage={translate('productRewards.finalNote')} />
          </ReviewPage>
        )
      }}
    </WithContent>
  )
}

/**
 * Gives the review and success tiles the same formatted amount and currency. Being a const
 * declared below MerchantReview, it works because it is first used on render, after the module has
 * been evaluated.
 */
const creditOf = ({ convertedMerchantPoints, merchantData }: MerchantConversion) => ({
  title: formatNumber(convertedMerchantPoints),
  desc: merchantData.conversionMerchantCurrency,
})

/**
 * Reached through finishJourney with the reviewed conversion and the order's data in one params
 * object, which is why isGift and creditOf can both take params directly.
 */
export function MerchantRedeemSuccess({ route: { params } }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_SUCCESS>) {
  const { data, merchantData } = params
  const content = useContent(FETCH_REWARDS_MERCHANT_REDEEM_SUCCESS, merchantData.id).response
  // An explicit false means incomplete; a missing flag counts as complete. The incomplete text is
  // local and names the merchant, while the complete one comes from CMS content and is undefined
  // until that loads.
  const words =
    data.transactionComplete === false
      ? { title: text('success.incompleteTitle'), text: text('success.incompleteDesc', { name: merchantData.title }) }
      : { title: text(isGift(params) ? 'success.giftTitle' : 'success.title'), text: content?.successDescription }
  return (
    <Redeemed data={data} button={translate('kit.done')} {...words}>
      <ConversionTile left={<Logo uri={merchantData.image} />} {...creditOf(params)} />
    </Redeemed>
  )
}

/**
 * Relies on the params put together by the review's onError, including the page title of the own
 * or gift journey.
 */
export function MerchantFail({ route }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_FAIL>) {
  const { data, pageTitle, merchantData, notEnoughPointsErrorDesc } = route.params
  // The minimum comes from the merchant record and is formatted before it is put into the template
  // as minAmount.
  const belowMinimum = fillMarks(notEnoughPointsErrorDesc, { minAmount: formatNumber(merchantData.minimumRequired) })
  return <ConversionFail words="productRewards.merchantRedeem.fail" {...{ data, pageTitle, belowMinimum }} />
}

const styles = StyleSheet.create({ animation: { width: 200, height: 200 } })
