/*
 * Walks a query's selections over functions instead of plain objects: a `Source` gets a field's
 * name and arguments and returns a value, a list or another `Source`. `runQuery` starts `select`
 * at `root`, which fetches items from `content` and wraps them with `sourceOfItem`. Nested items
 * are wrapped only when a query asks for them. No schema is consulted: below the root, a name that
 * a source doesn't know ends as null.
 */
import { type DocumentNode, Kind, parse, type SelectionSetNode, valueFromASTUntyped } from 'graphql'
import { type ContentItem, content, type Language, type Text, textIn } from './content'

/**
 * Runs the GraphQL queries of the app:
 *
 *   search(rootItem: "/offers", fieldsEqual: [{ name: "type", value: "X" }], language: "en") {
 *     results { items { item { id name version  title: field(name: "title") { value } } } }
 *   }
 *   item(path: "{id}", language: "ar") { children { name template { templateId }  icon: field(name: "icon") { value } } }
 *
 * `field(name: …)` returns a text's `value`, `list(name: …)` the items of a list.
 */
export function runQuery(text: string, variables: Record<string, unknown> = {}) {
  const document: DocumentNode = parse(text)
  const operation = document.definitions.find((one) => one.kind === Kind.OPERATION_DEFINITION)
  if (!operation) throw new Error('The query holds no operation.')
  // A copy, so that the defaults below don't end up in the caller's object. `??=` also replaces a
  // variable given as null.
  const values = { ...variables }
  for (const { variable, defaultValue } of operation.variableDefinitions ?? [])
    if (defaultValue) values[variable.name.value] ??= valueFromASTUntyped(defaultValue)

  const fragment = (name: string) =>
    document.definitions.find((one) => one.kind === Kind.FRAGMENT_DEFINITION && one.name.value === name) as
      | { selectionSet: SelectionSetNode }
      | undefined

  // Only a `Source` is opened with the selection set; texts and numbers pass through unchanged.
  // Undefined becomes null, because JSON would drop the key otherwise.
  const select = (value: unknown, set?: SelectionSetNode): unknown => {
    if (Array.isArray(value)) return value.map((one) => select(one, set))
    if (typeof value !== 'function') return value ?? null
    const chosen: Record<string, unknown> = {}
    for (const one of set?.selections ?? []) {
      if (one.kind === Kind.FIELD) {
        const args = Object.fromEntries(
          (one.arguments ?? []).map(({ name, value: node }) => [name.value, valueFromASTUntyped(node, values)]),
        )
        // For `title: field(name: "title") { value }` the source is called with `field` and `{
        // name: 'title' }`, and the object with the text's `value` is stored under the alias
        // `title`.
        chosen[one.alias?.value ?? one.name.value] = select((value as Source)(one.name.value, args), one.selectionSet)
      } else {
        // A fragment's fields join those of the object around it. Its type condition isn't
        // compared with the object's type.
        const inner = one.kind === Kind.INLINE_FRAGMENT ? one : fragment(one.name.value)
        Object.assign(chosen, select(value, inner?.selectionSet))
      }
    }
    return chosen
  }
  return select(root, operation.selectionSet)
}

type Arguments = Record<string, unknown>
/** An object in the query's result: returns the value of a field by its name. */
type Source = (name: string, args: Arguments) => unknown

/**
 * `ar-AE` counts as Arabic too; a missing language becomes the text `undefined` and so English.
 */
const languageOf = ({ language }: Arguments): Language => (String(language).startsWith('ar') ? 'ar' : 'en')

const root: Source = (name, args) => {
  if (name === '__typename') return 'Query'
  if (name === 'item') {
    const item = content.get(String(args.path ?? args.id))
    return item && sourceOfItem(item, languageOf(args))
  }
  if (name !== 'search') throw new Error(`A query asks for "search" or "item", not for "${name}".`)

  const folder = String(args.rootItem ?? args.path)
  // A single condition may come without a list: `flat` turns both forms into a list. Values become
  // strings below because `content` compares texts.
  const conditions = [args.fieldsEqual ?? []].flat() as { name: string; value: string }[]
  const items = content.search(folder, Object.fromEntries(conditions.map((one) => [one.name, String(one.value)])))
  if (!items) throw new Error(`The content has no folder "${folder}", only ${content.folders().join(', ')}.`)
  const hits = items.map((item) => sourceOfHit(sourceOfItem(item, languageOf(args))))
  const results = record('Results', { items: hits, totalCount: hits.length, totalItems: hits.length })
  return record('Search', { results })
}

const record =
  (type: string, values: Record<string, unknown>): Source =>
  (name) =>
    name === '__typename' ? type : values[name]

/**
 * Lets a query read `item { name }` or, for short, `name` on the hit itself.
 */
const sourceOfHit =
  (item: Source): Source =>
  (name, args) => {
    if (name === '__typename') return 'Hit'
    return name === 'item' ? item : item(name, args)
  }

// The app caches results by type and id, so each language has its own type.
const sourceOfItem =
  (item: ContentItem, language: Language): Source =>
  (name, args) => {
    const { id, version = '1', template = '', fields, children = [] } = item
    const toSource = (one: ContentItem) => sourceOfItem(one, language)
    switch (name) {
      case '__typename':
        return `Item_${language}`
      case 'id':
      case 'path':
        return id
      case 'name':
      case 'displayName':
        return textIn(language, item.name)
      case 'version':
        return version
      case 'template':
        return record('Template', { id: template, templateId: template, Templateid: template, name: template })
      case 'children':
        return children.map(toSource)
      case 'list': {
        const list = fields[String(args.name)]
        return Array.isArray(list) ? list.map(toSource) : []
      }
      default:
        // A field can be asked for by its own name: `offerTitle { value }` gives the same as
        // `field(name: "offerTitle") { value }`.
        return sourceOfField(name === 'field' ? String(args.name) : name, item, language)
    }
  }

function sourceOfField(name: string, { fields }: ContentItem, language: Language) {
  const field: Text | ContentItem[] | undefined = fields[name]
  if (field === undefined) return null
  const value = Array.isArray(field) ? field.map((one) => sourceOfItem(one, language)) : textIn(language, field)
  return record('Field', { name, value })
}
