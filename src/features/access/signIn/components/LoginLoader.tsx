import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { DynamicLoader } from '@/core/components/loaders/DynamicLoader'

/** Blocks the page during a sign-in. The page's button shows the spinner. */
export function LoginLoader(props: ComponentProps<typeof DynamicLoader>) {
  const { t } = useTranslation()
  return <DynamicLoader pageSpins loadingText={t('lable.loginLoaderMessage')} {...props} />
}
