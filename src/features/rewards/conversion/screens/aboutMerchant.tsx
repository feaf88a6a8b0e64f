/*
 * Describes a merchant's conversion programme and provides the terms screens that go with it.
 * AboutMerchant loads the page content first, finds the id of the benefits record among its
 * children and hands that id to MerchantBenefitsList, which loads the benefits themselves. The
 * terms screens pass a child's CMS key through navigation in the same manner, from the main
 * document to the one opened. The texts module is imported for its side effect alone.
 */
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { SvgUri } from 'react-native-svg'
import { ICON_SIZE, LineSeparator, Page, SkeletonRows, Text } from '@/core/components'
import { translate } from '@/core/i18n/texts'
import {
  ROUTE_ABOUT_MERCHANT,
  ROUTE_REWARDS_MERCHANT_CHILD_TNC,
  ROUTE_REWARDS_MERCHANT_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { PartnerTerms, TermsPage } from '../../components/terms'
import { Cover, Framed, TileLine } from '../../components/tiles'
import {
  FETCH_REWARDS_ABOUT_MERCHANT,
  FETCH_REWARDS_BENEFITS,
  RewardFeatureTypes,
  WithContent,
  useChildren,
} from '../../content'
import '../../texts'

/**
 * Builds the picture address from the bare icon name, so `star` loads
 * rewards/common/icons/star.svg. It is hidden from screen readers because the text beside it
 * carries the meaning.
 */
export const PartnerIcon = ({ name, size }: { name: string; size: number }) => (
  <SvgUri aria-hidden uri={pictureUrl(`rewards/common/icons/${name}.svg`)} width={size} height={size} />
)

export function AboutMerchant({ route }: ScreenProps<typeof ROUTE_ABOUT_MERCHANT>) {
  const { t } = useTranslation()
  return (
    <WithContent query={FETCH_REWARDS_ABOUT_MERCHANT} of={route.params.merchantData}>
      {(about) => {
        // Without a benefits record the whole framed block is left out, heading included. The rate
        // line further down reads as points for one unit: an exchangeRate of 3 gives "3 … = 1 …"
        // with the two currency names.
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
              <Text variant="subtitle2">{`${about.exchangeRate} ${t('productRewards.merchantRedeem.about.orvanaPointsLabel')}  =  1 ${about.merchantCurrency}`}</Text>
            </Framed>
          </Page>
        )
      }}
    </WithContent>
  )
}

/**
 * A component of its own because useChildren is a hook and the id is known only inside the content
 * callback, where it may also be missing.
 */
function MerchantBenefitsList({ id }: { id: string }) {
  const { items, loading } = useChildren(FETCH_REWARDS_BENEFITS, id)
  if (loading) return <SkeletonRows />
  // The separator goes before each item except the first, so three benefits get two lines and a
  // single one gets none. An empty list renders nothing.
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

/**
 * childrenCmsId comes from the review screen, which looks it up among its content's children.
 */
export const MerchantTNC = ({ navigation, route: { params } }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_TNC>) => (
  <PartnerTerms
    title={translate('productRewards.merchantRedeem.tnc.tncLabel')}
    tncType={params.merchantTermsCMSKey}
    childrenCmsId={params.childrenCmsId}
    onOpen={(merchantChildCMSKey) => navigation.navigate(ROUTE_REWARDS_MERCHANT_CHILD_TNC, { merchantChildCMSKey })}
  />
)

/**
 * Reached from MerchantTNC with the key of the child that was opened.
 */
export const MerchantChildTNC = ({ route }: ScreenProps<typeof ROUTE_REWARDS_MERCHANT_CHILD_TNC>) => (
  <TermsPage
    title={translate('productRewards.merchantRedeem.tnc.tncLabel')}
    tncType={route.params.merchantChildCMSKey}
  />
)
