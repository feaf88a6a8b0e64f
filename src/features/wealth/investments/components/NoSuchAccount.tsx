import { useTranslation } from 'react-i18next'
import { Loaded, Page } from '@/core/components'

type Props = { title: string; loading?: boolean; error?: unknown; retry: () => void }

/** Replaces a dashboard whose account is unknown or still loading. */
export function NoSuchAccount({ title, ...state }: Props) {
  const { t } = useTranslation()
  return (
    <Page title={title}>
      <Loaded state={state} empty={t('products.investmentDetails.noSuchAccount')}>
        {() => null}
      </Loaded>
    </Page>
  )
}
