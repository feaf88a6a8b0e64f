import { createElement } from 'react'
import { View } from 'react-native'
import { Button, Icon, InfoMessageRow, Spacer, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION } from '@/core/navigation/routeNames'
import { useTheme } from '@/core/theme/theme'
import { textOf } from '@/features/identity/activation/questions'
import { Beside, Tile } from '../../components/cards'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'
import {
  CHILD_ACTIVATION_STATUS,
  childAccountActivationIcons,
  childAccountActivationSteps,
  getChildAccountActivationStatus,
  getChipIcon,
} from '../childActivationTracker'

/** Shows the progress of opening the account. */
export function ActivationTracker() {
  const text = useTexts('codes.oza.pim.child.dashboard.tracker')
  const theme = useTheme()
  const { accountActivationStatus: status, customerClarificationQuestions } = usePimChildAccountDetails()
  const { icon } = childAccountActivationIcons[getChildAccountActivationStatus(status).index]!
  return (
    <Tile>
      <Beside
        picture={
          <Icon chip chipSize={64} size={32} colour={theme.get('action.900')} bgcolour={theme.get('primary.200')}>
            {createElement(icon)}
          </Icon>
        }
      >
        <Text variant="subtitle1Bold" role="heading">
          {text('heading')}
        </Text>
        <Text grey>{text('message')}</Text>
      </Beside>
      <Spacer size="xs" />
      {childAccountActivationSteps.map(({ title, type }, step) => {
        const { opacity } = getChildAccountActivationStatus(status, step)
        const chip = (
          <View style={{ opacity }}>
            <Icon chip colour="#ffffff" bgcolour={theme.get('action')}>
              {createElement(getChipIcon(status, type))}
            </Icon>
          </View>
        )
        return (
          <Beside key={type} picture={chip}>
            <Text variant={opacity < 1 ? 'paragraph4' : 'caption1'} grey={opacity < 1}>
              {text(title)}
            </Text>
          </Beside>
        )
      })}
      {status === CHILD_ACTIVATION_STATUS.EFR_SUBMIT_DOCS && (
        <Button onPress={() => navigate(ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION)}>{text('sendDocuments')}</Button>
      )}
      {customerClarificationQuestions.map((question) => (
        <InfoMessageRow key={question.questionText} infoMessage={text('question', { question: textOf(question) })} />
      ))}
    </Tile>
  )
}
