import type { Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Checkbox } from '@/core/components/forms/Checkbox'
import type { CustomTextInputRef } from '@/core/components/forms/CustomTextInput'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { TextInput } from '@/core/components/forms/TextInput'
import { Link } from '@/core/components/links/Link'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_CARD_AUTH } from '@/core/navigation/routeNames'
import { CardAuthType } from '../../types'
import { type FieldChange, ValueType } from '../useLoginForm'
import type { Navigate } from '../useSignIn'

export type CredentialFieldsProps = {
  username: string
  password: string
  /** The field shows the name that the phone remembers, half hidden. */
  remberedUsername: boolean
  rememberMe: boolean
  error: unknown
  onChange: (change: FieldChange) => void
  onRememberMe: () => void
  onClear: () => void
  nav: Navigate
  usernameRef?: Ref<CustomTextInputRef>
  passwordRef?: Ref<CustomTextInputRef>
  onSubmit?: () => void
}

/** User name and password, and the ways on for who has forgotten one of them. */
export function CredentialFields(props: CredentialFieldsProps) {
  const { username, password, remberedUsername, rememberMe, error, onChange, onRememberMe, onClear, nav } = props
  const { t } = useTranslation()
  const recover = (type: CardAuthType) => () => {
    onClear()
    nav.navigate(ROUTE_CARD_AUTH, { type })
  }
  return (
    <View>
      <TextInput
        ref={props.usernameRef}
        testID="usernameTestId"
        label={t('loginSetup.username.label')}
        value={username}
        onChangeText={(value) => onChange({ value, type: ValueType.Username })}
        editable={!(remberedUsername && rememberMe)}
        error={error}
        showErrorText={false}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        textContentType="username"
        returnKeyType="done"
      />
      <Spacer size="md" />
      <PasswordInput
        ref={props.passwordRef}
        testID="passwordTestId"
        label={t('loginSetup.password.label')}
        value={password}
        onChangeText={(value) => onChange({ value, type: ValueType.Password })}
        error={Boolean(error)}
        showErrorText={false}
        returnKeyType="done"
        onSubmitEditing={props.onSubmit}
      />
      <Spacer size="sm" />
      <Checkbox
        testID="rememberTestId"
        text={t('loginSetup.username.rememberlabel')}
        checked={rememberMe}
        onChange={onRememberMe}
      />
      <Spacer size="sm" />
      <View style={styles.links}>
        <Link
          text={t('signin.forgotUsername')}
          analyticsId={ClickEventCodes.FORGOT_USERNAME}
          onPress={recover(CardAuthType.RETRIEVE_USERNAME)}
        />
        <View style={styles.bar} />
        <Link
          text={t('signin.forgotPassword')}
          analyticsId={ClickEventCodes.FORGOT_PASSWORD}
          onPress={recover(CardAuthType.GENERATE_PASSWORD)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md, minHeight: 44 },
  bar: { width: 1, height: 16, backgroundColor: 'rgba(160, 160, 160, 0.6)' },
})
