import { type ReactNode, useState, useSyncExternalStore } from 'react'

function newSight() {
  const seen = new Set<string>()
  const watchers = new Set<() => void>()
  return {
    hasSeen: (key: string) => seen.has(key),
    watch(watcher: () => void) {
      watchers.add(watcher)
      return () => void watchers.delete(watcher)
    },
    /** For the list. */
    follow({ viewableItems }: { viewableItems: { key: string }[] }) {
      for (const { key } of viewableItems) seen.add(key)
      for (const look of watchers) look()
    },
  }
}

/** Knows which rows of a list have come into sight: `<ListPage onViewableItemsChanged={sight.follow} …>`. */
export const useSight = () => useState(newSight)[0]

type Props = { sight: ReturnType<typeof newSight>; id: string; meanwhile: ReactNode; children: ReactNode }

/** The part of a row that asks the bank something. It waits until the customer has the row before them. */
export function OnceSeen({ sight, id, meanwhile, children }: Props) {
  return useSyncExternalStore(sight.watch, () => sight.hasSeen(id)) ? children : meanwhile
}
