import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Sheet, ContactUs, ContactUsTypes, Icon, List } from '@/core/components'
import { ChevronForwardIcon, EditIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { navigate } from '@/core/navigation/navigationService'
import { CHANGE_NUMBER_OTP } from '@/core/navigation/routeNames'

/**
 * Helps a customer who receives no code. `isTyped`: the code was sent to a number or address that the customer has just
 * entered.
 */
export function NotYourNumberSheet({ visible = false, isTyped = false, buttonText = '', buttonCallback = () => {} }) {
  const { t } = useTranslation()
  const changeNumber = () => {
    buttonCallback()
    navigate(CHANGE_NUMBER_OTP)
  }
  return (
    <Sheet
      visible={visible}
      onDismiss={buttonCallback}
      icon={<SmartphoneIcon />}
      title={t('notYourNumberSetup.title')}
      text={t(isTyped ? 'notYourNumberSetup.typedDescription' : 'notYourNumberSetup.description')}
      action={{ label: buttonText, onPress: buttonCallback }}
    >
      <View>
        <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
        {!isTyped && (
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
        )}
      </View>
    </Sheet>
  )
}
