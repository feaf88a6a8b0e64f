import { useSelector } from 'react-redux'

/** What the home reads of the prize certificates' journey, whose slice comes with that journey. */
type CasaPart = { isLoading?: boolean; holeData?: unknown; typeListFilter?: unknown }
type WithCasa = { casa?: { getVM?: CasaPart; nextDrawDate?: CasaPart } }

/** The customer's prize certificates as the bank lists them. */
export function getVMSelector() {
  const { isLoading = false, holeData, typeListFilter } = useSelector((state: WithCasa) => state.casa?.getVM) ?? {}
  return { vmLoading: isLoading, vmHoleData: holeData, vmTypeListFilter: typeListFilter }
}

/** The day of the next prize draw. */
export function getNextDrawDateSelector() {
  const { isLoading = false, holeData } = useSelector((state: WithCasa) => state.casa?.nextDrawDate) ?? {}
  return { nextDrawDateLoading: isLoading, nextDrawDateHoleData: holeData }
}
