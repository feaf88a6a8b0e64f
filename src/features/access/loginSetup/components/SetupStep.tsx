import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { AppHeader, Layout, LogoLoader, Spacer, Title, Typography } from '@/core/components'
import { StepButton } from '../../registration/components/StepButton'

type Props = {
  /** The section of the step's texts. */
  section: string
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
    <Layout.Scrollable header={<AppHeader hideRight={hideRight} />}>
      <Title.Underlined text={t(`loginSetup.${section}.title`)} />
      {subTitles.map((key) => (
        <Typography.SubHeading key={key}>{t(`loginSetup.${section}.${key}`)}</Typography.SubHeading>
      ))}
      <Spacer size="lg" />
      {children}
      <LogoLoader display={loading} />
      <StepButton text={buttonText} disabled={disabled} onPress={onPress} />
    </Layout.Scrollable>
  )
}
