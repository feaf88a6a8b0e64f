import { useTranslation } from 'react-i18next'
import { EmptyState, Page } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'

/** Replaces the page of a product that the customer no longer has. */
export function EndedProduct({ title }: { title: string }) {
  const { t } = useTranslation()
  return (
    <Page title={title}>
      <EmptyState
        title={t('products.ended.title')}
        text={t('products.ended.text')}
        action={{ label: t('common.backToHome'), onPress: backToDashboard }}
      />
    </Page>
  )
}
