import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'

type Props = {
  /** The section of the step's texts. */
  section: `loginSetup.${string}`
  subTitles?: string[]
  buttonText: string
  disabled: boolean
  loading: boolean
  hideRight?: boolean
  onPress: () => void
  /** The one field that the step asks for. */
  children: ReactNode
}

/** A step of the set-up by mobile number. */
export function SetupStep({
  section,
  subTitles = ['subTitle'],
  buttonText,
  disabled,
  loading,
  hideRight,
  onPress,
  children,
}: Props) {
  const { t } = useTranslation()
  return (
    <Page
      onExit={hideRight ? undefined : true}
      heading={t(`${section}.title`)}
      intro={subTitles.map((key) => t(`${section}.${key}`)).join('\n')}
      action={{ label: buttonText, disabled: disabled && !loading, loading, onPress }}
    >
      {children}
    </Page>
  )
}
