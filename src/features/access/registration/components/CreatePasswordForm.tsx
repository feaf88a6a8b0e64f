import { useTranslation } from 'react-i18next'
import { PageHeading, CTAItemGrey, ICON_SIZE, Icon, Text } from '@/core/components'
import { ShieldIcon } from '@/core/components/icons/drawings'
import { useTheme } from '@/core/theme/theme'
import { NewPasswordForm } from './NewPasswordForm'
import '../texts'

type Props = {
  onConfirmValid?: (password: string) => void
  /** The bank has been asked. */
  loading?: boolean
  heading?: string
  inputLabelText?: string
  confirmInputLabelText?: string
}

/** The step in which somebody chooses a password. */
export function CreatePasswordForm({
  onConfirmValid = () => {},
  loading,
  heading,
  inputLabelText,
  confirmInputLabelText,
}: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <>
      <PageHeading heading={heading ?? t('signup.password.heading')} />
      <CTAItemGrey
        size="xs"
        right={null}
        left={
          <Icon chip chipSize={ICON_SIZE.XL} bgcolour={theme.get('semantic.warning')} colour="#FFFFFF">
            <ShieldIcon />
          </Icon>
        }
        middle={<Text variant="paragraph5">{t('loginSetup.password.securitytitle')}</Text>}
      />
      <NewPasswordForm
        autoFocus
        inputLabelText={inputLabelText ?? t('signup.password.inputLabel')}
        confirmInputLabelText={confirmInputLabelText ?? t('signup.password.confirmInputLabel')}
        loading={loading}
        onConfirmValid={onConfirmValid}
      />
    </>
  )
}
