import { useTranslation } from 'react-i18next'
import { MarkupText, Page } from '@/core/components'
import { ROUTE_KYS_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Cover } from '../components/Cover'

export default function KnowYourSavingsDetailsScreen({ route }: ScreenProps<typeof ROUTE_KYS_DETAILS>) {
  const { t } = useTranslation()
  const { title, imageUrl, detailedDesc } = route.params.article
  return (
    <Page
      title={t('codes.oza.pim.child.kys.landing.title')}
      picture={<Cover uri={imageUrl} />}
      heading={title}
      isTextOnly
    >
      <MarkupText html={detailedDesc} variant="paragraph3" />
    </Page>
  )
}
