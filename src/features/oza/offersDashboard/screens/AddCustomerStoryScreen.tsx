import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { AppTitledHeader, Forms, Layout, LogoLoader, Spacer, StickyFooterButtons, Text } from '@/core/components'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import { ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useOutcome } from '@/core/state/useOutcome'
import { useTheme } from '@/core/theme/theme'
import type { Translate } from '@/core/utils/errorTexts'
import { clearSubmitCustomerStory, submitCustomerStory } from '../state'
import { useOzaOffers } from '../useOffers'
import { matchYoutubeUrl } from '../videos'

const texts = 'codes.oza.dashboard.customerStories.addNew'

export const getAddNewCustomerStorySteps = (t: Translate) =>
  [1, 2].map((id) => ({ id, title: t(`${texts}.step${id}.title`), desc: t(`${texts}.step${id}.desc`) }))

/** Lets a customer send the address of a video that tells a story. */
export default function AddCustomerStoryScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const dispatch = useDispatch()
  const [link, setLink] = useState('')
  const [error, setError] = useState('')
  const submission = useOzaOffers(({ submitCustomerStory }) => submitCustomerStory)

  useOnOpen(() => dispatch(clearSubmitCustomerStory()))

  useOutcome(submission, {
    onSuccess: () => navigation.navigate(ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS),
    onError: () =>
      showMessage(navigation, {
        variant: 'error',
        internalNavigatorEnabled: false,
        heading: t('errors.somethingSeemsWrong'),
        subHeading: t('errors.thisCouldBeBecause'),
        btnText: t('myBillPayments.backToDashboardCta'),
        onBtnPress: () => {
          dispatch(clearSubmitCustomerStory())
          goToTopOfStack()
        },
      }),
  })

  const submit = () => {
    if (!matchYoutubeUrl(link)) return setError(t(`${texts}.notAVideo`))
    dispatch(clearSubmitCustomerStory())
    dispatch(submitCustomerStory({ url: link }))
  }

  if (submission.loading) return <LogoLoader />
  return (
    <Layout.Scrollable
      header={<AppTitledHeader title={t(`${texts}.header`)} hideRight />}
      footer={
        <StickyFooterButtons buttonLabel={t(`${texts}.bottomCta`)} isDisabled={!link || !!error} onClick={submit} />
      }
    >
      <Spacer size="md" />
      <Text variant="heading4" role="heading">
        {t(`${texts}.title`)}
      </Text>
      <Spacer size="lg" />
      {getAddNewCustomerStorySteps(t).map(({ id, title, desc }) => (
        <Text key={id} variant="paragraph4" heighted color={theme.get('neutral.DarkGray')} style={{ marginBottom: 16 }}>
          <Text variant="buttonLink2" color={theme.get('neutral.CopyGray')}>
            {title}
            {'\n'}
          </Text>
          {desc}
        </Text>
      ))}
      <Forms.CustomTextInput
        label={t(`${texts}.placeholder`)}
        value={link}
        error={error}
        maxLength={100}
        returnKeyType="done"
        selectTextOnFocus
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        onChangeText={(text: string) => {
          setError('')
          setLink(text)
        }}
      />
    </Layout.Scrollable>
  )
}
