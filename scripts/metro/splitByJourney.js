/**
 * Splits the browser's app into files. Expo would put all code that two `import()`s share into one file that every
 * journey waits for. Here an `import()` fetches its own file and only those folders and packages of the shared code
 * that it uses. `parts-….json` lists the files of each `import()`; `scripts/checkStart.ts` reads it too.
 */
const { createHash } = require('node:crypto')
const { basename, relative } = require('node:path')

const FOLDER = '_expo/static/js/web'
/** Everything after the first screen needs both files, so the slices and workflows are put into one part. */
const FEATURES = /^src\/core\/app\/root(Reducer|Workflow)\.ts$/

/** Makes Chromium compile the whole file while it is fetched, instead of each function when it is first called. */
const COMPILED_AT_ONCE = '//# allFunctionsCalledOnLoad'

const linksOf = (module) => [...module.dependencies.values()]
const isLater = (link) => link.data.data.asyncType != null
const packageOf = (path) => /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(path)?.[1]
/** The folder of a journey, of a part of the core or of a family of the kit. */
const folderOf = (path) =>
  /^(src\/(?:features\/[^/]+|core\/components)\/[^/]+|[^/]+\/[^/]+\/[^/]+|.*)\//.exec(path)?.[1]

/** A module and everything that it imports statically, without the modules in `loaded`. */
function reach(modules, first, loaded = new Set()) {
  const reached = new Set(loaded.has(first) ? [] : [first])
  for (const module of reached)
    for (const link of linksOf(module)) {
      const next = modules.get(link.absolutePath)
      if (next && !isLater(link) && !loaded.has(next)) reached.add(next)
    }
  return reached
}

function groupBy(items, keyOf) {
  const groups = new Map()
  for (const item of items) {
    const key = keyOf(item)
    if (!groups.has(key)) groups.set(key, [])
    groups.get(key).push(item)
  }
  return [...groups]
}

/** The files for all modules that aren't loaded at the start: their `modules`, and the `targets` that need them. */
function partsOf(modules, start, targets, pathOf) {
  const needers = new Map()
  for (const target of targets)
    for (const module of reach(modules, target, start)) needers.set(module, [...(needers.get(module) ?? []), target])

  const nameOf = (module) => {
    const [path, by] = [pathOf(module), needers.get(module)]
    if (!packageOf(path) && by.some((target) => FEATURES.test(pathOf(target)))) return 'features'
    return by.length === 1 ? pathOf(by[0]) : (packageOf(path) ?? folderOf(path) ?? path)
  }
  const parts = groupBy(needers.keys(), nameOf).map(([name, members]) => ({
    name,
    modules: members,
    targets: new Set(members.flatMap((module) => needers.get(module))),
  }))
  // Parts that are always fetched together are merged.
  return groupBy(parts, (part) => [...part.targets].map(pathOf).sort().join()).map(([, together]) => ({
    ...together[0],
    modules: together.flatMap((part) => part.modules),
  }))
}

/** Replaces Expo's `import()`, which considers a module loaded as soon as its own file is. */
function importLater(metroRequire, folder, listName) {
  const fetched = new Map()
  const once = (name, load) => {
    if (!fetched.has(name))
      fetched.set(
        name,
        load(`/${folder}/${name}`).catch((error) => {
          fetched.delete(name)
          throw error
        }),
      )
    return fetched.get(name)
  }
  const run = (src) =>
    new Promise((onload, fail) => {
      const onerror = () => fail(new Error(`${src} could not be loaded.`))
      document.head.append(Object.assign(document.createElement('script'), { src, onload, onerror }))
    })
  return async (id) => {
    const { files, imports } = await once(listName, (url) => fetch(url).then((answer) => answer.json()))
    await Promise.all(imports[id].files.map((at) => once(files[at].name, run)))
    return metroRequire.importAll(id)
  }
}

function artifactOf(name, type, source) {
  const hash = createHash('md5').update(source).digest('hex').slice(0, 16)
  const filename = `${FOLDER}/${basename(name).replace(/\W.*/, '')}-${hash}.${type}`
  return { filename, originFilename: name, type, source, metadata: { isAsync: true, requires: [] } }
}

const withCode = (module, code) => ({
  ...module,
  output: module.output.map((output) => ({ ...output, data: { ...output.data, code } })),
})

/** Without this, Expo looks for the files behind the module's `import()`s. */
const withPlainLinks = (module) => ({
  ...module,
  dependencies: new Map(
    [...module.dependencies].map(([key, link]) => [key, { ...link, data: { ...link.data, data: {} } }]),
  ),
})

module.exports = (serialize) => async (entry, before, graph, options) => {
  const { platform, dev } = graph.transformOptions
  const { splitChunks, includeSourceMaps } = options.serializerOptions ?? {}
  // Only Expo's own way of splitting supports source maps.
  if (platform !== 'web' || dev || !splitChunks || includeSourceMaps) return serialize(entry, before, graph, options)

  const modules = graph.dependencies
  const pathOf = (module) => relative(options.projectRoot, module.path).replaceAll('\\', '/')
  const idOf = (path) => options.createModuleId(path, { platform, environment: 'client' })
  const inOnePiece = (dependencies) =>
    serialize(
      entry,
      before,
      { ...graph, dependencies },
      {
        ...options,
        serializerOptions: { ...options.serializerOptions, splitChunks: false },
      },
    )
  const define = (module) => {
    const { code } = module.output.find(({ type }) => type.startsWith('js/')).data
    const ids = linksOf(module).map(({ absolutePath }) => (absolutePath ? idOf(absolutePath) : null))
    return `${code.slice(0, code.lastIndexOf(')'))},${idOf(module.path)},${JSON.stringify(ids)});`
  }

  // Only needed for the pictures and style sheets; the scripts are replaced below.
  const whole = await inOnePiece(modules)
  const start = reach(modules, modules.get(entry))
  const laterLinks = [...modules.values()].flatMap(linksOf).filter(isLater)
  const targets = [...new Set(laterLinks.flatMap((link) => modules.get(link.absolutePath) ?? []))]
  const parts = partsOf(modules, start, targets, pathOf)
  const scripts = parts.map((part) =>
    artifactOf(part.name, 'js', [COMPILED_AT_ONCE, ...part.modules.map(define)].join('\n')),
  )

  const files = parts.map((part, at) => ({
    name: basename(scripts[at].filename),
    packages: [...new Set(part.modules.flatMap((module) => packageOf(pathOf(module)) ?? []))],
  }))
  const imports = targets.map((target) => [
    idOf(target.path),
    { path: pathOf(target), files: parts.flatMap((part, at) => (part.targets.has(target) ? [at] : [])) },
  ])
  const list = artifactOf('parts', 'json', JSON.stringify({ files, imports: Object.fromEntries(imports) }))

  const loader = `__d(function(g,r,i,a,m){m.exports=(${importLater})(r,'${FOLDER}','${basename(list.filename)}')});`
  const forStart = (module) =>
    module.path.endsWith('asyncRequireModule.ts') ? withCode(module, loader) : withPlainLinks(module)
  const first = await inOnePiece(new Map([...start].map((module) => [module.path, forStart(module)])))
  const isScript = ({ type }) => type === 'js'
  const others = whole.artifacts.filter((artifact) => !isScript(artifact))
  return { ...whole, artifacts: [...first.artifacts.filter(isScript), ...scripts, list, ...others] }
}
