import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { DynamicLoader } from '@/core/components/loaders/DynamicLoader'

/** Holds the screen, whose button spins, while the bank answers a sign-in. */
export function LoginLoader(props: ComponentProps<typeof DynamicLoader>) {
  const { t } = useTranslation()
  return <DynamicLoader pageSpins loadingText={t('lable.loginLoaderMessage')} {...props} />
}
