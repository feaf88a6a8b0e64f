import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_PROFESSION_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { fetchProfessions } from '../state'
import { useList, useLists } from '../useLists'

const OTHER_PROFESSION = '099'

export default function ProfessionList({ route }: ScreenProps<typeof ROUTE_PROFESSION_LIST>) {
  const lt = useLoanTranslation()
  return (
    <ChoicePage
      {...useList(fetchProfessions, useLists().professions.response)}
      title={lt('labels.selectProfession')}
      progress={0.3}
      searchLabel={lt('labels.searchProfession')}
      titleOf={(profession) => profession.description}
      fromText={(description) => ({ code: OTHER_PROFESSION, description })}
      onChange={route.params.onSelect}
    />
  )
}
