import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native'
import { useDispatch } from 'react-redux'
import {
  AppHeader,
  FloatingErrorMessage,
  Layout,
  LogoLoader,
  PrimaryButton,
  RetryError,
  Spacer,
  Text,
  Title,
} from '@/core/components'
import { completeSignIn } from '@/core/navigation/linking'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_DEVICE_SETUP_INTRO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isLoggedIn } from '@/core/network/tokens'
import { useAppSelector } from '@/core/state/useAppSelector'
import { acceptTermsAndConditions, clearTermsAndConditions, getTermsAndConditions } from '../termsAndConditions'

export default function TermsAndConditionsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { data, error, loading, fetched, accepted } = useAppSelector((state) => state.termsAndConditions)

  useEffect(() => {
    dispatch(getTermsAndConditions())
    return () => {
      dispatch(clearTermsAndConditions())
    }
  }, [dispatch])

  // The sign-in by mobile number creates no session, and the home page needs one.
  const goOn = useEffectEvent(() => (isLoggedIn() ? completeSignIn() : navigation.replace(ROUTE_DEVICE_SETUP_INTRO)))
  useEffect(() => {
    if (accepted) goOn()
  }, [accepted])

  return (
    <Layout.Base header={<AppHeader hideLeft onExitConfirm={backToDashboard} />}>
      <Title.Underlined text={t('tnc.title')} />
      {loading && !fetched && <LogoLoader />}
      {error && !fetched && (
        <RetryError
          title={t('tnc.loadError.title')}
          description={t('tnc.loadError.description')}
          handleRetry={() => dispatch(getTermsAndConditions())}
        />
      )}
      {fetched && (
        <>
          {error && <FloatingErrorMessage error={t('tnc.acceptError')} duration={10} dismissable={false} />}
          <ScrollView>
            <Text variant="paragraph4" heighted>
              {data.content}
            </Text>
          </ScrollView>
          <Spacer size="md" />
          <PrimaryButton
            width={560}
            label={t('tnc.accept')}
            loading={loading || accepted}
            onPress={() => dispatch(acceptTermsAndConditions())}
          />
        </>
      )}
    </Layout.Base>
  )
}
