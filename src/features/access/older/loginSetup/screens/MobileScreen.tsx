import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
import { ROUTE_LOGIN_SETUP_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { Validator } from '@/core/utils/validators'
import { SetupStep } from '../components/SetupStep'
import { getNextRoute } from '../getNextRoute'
import { authPhone, clearAuthPhone, clearAuthUser } from '../state'

const DIGITS = 9

/** Looks up a customer by mobile number. */
export default function MobileScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [number, setNumber] = useState('')

  const goOn = (status = '') => {
    const route = getNextRoute(status)
    if (!route) return
    if (route === ROUTE_LOGIN_SETUP_PASSWORD) navigation.navigate(route, { type: 'phone', username: number })
    else {
      dispatch(clearAuthUser())
      navigation.navigate(route)
    }
    dispatch(clearAuthPhone())
  }
  const { send, waiting } = useLazyRead(authPhone, { onSuccess: ({ status }) => goOn(status) })

  return (
    <SetupStep
      section="mobile"
      hideRight
      buttonText={t('lable.continue')}
      loading={waiting}
      disabled={number.length !== DIGITS}
      onPress={() => send({ number })}
    >
      <CustomTextInput
        autoFocus
        label={t('lable.phone')}
        keyboardType="numeric"
        maxLength={DIGITS}
        value={number}
        onChangeText={(text) => {
          if (Validator.number(text)) setNumber(text)
        }}
      />
    </SetupStep>
  )
}
