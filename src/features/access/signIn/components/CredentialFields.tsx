import type { Ref, RefObject } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Checkbox } from '@/core/components/forms/Checkbox'
import type { CustomTextInputRef } from '@/core/components/forms/CustomTextInput'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { TextInput } from '@/core/components/forms/TextInput'
import { Link } from '@/core/components/links/Link'
import { TOUCH_TARGET } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_CARD_AUTH } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { CardAuthType } from '../../shared/types'
import { type FieldChange, ValueType } from '../useLoginForm'

export type CredentialFieldsProps = {
  username: string
  password: string
  /** The field shows the stored name, masked. */
  remberedUsername: boolean
  rememberMe: boolean
  error: unknown
  onChange: (change: FieldChange) => void
  onRememberMe: () => void
  onClear: () => void
  nav: Navigate
  usernameRef?: Ref<CustomTextInputRef>
  passwordRef?: RefObject<CustomTextInputRef | null>
  onSubmit?: () => void
}

const forgotten = [
  {
    text: 'signin.forgotUsername',
    analyticsId: ClickEventCodes.FORGOT_USERNAME,
    type: CardAuthType.RETRIEVE_USERNAME,
  },
  {
    text: 'signin.forgotPassword',
    analyticsId: ClickEventCodes.FORGOT_PASSWORD,
    type: CardAuthType.GENERATE_PASSWORD,
  },
] as const

/** User name and password, with links for customers who have forgotten them. */
export function CredentialFields(props: CredentialFieldsProps) {
  const { username, password, remberedUsername, rememberMe, error, onChange, onRememberMe, onClear, nav } = props
  const { usernameRef, passwordRef, onSubmit } = props
  const { t } = useTranslation()
  return (
    <View>
      <TextInput
        ref={usernameRef}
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
        onSubmitEditing={() => passwordRef?.current?.focusTextInput()}
      />
      <Spacer size="md" />
      <PasswordInput
        ref={passwordRef}
        testID="passwordTestId"
        label={t('loginSetup.password.label')}
        value={password}
        onChangeText={(value) => onChange({ value, type: ValueType.Password })}
        error={Boolean(error)}
        showErrorText={false}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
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
        {forgotten.map(({ text, analyticsId, type }) => (
          <View key={type} style={styles.link}>
            <View style={styles.bar} />
            <Link
              text={t(text)}
              analyticsId={analyticsId}
              onPress={() => {
                onClear()
                nav.navigate(ROUTE_CARD_AUTH, { type })
              }}
            />
          </View>
        ))}
      </View>
    </View>
  )
}

const GAP = spacing.md

const styles = StyleSheet.create({
  // Each link has a bar before it. At the start of a line the bar is outside the container and clipped.
  links: { flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  link: { minHeight: TOUCH_TARGET, justifyContent: 'center', marginStart: -GAP, paddingStart: GAP, marginEnd: GAP * 2 },
  bar: { position: 'absolute', start: 0, width: 1, height: 16, backgroundColor: 'rgba(160, 160, 160, 0.6)' },
})
