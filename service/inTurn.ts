/**
 * Leaves newcomers their way in. In each round of its event loop Node takes one new connection, and hears
 * everybody who has one: beside hundreds of busy viewers nobody else would get in. So each answer that is
 * begun is followed by a round in which none is.
 */
export function inTurn<Args extends unknown[], Answer>(
  answer: (...args: Args) => Promise<Answer>,
): (...args: Args) => Promise<Answer> {
  const waiting: (() => void)[] = []
  let isRunning = false

  async function run() {
    isRunning = true
    while (waiting.length > 0) {
      const begun = waiting.splice(0)
      for (const begin of begun) begin()
      for (const _ of begun) await new Promise(setImmediate)
    }
    isRunning = false
  }

  return async (...args) => {
    await new Promise<void>((resolve) => {
      waiting.push(resolve)
      if (!isRunning) void run()
    })
    return answer(...args)
  }
}
