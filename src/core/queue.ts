/**
 * Runs one piece of work after another, also after one that failed:
 *
 *     const inTurn = queue()
 *     const answer = await inTurn(() => send(request))
 */
export function queue(): <T>(work: () => Promise<T>) => Promise<T> {
  let last: Promise<unknown> = Promise.resolve()
  return (work) => {
    const result = last.then(work, work)
    last = result
    return result
  }
}
