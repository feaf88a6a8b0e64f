import { type ReactNode, useState, useSyncExternalStore } from 'react'

function newSight() {
  const seen = new Set<string>()
  const listeners = new Set<() => void>()
  return {
    hasSeen: (key: string) => seen.has(key),
    watch(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    /** Passed to the list as `onViewableItemsChanged`. */
    follow({ viewableItems }: { viewableItems: { key: string }[] }) {
      for (const { key } of viewableItems) seen.add(key)
      for (const notify of listeners) notify()
    },
  }
}

/** Tracks which rows of a list have been visible: `<ListPage onViewableItemsChanged={sight.follow} …>`. */
export const useSight = () => useState(newSight)[0]

type Props = { sight: ReturnType<typeof newSight>; id: string; meanwhile: ReactNode; children: ReactNode }

/** The part of a row that sends a request. It is mounted once the row has been visible. */
export function OnceSeen({ sight, id, meanwhile, children }: Props) {
  return useSyncExternalStore(sight.watch, () => sight.hasSeen(id)) ? children : meanwhile
}
