import { useTranslation } from 'react-i18next'
import { Button, Loaded, Page, Section, useUserSegment } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import {
  NAVIGATOR_CONVERT_SKYWARDS_STACK,
  NAVIGATOR_GIFT_SKYWARDS_STACK,
  NAVIGATOR_ORVANA_POS_STACK,
  NAVIGATOR_ORVANA_TO_CARD_PAY_STACK,
  ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE,
  ROUTE_NOT_ENOUGH_REWARDS_PAGE,
  ROUTE_REWARDS_FEATURE_LIST_PAGE,
  ROUTE_REWARDS_LANDING_PAGE,
  ROUTE_REWARDS_ORVANA_STATEMENT,
  ROUTE_VELMORA_OFFERS,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import type { PointsSummary } from '@/features/products/holdings/types'
import { usePartners } from '../../shared/content'
import {
  getAeroplaneIllustration,
  getCashbackIllustration,
  getCashbackRewardsIllustration,
  getGiftMilesIllustration,
  getPhysicalStoreIllustration,
  getShoppingOnlineIllustration,
} from '../../shared/illustrations'
import { fillMarks, leastOf } from '../../shared/points'
import { RewardsFeatureTile, tilePicture } from '../../shared/tiles'
import type { Partner } from '../../shared/types'
import { CASH_CONVERSION, fetchOrvanaToCashRate, rewardsExchangeRate, SKYWARDS_CONVERSION } from '../../state'
import { OrvanaHeader, usePoints } from '../components/OrvanaHeader'
import { isVoucher, PartnerRow } from '../components/PartnerRow'

const ROWS_OF_A_SECTION = 3

export default function RewardsPage({ route }: ScreenProps<typeof ROUTE_REWARDS_LANDING_PAGE>) {
  const { t } = useTranslation()
  const points = usePoints(route.params?.productInfo?.summary)
  return (
    <Page title={t('productRewards.rewardPage.title')}>
      <Loaded state={points}>
        {(summary) => (
          <>
            <OrvanaHeader {...summary} />
            <Features orvanPoints={summary.orvanPoints} />
            <Partners {...summary} />
            <MoreFeatures />
          </>
        )}
      </Loaded>
    </Page>
  )
}

type FeatureProps = {
  texts: `productRewards.rewardPage.features.${'giftMiles' | 'miles' | 'offers' | 'payCard' | 'statement' | 'stores'}`
  illustration: typeof getAeroplaneIllustration
  onSelect: () => void
}

function Feature({ texts, illustration, onSelect }: FeatureProps) {
  const { t } = useTranslation()
  const { userSegments } = useUserSegment()
  return (
    <RewardsFeatureTile
      image={tilePicture(illustration(userSegments))}
      title={t(`${texts}.title`)}
      desc={t(`${texts}.desc`)}
      onSelect={onSelect}
    />
  )
}

/** If the balance or a minimum is unknown, the journey opens and checks it itself. */
function Features({ orvanPoints }: PointsSummary) {
  const { t } = useTranslation()
  const { navigate } = useNavigation()
  const miles = useRead(rewardsExchangeRate, { conversionType: SKYWARDS_CONVERSION }).response
  const cash = useRead(fetchOrvanaToCashRate, { conversionType: CASH_CONVERSION }).response
  const forMiles = miles ? leastOf(miles) : 0
  const forCash = cash ? leastOf(cash) : 0

  const openMiles = (first: typeof NAVIGATOR_CONVERT_SKYWARDS_STACK | typeof NAVIGATOR_GIFT_SKYWARDS_STACK) =>
    orvanPoints === undefined || orvanPoints >= forMiles
      ? navigate(first)
      : navigate(ROUTE_NOT_ENOUGH_REWARDS_PAGE, {
          title: t('productRewards.skywards.journeyTitle'),
          orvanPoints,
          minimumRequired: forMiles,
          minimumNotAvailableError: t('productRewards.skywards.minimumNotAvailableError'),
        })
  const payCard = () =>
    orvanPoints === undefined || orvanPoints >= forCash
      ? navigate(NAVIGATOR_ORVANA_TO_CARD_PAY_STACK)
      : navigate(ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE, { orvanPoints, minimumRequired: forCash })

  return (
    <Section title={t('productRewards.rewardPage.sections.spend')} gap="sm">
      <Feature
        texts="productRewards.rewardPage.features.payCard"
        illustration={getCashbackIllustration}
        onSelect={payCard}
      />
      <Feature
        texts="productRewards.rewardPage.features.miles"
        illustration={getAeroplaneIllustration}
        onSelect={() => openMiles(NAVIGATOR_CONVERT_SKYWARDS_STACK)}
      />
      <Feature
        texts="productRewards.rewardPage.features.giftMiles"
        illustration={getGiftMilesIllustration}
        onSelect={() => openMiles(NAVIGATOR_GIFT_SKYWARDS_STACK)}
      />
    </Section>
  )
}

function Partners(summary: PointsSummary) {
  const { t } = useTranslation()
  const { navigate } = useNavigation()
  const partners = usePartners()

  const section = (name: KeyIn<'productRewards.rewardPage.sections'>, rows: Partner[]) =>
    rows.length > 0 && (
      <Section title={t(`productRewards.rewardPage.sections.${name}`)} gap="sm">
        {rows.slice(0, ROWS_OF_A_SECTION).map((partner) => (
          <PartnerRow
            key={partner.id}
            partner={partner}
            orvanPoints={summary.orvanPoints}
            describe={(calculatedValue) => fillMarks(partner.description, { calculatedValue })}
          />
        ))}
        {rows.length > ROWS_OF_A_SECTION && (
          <Button link onPress={() => navigate(ROUTE_REWARDS_FEATURE_LIST_PAGE, summary)}>
            {t('productRewards.rewardPage.seeMoreLabel')}
          </Button>
        )}
      </Section>
    )

  return (
    <Loaded state={partners} isEmpty={() => false}>
      {(all) => (
        <>
          {section('vouchers', all.filter(isVoucher))}
          {section(
            'merchants',
            all.filter((partner) => !isVoucher(partner)),
          )}
        </>
      )}
    </Loaded>
  )
}

function MoreFeatures() {
  const { t } = useTranslation()
  const { navigate } = useNavigation()
  return (
    <Section title={t('productRewards.rewardPage.sections.more')} gap="sm">
      <Feature
        texts="productRewards.rewardPage.features.statement"
        illustration={getCashbackRewardsIllustration}
        onSelect={() => navigate(ROUTE_REWARDS_ORVANA_STATEMENT)}
      />
      <Feature
        texts="productRewards.rewardPage.features.stores"
        illustration={getPhysicalStoreIllustration}
        onSelect={() => navigate(NAVIGATOR_ORVANA_POS_STACK)}
      />
      <Feature
        texts="productRewards.rewardPage.features.offers"
        illustration={getShoppingOnlineIllustration}
        onSelect={() => navigate(ROUTE_VELMORA_OFFERS)}
      />
    </Section>
  )
}
