import { Fragment } from 'react'
import { ListRow, Page } from '@/core/components'
import { HelpIcon } from '@/core/components/icons/drawings'
import { Markdown } from '@/core/components/markdown/Markdown'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openLink } from '../documents'

export default function BenefitDetails({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_BENEFIT_DETAILS>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.benefitDetail')
  return (
    <Page title={text('pageTitle')} heading={route.params.title} isTextOnly>
      {route.params.clause.map(({ type, link = '', markdownValue = '' }, at) => (
        <Fragment key={at}>
          {type === 'Markdown' && <Markdown>{markdownValue}</Markdown>}
          {type === 'Link' && (
            <ListRow
              icon={<HelpIcon />}
              title={text('faqTitle')}
              text={text('faqDesc')}
              onPress={() => openLink(text('pageTitle'), link)}
            />
          )}
        </Fragment>
      ))}
    </Page>
  )
}
