// What posters and clips paint their grounds with.

function random(seed) {
  // May grow beyond 32 bits; the first bitwise step folds it back.
  let state = seed * 2654435761 + 1
  // Without arguments it gives a share from 0 to below 1, with two a number between them. A call
  // moves the state on, so adding, dropping or reordering calls in an effect changes what comes
  // after them for the same seed.
  return (low = 0, high = 1) => {
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9
    state ^= state >>> 13
    // The state is signed by now; the shift by zero reads it as unsigned, so that dividing by 2 to
    // the 32nd stays below 1.
    return low + ((state >>> 0) / 4294967296) * (high - low)
  }
}

/**
 * The share stays below 1, so the index never reaches the length: 0.99 of three gives 2.
 */
const pick = (list, at) => list[Math.floor(at() * list.length)]

/** Each is called with a canvas' context, its size, options and a source of chance. */
const effects = {
  bokeh(c, w, h, { colours, count = 40, size = [8, 46], top = 0, bottom = 1, alpha = 0.35 }, at) {
    for (let i = 0; i < count; i++) {
      const [x, y, r] = [at(0, w), h * at(top, bottom), at(...size)]
      const glow = c.createRadialGradient(x, y, 0, x, y, r)
      // The gradient may be set before it has stops, since the canvas reads them when it fills.
      c.fillStyle = glow
      c.globalAlpha = alpha * at(0.3, 1)
      const colour = pick(colours, at)
      glow.addColorStop(0, colour)
      // The same colour at 0 and 0.86 makes a flat disc; only the outer 14 % fades, about 6 pixels
      // at a radius of 46.
      glow.addColorStop(0.86, colour)
      glow.addColorStop(1, 'transparent')
      c.beginPath()
      // 7 radians is a little over a full turn, which the canvas draws as a whole circle. Other
      // effects do the same.
      c.arc(x, y, r, 0, 7)
      c.fill()
    }
  },

  rain(c, w, h, { count = 420, slant = 0.1, length = 60, colour = '#dff', alpha = 0.4 }, at) {
    c.strokeStyle = colour
    for (let i = 0; i < count; i++) {
      // Starts up to 50 outside the sides and the top, so that slanting streaks reach the edges
      // too.
      const [x, y, l] = [at(-50, w + 50), at(-50, h), length * at(0.3, 1)]
      c.globalAlpha = alpha * at(0.15, 1)
      c.lineWidth = at(0.5, 1.8)
      c.beginPath()
      c.moveTo(x, y)
      c.lineTo(x - l * slant, y + l)
      c.stroke()
    }
  },

  drops(c, w, h, { count = 160, size = [1.5, 9] }, at) {
    for (let i = 0; i < count; i++) {
      // The cube favours small drops: with the default sizes, a share of 0.5 gives 2.4 and not the
      // middling 5.25.
      const [x, y, r] = [at(0, w), at(0, h), size[0] + (size[1] - size[0]) * at() ** 3]
      // The bright centre sits low and to the left inside the drop, and the dark last stop becomes
      // its rim.
      const shine = c.createRadialGradient(x - r * 0.3, y + r * 0.4, 0, x, y, r)
      shine.addColorStop(0, 'rgba(255,255,255,.55)')
      shine.addColorStop(0.6, 'rgba(255,255,255,.08)')
      shine.addColorStop(1, 'rgba(0,10,30,.4)')
      c.fillStyle = shine
      c.beginPath()
      c.ellipse(x, y, r * 0.85, r * at(0.95, 1.3), 0, 0, 7)
      c.fill()
    }
  },

  snow(c, w, h, { count = 260, size = [1, 5], near = 9, colour = '#fff' }, at) {
    c.fillStyle = colour
    // The position is drawn in here, after the caller has already drawn radius and opacity.
    const flake = (r, alpha, blur) => {
      c.globalAlpha = alpha
      c.filter = `blur(${blur}px)`
      c.beginPath()
      c.arc(at(0, w), at(0, h), r, 0, 7)
      c.fill()
    }
    for (let i = 0; i < count; i++) flake(at(...size), at(0.3, 0.95), 0.6)
    // Few, large and strongly blurred, and painted last, so that they seem close to the viewer.
    for (let i = 0; i < near; i++) flake(at(10, 24), at(0.25, 0.6), 6)
  },

  petals(c, w, h, { count = 46, colours = ['#ffd3df', '#ffb7cb'], size = [5, 15] }, at) {
    for (let i = 0; i < count; i++) {
      const r = at(...size)
      // Moving, turning and squeezing would add up from petal to petal without saving and
      // restoring.
      c.save()
      c.translate(at(0, w), at(0, h))
      c.rotate(at(0, 7))
      // Comes after the turn, so a petal is flattened along its own length and not along the page.
      c.scale(1, at(0.35, 0.9))
      // Petals above four fifths of the largest size count as near and go out of focus: beyond 12
      // with the default of 15.
      c.filter = r > size[1] * 0.8 ? 'blur(3px)' : 'blur(.4px)'
      c.globalAlpha = at(0.6, 1)
      c.fillStyle = pick(colours, at)
      c.beginPath()
      // Goes from the tip up one side to the notch and back down the mirrored side.
      c.moveTo(0, r)
      c.bezierCurveTo(-r, r * 0.4, -r * 0.7, -r, -r * 0.12, -r * 0.8)
      c.lineTo(0, -r * 0.6)
      c.lineTo(r * 0.12, -r * 0.8)
      c.bezierCurveTo(r * 0.7, -r, r, r * 0.4, 0, r)
      c.fill()
      c.restore()
    }
  },

  embers(c, w, h, { count = 150, colours = ['#ffb347', '#ff6a00', '#ffe29a'], top = 0 }, at) {
    // Overlapping embers add up to brighter light instead of covering one another.
    c.globalCompositeOperation = 'lighter'
    for (let i = 0; i < count; i++) {
      // The root crowds them towards the bottom: a share of 0.25 already lands halfway down, so
      // about three quarters fall in the lower half of the range.
      const [x, y] = [at(0, w), h * (top + (1 - top) * Math.sqrt(at()))]
      const r = at(0.6, 3.2)
      c.fillStyle = pick(colours, at)
      c.shadowColor = c.fillStyle
      c.shadowBlur = 12
      c.globalAlpha = at(0.4, 1)
      c.beginPath()
      c.ellipse(x, y, r, r * at(1, 2.6), at(-0.6, 0.6), 0, 7)
      c.fill()
    }
  },

  stars(c, w, h, { count = 500, bottom = 1, colour = '#fff' }, at) {
    c.fillStyle = colour
    for (let i = 0; i < count; i++) {
      // The sixth power keeps nearly all stars close to 0.35, with a rare one up to 2.55.
      const r = at() ** 6 * 2.2 + 0.35
      c.globalAlpha = at(0.2, 1)
      c.beginPath()
      c.arc(at(0, w), h * bottom * at(), r, 0, 7)
      c.fill()
    }
  },

  skyline(
    c,
    w,
    h,
    { base = 0.7, tall = 0.4, colour = '#0b1022', lights = '#ffd48a', lit = 0.3, step = 44 },
    at,
  ) {
    // Advances by the width of the building just drawn, at the end of the body.
    for (let x = -10; x < w;) {
      const width = step * at(0.6, 1.5)
      // `base` and `tall` are shares of the height, counted from the top. With the defaults, roofs
      // lie between 0.3 and about 0.66 of the way down, and the power makes low ones more common.
      const top = h * (base - tall * at(0.2, 1) ** 1.5)
      // The windows of the building before left a random opacity behind.
      c.globalAlpha = 1
      c.fillStyle = colour
      // One pixel wider than the step, so no gap shows between neighbours.
      c.fillRect(x, top, width + 1, h)
      // A mast for about three in ten. It rises 10 to 40 above the roof, and the rest of its 60
      // vanishes into the wall of the same colour.
      if (at() < 0.3) c.fillRect(x + width / 2 - 1, top - at(10, 40), 2, 60)
      c.fillStyle = lights
      for (let y = top + 8; y < h; y += 10)
        for (let k = x + 5; k < x + width - 6; k += 8)
          if (at() < lit) {
            c.globalAlpha = at(0.2, 0.95)
            c.fillRect(k, y, 4, 5)
          }
      x += width
    }
  },

  rays(c, w, h, { x = 0.5, y = 0.4, colour = '#fff', count = 24, alpha = 0.2 }) {
    c.fillStyle = colour
    c.globalAlpha = alpha
    c.translate(w * x, h * y)
    for (let i = 0; i < count; i++) {
      c.beginPath()
      c.moveTo(0, 0)
      // Fills the first half of a ray's share of the circle: with 24 rays, 7.5 of 15 degrees.
      // Starting the path at the centre is what makes it a wedge.
      c.arc(0, 0, h * 1.3, (i * 2 * Math.PI) / count, ((i + 0.5) * 2 * Math.PI) / count)
      c.fill()
    }
  },

  halftone(c, w, h, { colour = '#000', size = 9, from = 0, to = 1, angle = 0, alpha = 1 }) {
    c.fillStyle = colour
    c.globalAlpha = alpha
    // Rows are half a size apart and odd ones shifted by half a size, which staggers the dots.
    for (let row = 0; row * size * 0.5 < h + size; row++)
      for (let x = (row % 2) * size * 0.5; x < w + size; x += size) {
        const y = row * size * 0.5
        // How far along the gradient a dot lies: at angle 0 from top to bottom, at a quarter turn
        // from left to right.
        const share = Math.cos(angle) * (y / h) + Math.sin(angle) * (x / w)
        // Dots grow from nothing at `from` to full size at `to`. Giving 1 and 0 turns the
        // direction round.
        const r = Math.max(0, Math.min(1, (share - from) / (to - from))) * size * 0.52
        if (r < 0.3) continue
        c.beginPath()
        c.arc(x, y, r, 0, 7)
        c.fill()
      }
  },

  waves(c, w, h, { size = 36, colour = '#fff', alpha = 0.3, line = 1.6 }) {
    c.strokeStyle = colour
    c.lineWidth = line
    c.globalAlpha = alpha
    for (let row = Math.ceil(h / size) * 2 + 3; row >= 0; row--)
      for (let x = (row % 2) * size - size; x < w + size * 2; x += size * 2)
        for (const r of [1, 0.72, 0.44]) {
          // A clip can only shrink the one before, so it has to be undone for the next arc. It
          // keeps a band half a size high, which stops the rows from running into each other.
          c.save()
          c.beginPath()
          c.rect(x - size, (row - 1) * size * 0.5 - size * 0.5, size * 2, size * 0.5)
          c.clip()
          c.beginPath()
          c.arc(x, row * size * 0.5, size * r, Math.PI, 0)
          c.stroke()
          c.restore()
        }
  },

  clouds(
    c,
    w,
    h,
    {
      colour = '#fff',
      count = 60,
      top = 0,
      bottom = 1,
      size = [40, 160],
      alpha = 0.16,
      flat = 0.55,
    },
    at,
  ) {
    for (let i = 0; i < count; i++) {
      const [x, y, r] = [at(-40, w + 40), h * at(top, bottom), at(...size)]
      c.save()
      c.translate(x, y)
      c.scale(1, flat)
      // The colour must be a hash with three or six digits, because the outer stop is made by
      // appending zeros for the opacity: #fff becomes #fff0.
      const puff = c.createRadialGradient(0, 0, 0, 0, 0, r)
      puff.addColorStop(0, colour)
      // Towards "transparent" it would grow dark.
      puff.addColorStop(1, colour.length === 4 ? `${colour}0` : `${colour}00`)
      c.fillStyle = puff
      c.globalAlpha = alpha * at(0.3, 1)
      c.fillRect(-r, -r, r * 2, r * 2)
      c.restore()
    }
  },

  paper(c, w, h, { strength = 16, fibres = 500, colour = '#5a4020' }, at) {
    const image = c.createImageData(w, h)
    for (let i = 0; i < image.data.length; i += 4) {
      const tone = at() < 0.5 ? 0 : 255
      image.data.set([tone, tone, tone, at(0, strength)], i)
    }
    // Replaces the pixels instead of blending with them, so the grain goes down first and the
    // fibres on top.
    c.putImageData(image, 0, 0)
    c.strokeStyle = colour
    c.lineWidth = 0.6
    for (let i = 0; i < fibres; i++) {
      const [x, y] = [at(0, w), at(0, h)]
      c.globalAlpha = at(0.04, 0.18)
      c.beginPath()
      c.moveTo(x, y)
      c.quadraticCurveTo(x + at(-14, 14), y + at(-14, 14), x + at(-24, 24), y + at(-24, 24))
      c.stroke()
    }
  },

  scratches(c, w, h, { count = 60, colour = '#fff', alpha = 0.3 }, at) {
    c.strokeStyle = colour
    for (let i = 0; i < count; i++) {
      const [x, y, l] = [at(0, w), at(0, h), at(20, 260)]
      c.globalAlpha = alpha * at(0.1, 1)
      c.lineWidth = at(0.4, 1.3)
      c.beginPath()
      c.moveTo(x, y)
      c.lineTo(x + at(-16, 16), y + l)
      c.stroke()
    }
  },

  // Unlike the effects that place things by shares, `x` and `y` are in pixels here and have no
  // defaults.
  cracks(c, w, h, { x, y, reach = 190, branches = 7, colour = '#1a0d0a' }, at) {
    c.strokeStyle = colour
    c.lineCap = 'round'
    // Draws one segment and calls itself for the next. Since a step uses up at least 7 of what is
    // left and a side branch gets just 55 % of it, the recursion ends.
    const grow = (px, py, angle, left, width) => {
      if (left < 8) return
      const l = at(7, 22)
      const [nx, ny] = [px + Math.cos(angle) * l, py + Math.sin(angle) * l]
      c.lineWidth = width
      c.beginPath()
      c.moveTo(px, py)
      c.lineTo(nx, ny)
      c.stroke()
      grow(nx, ny, angle + at(-0.75, 0.75), left - l, width * 0.93)
      if (at() < 0.24) grow(nx, ny, angle + at(-1.4, 1.4), left * 0.55, width * 0.6)
    }
    for (let i = 0; i < branches; i++)
      grow(x, y, (i * 2 * Math.PI) / branches + at(-0.3, 0.3), reach * at(0.4, 1), 2.6)
  },

  clock(
    c,
    w,
    h,
    {
      x = 0.5,
      y = 0.4,
      radius = 250,
      colour = '#fff',
      alpha = 0.5,
      hour = 10.2,
      minute = 9,
      hands = true,
    },
  ) {
    c.translate(w * x, h * y)
    c.strokeStyle = c.fillStyle = colour
    c.globalAlpha = alpha
    for (const [r, line] of [
      [1, 3],
      [0.95, 1],
      [0.7, 1],
    ]) {
      c.lineWidth = line
      c.beginPath()
      c.arc(0, 0, radius * r, 0, 7)
      c.stroke()
    }
    const numerals = ['XII', 'I', 'II', 'III', 'IIII', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI']
    c.font = `${radius * 0.16}px Cinzel`
    c.textAlign = 'center'
    c.textBaseline = 'middle'
    for (let i = 0; i < 60; i++) {
      c.save()
      // Turns by 6 degrees a mark, so the numerals lean with the dial and VI stands on its head.
      c.rotate((i * Math.PI) / 30)
      c.fillRect(-1, -radius * 0.95, i % 5 ? 1 : 4, radius * (i % 5 ? 0.035 : 0.06))
      if (i % 5 === 0) c.fillText(numerals[i / 5], 0, -radius * 0.82)
      c.restore()
    }
    if (!hands) return
    for (const [turn, length, width] of [
      [hour / 12, 0.5, 9],
      [minute / 60, 0.76, 5],
    ]) {
      c.save()
      // The hands don't depend on each other: 10.2 of 12 is 306 degrees, 9 of 60 is 54. For a
      // quarter past three, give 3.25 and 15.
      c.rotate(turn * 2 * Math.PI)
      c.beginPath()
      c.moveTo(-width, 18)
      c.lineTo(0, -radius * length)
      c.lineTo(width, 18)
      c.fill()
      c.restore()
    }
  },

  sea(
    c,
    w,
    h,
    { horizon = 0.6, colours = ['#2f7fb0', '#0d3b66'], glitter = '#fff', sun = 0.5 },
    at,
  ) {
    const top = h * horizon
    const deep = c.createLinearGradient(0, top, 0, h)
    deep.addColorStop(0, colours[0])
    deep.addColorStop(1, colours[1])
    c.fillStyle = deep
    c.fillRect(0, top, w, h)
    c.fillStyle = glitter
    for (let i = 0; i < 900; i++) {
      // Crowds the glints near the horizon. Further down they spread wider, grow longer and
      // thicker, and fade, which gives the water its depth.
      const depth = at() ** 1.6
      const spread = w * (0.08 + depth * 0.3)
      c.globalAlpha = at(0.1, 0.7) * (1 - depth * 0.6)
      c.fillRect(
        w * sun + at(-1, 1) * at(0, 1) * spread,
        top + depth * (h - top),
        at(4, 30) * (0.3 + depth),
        0.8 + depth * 2,
      )
    }
  },

  eye(
    c,
    w,
    h,
    { x = 0.5, y = 0.3, radius = 200, colours = ['#fff3a0', '#ff9d00', '#7a1500'] },
    at,
  ) {
    c.translate(w * x, h * y)
    const glow = c.createRadialGradient(0, 0, 0, 0, 0, radius)
    // Puts the stops at 0.12, 0.52 and 0.92. A fourth colour would land beyond 1, which the canvas
    // refuses.
    colours.forEach((colour, i) => glow.addColorStop(0.12 + i * 0.4, colour))
    c.save()
    c.beginPath()
    c.moveTo(-radius * 1.5, 0)
    c.quadraticCurveTo(0, -radius * 1.25, radius * 1.5, radius * 0.1)
    c.quadraticCurveTo(0, radius * 1.1, -radius * 1.5, 0)
    // Keeps the iris and the pupil inside the lids until the restore at the end.
    c.clip()
    c.fillStyle = glow
    c.fillRect(-radius * 2, -radius, radius * 4, radius * 2)
    for (let i = 0; i < 700; i++) {
      const angle = at(0, 7)
      c.strokeStyle = pick(['#fff6b0', '#ff7a00', '#5a0c00'], at)
      c.globalAlpha = at(0.05, 0.35)
      c.lineWidth = at(0.5, 2.4)
      c.beginPath()
      c.moveTo(Math.cos(angle) * radius * 0.16, Math.sin(angle) * radius * 0.5)
      c.lineTo(Math.cos(angle) * radius * at(0.5, 1.2), Math.sin(angle) * radius * at(0.5, 1))
      c.stroke()
    }
    c.globalAlpha = 1
    c.fillStyle = '#0a0200'
    c.beginPath()
    c.ellipse(0, 0, radius * 0.11, radius * 0.74, 0, 0, 7)
    c.fill()
    c.restore()
  },

  scales(c, w, h, { size = 30, colours = ['#2a0b08', '#5a1c10'], alpha = 1 }, at) {
    for (let row = 0; row * size * 0.62 < h + size; row++)
      for (let x = (row % 2) * size * 0.5 - size; x < w + size; x += size) {
        const y = row * size * 0.62
        // Gradients are placed on the canvas and not on the shape, so a scale needs its own.
        const skin = c.createLinearGradient(x, y - size * 0.5, x, y + size * 0.6)
        skin.addColorStop(0, colours[0])
        skin.addColorStop(1, colours[1])
        c.globalAlpha = alpha * at(0.75, 1)
        c.fillStyle = skin
        c.beginPath()
        c.moveTo(x - size * 0.5, y - size * 0.5)
        c.quadraticCurveTo(x - size * 0.5, y + size * 0.3, x, y + size * 0.62)
        c.quadraticCurveTo(x + size * 0.5, y + size * 0.3, x + size * 0.5, y - size * 0.5)
        c.fill()
      }
  },

  wave(c, w, h, { y = 0.5, colour = '#7cf', height = 110, alpha = 0.9 }, at) {
    c.strokeStyle = colour
    c.shadowColor = colour
    c.shadowBlur = 10
    c.lineWidth = 2.2
    c.globalAlpha = alpha
    for (let x = 6; x < w; x += 6) {
      // Two slow sines multiplied make loud and quiet stretches, and chance varies the bars within
      // them. The extra pixel below keeps a silent bar visible.
      const loud = Math.abs(Math.sin(x * 0.021) * Math.sin(x * 0.0075 + 1)) * at(0.2, 1) * height
      c.beginPath()
      c.moveTo(x, h * y - loud - 1)
      c.lineTo(x, h * y + loud + 1)
      c.stroke()
    }
  },

  wing(c, w, h, { x, y, size = 300, flip = 1, turn = -0.5, colour = '#fff' }) {
    c.translate(x, y)
    // Mirrored before it is turned, so that -1 gives the matching wing with the same `turn`.
    c.scale(flip, 1)
    c.rotate(turn)
    // Three layers of feathers, the longest first, so that shorter ones cover their roots.
    for (const [rows, reach, start, shade] of [
      [15, 1, 0, 0.8],
      [13, 0.7, 0.06, 0.92],
      [11, 0.42, 0.1, 1],
    ])
      for (let i = 0; i < rows; i++) {
        const share = i / (rows - 1)
        // Within a layer the feathers shrink to 55 % of the first one's length.
        const length = size * reach * (1 - share * 0.45)
        c.save()
        c.translate(size * (start + (1 - share) * 0.62), -size * 0.22 * Math.sin(share * 3))
        c.rotate(0.25 + share * 1.15)
        const feather = c.createLinearGradient(0, 0, 0, length)
        feather.addColorStop(0, colour)
        feather.addColorStop(1, `rgba(190,215,255,${shade})`)
        c.fillStyle = feather
        c.shadowColor = 'rgba(80,110,170,.35)'
        c.shadowBlur = 7
        c.beginPath()
        c.moveTo(0, 0)
        c.bezierCurveTo(size * 0.085, length * 0.3, size * 0.075, length * 0.85, 0, length)
        c.bezierCurveTo(-size * 0.03, length * 0.8, -size * 0.045, length * 0.3, 0, 0)
        c.fill()
        c.restore()
      }
  },
}

/** The same picture each time for the same seed. */
export function paint(canvas, name, { seed = 1, ...options } = {}) {
  // An effect takes its size from the canvas and a new source of chance from the seed. Several
  // leave the origin, the opacity or the blending changed, and a second call on the same canvas
  // starts from there.
  effects[name](canvas.getContext('2d'), canvas.width, canvas.height, options, random(seed))
}
