import { useTranslation } from 'react-i18next'
import { Page, Section, Text } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { ROUTE_ORVANA_TO_VOUCHER_ABOUT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCMSidByFeature } from '@/core/network/cms/cmsRecords'
import {
  FETCH_REWARDS_ABOUT_VOUCHER_CONTENT,
  FETCH_REWARDS_VOUCHERS_FAQ_LIST,
  RewardFeatureTypes,
  useChildren,
  WithContent,
} from '../../shared/content'
import { Cover, Framed, TileLine } from '../../shared/tiles'

const AboutVoucher = ({ route }: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_ABOUT>) => (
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

export default AboutVoucher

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
