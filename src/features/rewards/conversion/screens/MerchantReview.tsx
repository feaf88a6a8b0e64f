/*
 * Shows a merchant conversion for confirmation and sends the order with a one-time code. The
 * amount from the route is valued again through useWorth, and the resulting figure is the one
 * displayed, ordered and passed to the success screen. CMS content is read twice: through
 * useContent for the hooks and callbacks at the top level, and through WithContent for the page
 * body. Success finishes the journey, while a failure either opens over the review or finishes the
 * journey too, as keepsReview decides.
 */
import { StyleSheet } from 'react-native'
import { CHIP_SIZE, LottieUrlView, Text, useUserSegment } from '@/core/components'
import { textsIn, translate } from '@/core/i18n/texts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_REWARDS_MERCHANT_FAIL,
  ROUTE_REWARDS_MERCHANT_REVIEW,
  ROUTE_REWARDS_MERCHANT_SUCCESS,
  ROUTE_REWARDS_MERCHANT_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { FETCH_REWARDS_MERCHANT_REVIEW, RewardFeatureTypes, useContent, WithContent } from '../../shared/content'
import { lookInStatement } from '../../shared/results'
import { TermsNote } from '../../shared/terms'
import { Conversion } from '../../shared/tiles'
import { useWorth } from '../../shared/useWorth'
import { merchantRedemption, rewardsExchangeRate } from '../../state'
import { ConversionLoader, keepsReview, MemberTile } from '../components/conversionSteps'
import { showNumber } from '../components/memberSteps'
import { MerchantNoticeBanner } from '../components/MerchantNoticeBanner'
import { PartnerIcon } from '../components/PartnerIcon'
import { isGift } from '../conversions'
import { creditOf, knownTermsOf, programmeOf } from '../merchant'

const text = textsIn('productRewards.merchantRedeem')

/**
 * Fills the waiting screen shown while the order is being sent. An empty animation name leaves the
 * texts without a picture.
 */
function MerchantLoader({ title, desc, animation }: { title: string; desc: string; animation: string }) {
  const { userSegments } = useUserSegment()
  // The animation differs by user segment: for segment `a` and animation `b` the path is
  // rewards/common/animation/a/b.json.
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

export default function MerchantReview({ navigation, route }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_REVIEW>) {
  // rate is split off because it is an input to useWorth alone and must not travel on with the
  // order or to the success screen.
  const { rate, ...entered } = route.params
  const { merchantData, redeemAmount } = entered
  const terms = { conversionType: merchantData.conversionType, known: knownTermsOf(merchantData) }
  const worth = useWorth(rewardsExchangeRate, terms, redeemAmount, rate)
  // The converted amount replaces the one that came with the route, so the tile and the order use
  // the same figure. Keep the spread first, or the older value would win.
  const conversion = { ...entered, convertedMerchantPoints: worth.converted }
  // The order callbacks and the page title need these words outside the WithContent callback,
  // since hooks must run at the top level. The response may still be undefined here, hence the
  // fallbacks below.
  const words = useContent(FETCH_REWARDS_MERCHANT_REVIEW, merchantData.id).response
  const pageTitle = (isGift(conversion) ? words?.giftTransferJourneyTitle : words?.ownTransferJourneyTitle) ?? ''
  const { sendWithCode } = useOrderWithCode(merchantRedemption, {
    // The success screen gets the conversion handed back by the callback, not this render's
    // `conversion`, which is rebuilt on every render.
    onSuccess: (data, converted) => finishJourney(ROUTE_REWARDS_MERCHANT_SUCCESS, { ...converted, data }),
    onError: (data) => {
      const failure = { data, merchantData, pageTitle, notEnoughPointsErrorDesc: words?.notEnoughPointsErrorDesc ?? '' }
      // navigate keeps the review in the stack under the failure screen, so the user can go back
      // to it. Other failures leave through finishJourney.
      if (keepsReview(data)) navigation.navigate(ROUTE_REWARDS_MERCHANT_FAIL, failure)
      else finishJourney(ROUTE_REWARDS_MERCHANT_FAIL, failure)
    },
    lost: lookInStatement(),
  })
  return (
    <WithContent query={FETCH_REWARDS_MERCHANT_REVIEW} of={merchantData}>
      {(content) => {
        const loadingComponent = (
          <MerchantLoader
            title={content.waitingLoaderTitle}
            desc={content.waitingLoaderDescription}
            animation={content.waitingLoaderAnimation}
          />
        )
        const conditions = {
          merchantTermsCMSKey: content.merchantTermsCMSKey,
          childrenCmsId: getCMSidByFeature(content.children, RewardFeatureTypes.terms),
        }
        const number = showNumber(programmeOf(merchantData, content).field, conversion.merchantNumber)
        // The double negation turns a missing or empty icon name into false, which React renders
        // as nothing.
        const icon = !!content.reviewMerchantIcon && (
          <PartnerIcon name={content.reviewMerchantIcon} size={CHIP_SIZE.S} />
        )
        // The promo flag is compared with the string '1', so any other value hides the text, as
        // does an empty promoReviewInfoText.
        return (
          <ReviewPage
            summary={{}}
            progress={1}
            problem={worth.problem}
            price={worth.price}
            footer={<TermsNote onPress={() => navigation.navigate(ROUTE_REWARDS_MERCHANT_TNC, conditions)} />}
            action={{
              // The page title heads the code step as well, so it reads as part of the same own or
              // gift journey.
              onPress: () => sendWithCode(conversion, { header: { headerText: pageTitle }, loadingComponent }),
            }}
          >
            <Conversion
              points={conversion.redeemAmount}
              label={translate('productRewards.entry.fromPointsLabel')}
              to={{ left: icon, ...creditOf(conversion) }}
            />
            <MemberTile receiver={conversion.beneDetails} line={`${content.reviewOwnTransferingTo}\u00a0| ${number}`} />
            <MerchantNoticeBanner {...content} />
            {content.isPromoApplicable === '1' && !!content.promoReviewInfoText && (
              <Text grey variant="paragraph5">
                {content.promoReviewInfoText}
              </Text>
            )}
          </ReviewPage>
        )
      }}
    </WithContent>
  )
}

const styles = StyleSheet.create({ animation: { width: 200, height: 200 } })
