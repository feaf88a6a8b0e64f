import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { CustomizeWidgetsList } from './CustomizeWidgetsList'
import { consolidate, listAfterDrop, listAfterPress } from './widgetRows'

type Lists<Widgets> = { widgets: Widgets; isLoading: boolean; error: unknown }

type Props = {
  initial: Lists<{ fixed: string[]; available: string[] }>
  personalized: Lists<string[]>
  actions: { getWidgets: () => void; updateWidgets: (widgets: string[]) => void }
  loading?: boolean
  /** Translates a title to the customer's language. */
  labelOf?: (title: string) => string
}

/** Lets the customer choose the widgets of the home and their order. */
export function CustomizeWidgets({ initial, personalized, actions, loading, labelOf = (title) => title }: Props) {
  const source = [initial.widgets, personalized.widgets, personalized.error]
  const [list, setList] = useState({ source, version: 0 })
  const rows = consolidate(initial.widgets, personalized.widgets)
  const isOwnPicked = useRef(false)

  /** Remounts the list with the current rows, which cancels a drag. */
  const rebuild = () => setList({ source, version: list.version + 1 })
  if (source.some((one, at) => one !== list.source[at])) rebuild()

  const open = useEffectEvent(actions.getWidgets)
  useEffect(() => {
    open()
  }, [])

  const update = (widgets: string[] | undefined) => widgets && actions.updateWidgets(widgets)

  return (
    <CustomizeWidgetsList
      key={list.version}
      data={rows.map((row) => ({ ...row, label: labelOf(row.label) }))}
      loading={initial.isLoading}
      busy={loading}
      onActivateRow={(index) => {
        isOwnPicked.current = rows[index]?.type === 'PERSONALIZED'
      }}
      onChangeOrder={() => {
        if (!isOwnPicked.current) rebuild()
      }}
      onReleaseRow={(_, order) => {
        const widgets = listAfterDrop(rows, order)
        if (widgets) update(widgets)
        else rebuild()
      }}
      onPressRow={(index) => {
        const row = rows[index]
        if (row) update(listAfterPress(row, personalized.widgets))
      }}
    />
  )
}
