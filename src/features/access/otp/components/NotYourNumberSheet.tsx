import { useTranslation } from 'react-i18next'
import { Button, ContactUs, ContactUsTypes, Icon, List, Spacer, Text } from '@/core/components'
import { ChevronForwardIcon, EditIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { navigate } from '@/core/navigation/navigationService'
import { CHANGE_NUMBER_OTP } from '@/core/navigation/routeNames'

/** Helps somebody who waits for a code that does not come; the content of a sheet. */
export function NotYourNumberSheet({ buttonText = '', buttonCallback = () => {} }) {
  const { t } = useTranslation()
  const changeNumber = () => {
    buttonCallback()
    navigate(CHANGE_NUMBER_OTP)
  }
  return (
    <>
      <Spacer size="sm" />
      <Icon chip>
        <SmartphoneIcon />
      </Icon>
      <Spacer size="md" />
      <Text variant="heading5" role="heading">
        {t('notYourNumberSetup.title')}
      </Text>
      <Spacer size="sm" />
      <Text variant="paragraph4" heighted>
        {t('notYourNumberSetup.description')}
      </Text>
      <Spacer size="sm" />
      <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
      <List.ActionItem
        size="xs"
        left={
          <Icon chip>
            <EditIcon />
          </Icon>
        }
        middleText={t('notYourNumberSetup.ChangeYourNumber')}
        descText={t('notYourNumberSetup.pretty')}
        right={
          <Icon>
            <ChevronForwardIcon />
          </Icon>
        }
        alignRight="center"
        onSelect={changeNumber}
      />
      <Spacer size="md" />
      <Button primary onPress={buttonCallback}>
        {buttonText}
      </Button>
    </>
  )
}
