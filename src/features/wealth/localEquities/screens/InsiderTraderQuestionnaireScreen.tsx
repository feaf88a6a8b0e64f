import { useDispatch } from 'react-redux'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { needsDeclaration } from '../answers'
import { QuestionnaireStep, usePostInsiderAnswers } from '../components/QuestionnaireStep'
import { QUESTIONARY_TYPE } from '../localEquitiesConstants'
import { getQuestioner, velmoraSecurityQuestionInDecPageClear, velmoraSecurityQuestionInDecPageRequest } from '../state'
import type { AnswersPayload } from '../types'

export default function InsiderTraderQuestionnaireScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.wealthOnboarding.localEquities.insideTrader')
  const dispatch = useDispatch()
  const { send, waiting } = usePostInsiderAnswers({ navigation })
  const next = (data: AnswersPayload) => {
    dispatch(velmoraSecurityQuestionInDecPageClear())
    if (!needsDeclaration(data)) return send({ data })
    dispatch(velmoraSecurityQuestionInDecPageRequest({ data }))
    navigation.navigate(ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION)
  }
  return (
    <QuestionnaireStep
      title={text('title')}
      intro={text('intro')}
      progress={0.125}
      read={getQuestioner}
      category={QUESTIONARY_TYPE.INSIDER}
      waiting={waiting}
      onNext={next}
    />
  )
}
