import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Page, Text, TextField, useForm } from '@/core/components'
import type { Translate } from '@/core/i18n/textKeys'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { storySubmission } from '../state'
import { matchYoutubeUrl } from '../videos'

const texts = 'codes.oza.dashboard.customerStories.addNew'

const getAddNewCustomerStorySteps = (t: Translate) =>
  [1, 2].map((id) => ({ id, title: t(`${texts}.step${id}.title`), desc: t(`${texts}.step${id}.desc`) }))

/** Lets a customer submit the URL of a video with their story. */
export default function AddCustomerStoryScreen() {
  const { t } = useTranslation()
  const form = useForm(
    { link: '' },
    { link: (link) => !matchYoutubeUrl(link) && t(`${texts}.notAVideo`) },
    { keeps: false },
  )
  const { send, waiting } = useOrder(storySubmission, {
    onSuccess: () => finishJourney(ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY_SUCCESS),
    lost: { btnText: t('myBillPayments.backToDashboardCta') },
  })

  const submit = ({ link }: { link: string }) => {
    send({ url: link })
  }

  return (
    <Page
      title={t(`${texts}.header`)}
      heading={t(`${texts}.title`)}
      action={{
        label: t(`${texts}.bottomCta`),
        disabled: !form.values.link || Boolean(form.errorOf('link')),
        loading: waiting,
        onPress: form.submit(submit),
      }}
    >
      {getAddNewCustomerStorySteps(t).map(({ id, title, desc }) => (
        <View key={id}>
          <Text variant="subtitle3" heighted>
            {title}
          </Text>
          <Text grey heighted>
            {desc}
          </Text>
        </View>
      ))}
      <TextField
        label={t(`${texts}.placeholder`)}
        {...form.text('link')}
        maxLength={100}
        returnKeyType="done"
        selectTextOnFocus
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
      />
    </Page>
  )
}
