import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { PasscodePad } from './PasscodePad'
import '../texts'

/** The pad with the texts of its mode. */
export function PasscodePage(pad: ComponentProps<typeof PasscodePad>) {
  const { t } = useTranslation()
  return (
    <Page title={t('passcode.title')} heading={t(`passcode.headings.${pad.mode}`)}>
      <PasscodePad {...pad} />
    </Page>
  )
}
