import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Sheet, type SheetProps } from './Sheet'

type Props = Pick<SheetProps, 'title' | 'icon' | 'iconProps'> & {
  showModel: boolean
  onDismiss: () => void
  content?: ReactNode
  buttonLabel?: string
  buttonDisable?: boolean
}

/** Explains a term, a rate or a rule, and closes with one button. */
export function GotItInfoSheet({ showModel, content, buttonLabel, buttonDisable, ...sheet }: Props) {
  const { t } = useTranslation()
  const isText = typeof content === 'string'
  return (
    <Sheet
      {...sheet}
      visible={showModel}
      text={isText ? content : undefined}
      action={{ label: buttonLabel ?? t('global.gotIt'), disabled: buttonDisable, onPress: sheet.onDismiss }}
    >
      {!isText && content}
    </Sheet>
  )
}
