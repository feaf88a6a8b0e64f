import { createElement } from 'react'
import { View } from 'react-native'
import { Icon, InfoMessageRow, Spacer, Text } from '@/core/components'
import { useTheme } from '@/core/theme/theme'
import { Beside, Tile } from '../../components/cards'
import { useChildText } from '../../useChildText'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'
import {
  childAccountActivationIcons,
  childAccountActivationSteps,
  getChildAccountActivationStatus,
  getChipIcon,
} from '../childActivationTracker'

/** How far the opening of the account has come. */
export function ActivationTracker() {
  const text = useChildText('dashboard.tracker')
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
      {customerClarificationQuestions.map(({ question }) => (
        <InfoMessageRow key={question} infoMessage={text('question', { question })} />
      ))}
    </Tile>
  )
}
