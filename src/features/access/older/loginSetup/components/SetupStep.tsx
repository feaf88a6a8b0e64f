import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'

type Props = {
  /** The section of the step's texts. */
  section: 'mobile' | 'password' | 'reCreatePassword'
  subTitles?: ('subTitle' | 'subTitle2')[]
  buttonText: string
  disabled: boolean
  loading: boolean
  hideRight?: boolean
  onPress: () => void
  /** The step's only field. */
  children: ReactNode
}

/** A step of the sign-in by mobile number. */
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
      heading={t(`loginSetup.${section}.title`)}
      intro={subTitles.map((key) => t(`loginSetup.${section}.${key}` as TextKey)).join('\n')}
      action={{ label: buttonText, disabled: disabled && !loading, loading, onPress }}
    >
      {children}
    </Page>
  )
}
