import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { ICON_SIZE, LineSeparator, Page, SkeletonRows, Text } from '@/core/components'
import { ROUTE_ABOUT_MERCHANT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import {
  FETCH_REWARDS_ABOUT_MERCHANT,
  FETCH_REWARDS_BENEFITS,
  RewardFeatureTypes,
  useChildren,
  WithContent,
} from '../../shared/content'
import { Cover, Framed, TileLine } from '../../shared/tiles'
import { PartnerIcon } from '../components/PartnerIcon'

export default function AboutMerchant({ route }: ScreenProps<typeof ROUTE_ABOUT_MERCHANT>) {
  const { t } = useTranslation()
  return (
    <WithContent query={FETCH_REWARDS_ABOUT_MERCHANT} of={route.params.merchantData}>
      {(about) => {
        const benefits = getCMSidByFeature(about.children, RewardFeatureTypes.benefits)
        return (
          <Page title={about.aboutPageTitle}>
            <Cover uri={about.aboutPageHeaderImage} />
            <TileLine title={about.aboutPageHeaderTitle} desc={about.aboutPageHeaderDesc} />
            {!!benefits && (
              <Framed>
                <Text variant="subtitle2Bold" role="heading">
                  {about.aboutPageBenefitsTitle}
                </Text>
                <MerchantBenefitsList id={benefits} />
              </Framed>
            )}
            <Framed>
              <Text variant="subtitle2Bold" role="heading">
                {about.aboutPageHowConvertTitle}
              </Text>
              <Text grey heighted>
                {about.aboutPageHowConvertDesc}
              </Text>
              <Text variant="subtitle2">{`${about.exchangeRate} ${t('productRewards.merchantRedeem.about.orvanaPointsLabel')} =\u00a01\u00a0${about.merchantCurrency}`}</Text>
            </Framed>
          </Page>
        )
      }}
    </WithContent>
  )
}

function MerchantBenefitsList({ id }: { id: string }) {
  const { items, loading } = useChildren(FETCH_REWARDS_BENEFITS, id)
  if (loading) return <SkeletonRows />
  return items.map((benefit, at) => (
    <Fragment key={benefit.id}>
      {at > 0 && <LineSeparator />}
      <TileLine
        left={<PartnerIcon name={benefit.icon} size={ICON_SIZE.M} />}
        title={benefit.title}
        desc={benefit.description}
      />
    </Fragment>
  ))
}
