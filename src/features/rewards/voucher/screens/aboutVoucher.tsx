import { useTranslation } from 'react-i18next'
import { Page, Section, Text } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { translate } from '@/core/i18n/texts'
import {
  ROUTE_ORVANA_TO_VOUCHER_ABOUT,
  ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import { PartnerTerms, TermsPage } from '../../components/terms'
import { Cover, Framed, TileLine } from '../../components/tiles'
import {
  FETCH_REWARDS_ABOUT_VOUCHER_CONTENT,
  FETCH_REWARDS_VOUCHERS_FAQ_LIST,
  RewardFeatureTypes,
  WithContent,
  useChildren,
} from '../../content'
import '../../texts'

export const AboutVoucher = ({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_ABOUT>) => (
  <WithContent query={FETCH_REWARDS_ABOUT_VOUCHER_CONTENT} of={route.params.voucherData}>
    {(about) => (
      <Page title={about.redeemPageTitle} isTextOnly>
        <Cover uri={about.redeemPageImage} />
        <Framed>
          <Text variant="subtitle2Bold" role="heading">
            {about.howToBoxTitle}
          </Text>
          <Markdown>{about.howToBoxContent}</Markdown>
        </Framed>
        <Questions title={about.redeemPageFaqTitle} id={getCMSidByFeature(about.children, RewardFeatureTypes.faq)} />
      </Page>
    )}
  </WithContent>
)

function Questions({ title, id }: { title: string; id: string }) {
  const { t } = useTranslation()
  const { items } = useChildren(FETCH_REWARDS_VOUCHERS_FAQ_LIST, id)
  if (!items.length) return null
  return (
    <Section title={title}>
      {items.map(({ id: key, question, answer }) => (
        <TileLine
          key={key}
          title={t('productRewards.voucherRedeem.question', { question })}
          desc={t('productRewards.voucherRedeem.answer', { answer })}
        />
      ))}
    </Section>
  )
}

export const VoucherTNC = ({ navigation, route: { params } }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_TNC>) => (
  <PartnerTerms
    title={translate('productRewards.voucherRedeem.tnc.tncLabel')}
    tncType={params.voucherTermsCmsKey}
    childrenCmsId={params.childrenCmsId}
    onOpen={(voucherChildCMSKey) => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC, { voucherChildCMSKey })}
  />
)

export const VoucherChildTNC = ({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_CHILD_TNC>) => (
  <TermsPage title={translate('productRewards.voucherRedeem.tnc.tncLabel')} tncType={route.params.voucherChildCMSKey} />
)
