"""Grows hair. Long hair falls and slides off head and body; short and tied hair is combed along the skull."""
import bpy
import numpy as np

from body import POWER, SHOULDERS, WOMAN, section

SKULL = np.array([0, 3.6, 4.0]), np.array([7.9, 9.1, 9.0])
JAW = np.array([0, 0.6, -1.0]), np.array([7.3, 5.0, 8.6])
FACE = np.array([0, -6.0, -4.0])
NECK = np.array([0, 3.5, -8.0])
STEPS = 34

# Azimuth from the front, and the height above which hair grows there.
HAIRLINE = [0, 0.2, 0.45, 0.8, 1.05, 1.3, 1.6, 2.2, 3.15], [
    8.5,
    8.9,
    8.9,
    7.6,
    4.8,
    1.6,
    -0.6,
    -3.2,
    -5.5,
]


def normalise(vectors):
    return vectors / np.maximum(np.linalg.norm(vectors, axis=-1, keepdims=True), 1e-6)


def azimuth_of(points):
    return np.arctan2(points[:, 0], SKULL[0][1] - points[:, 1])


def roots(count, rng):
    """Denser along the forehead, where no hair from further in front covers the skin."""
    points = SKULL[0] + normalise(rng.normal(size=(count * 6, 3))) * SKULL[1]
    azimuth = np.abs(azimuth_of(points))
    edge = np.interp(azimuth, *HAIRLINE) + rng.exponential(0.3, len(points))
    inland = points[:, 2] - edge
    share = np.where((azimuth < 1.1) & (inland < 3.5), 1, 0.4)
    return points[(inland > 0) & (rng.uniform(0, 1, len(points)) < share)][:count]


def out_of(positions, body, margin):
    centre, radii = body
    grown = radii + np.reshape(margin, (-1, 1))
    offset = (positions - centre) / grown
    distance = np.linalg.norm(offset, axis=1, keepdims=True)
    return np.where(distance < 1, centre + offset / np.maximum(distance, 1e-6) * grown, positions)


def off_body(here, margin, build):
    """Slides strands to the chest or the back, whichever they are nearer to."""
    wide, deep, middle = section(build, here[:, 2] - SHOULDERS)
    room = 1.7 + margin * 0.4
    share = np.clip(np.abs(here[:, 0]) / (wide + room), 0, 1) ** POWER
    depth = (deep + room) * (1 - share) ** (1 / POWER)
    offset = here[:, 1] - middle
    inside = (np.abs(offset) < depth) & (here[:, 2] < -3)
    here = here.copy()
    here[inside, 1] = (middle + np.where(offset < 1.5, -1, 1) * depth)[inside]
    return here


def falling(style, start, rng, build, pose):
    """`hem` and `fringe` are the heights at which the hair is cut; `pose` is how the head is held."""
    count = len(start)
    azimuth = azimuth_of(start - np.array([style['part'], 0, 0]))
    side = np.where(start[:, 0] + rng.normal(0, 0.15, count) > style['part'], 1.0, -1.0)
    fringe = (np.abs(azimuth) < style['fringe_width']) & (start[:, 2] > 7.2) & (start[:, 1] < 1.5)
    if style['fringe'] is None:
        fringe[:] = False

    upright = np.array([0, 0, -1.0])

    comb = np.stack([side, np.full(count, 0.35 + style['back']), np.full(count, -0.25)], axis=1)
    forward = np.stack(
        [
            side * style['sweep'] + style['lean'] + start[:, 0] * 0.06,
            np.full(count, -1.0),
            np.full(count, 0.05),
        ],
        axis=1,
    )
    # Hair at the forehead is led over the temples before it may fall.
    led = np.clip((1.2 - np.abs(azimuth)) / 0.8, 0, 1) * np.clip((start[:, 2] - 5) / 3, 0, 1)
    comb += led[:, None] * np.array([0, 0.9, 0.1])
    comb[fringe] = forward[fringe]
    normal = normalise((start - SKULL[0]) / SKULL[1] ** 2)
    # At the forehead hair lies close, or one would look under it.
    inland = np.clip((start[:, 2] - np.interp(np.abs(azimuth_of(start)), *HAIRLINE)) / 4, 0.06, 1)
    inland = np.where(fringe | (start[:, 1] > 2), 1, inland)
    direction = normalise(normal * style['lift'] * inland[:, None] + normalise(comb))

    cut = np.where(fringe, style['fringe'] or 0, style['hem']) + rng.normal(
        0, style['ragged'], count
    )
    length = np.where(fringe, 17, 17 + (start[:, 2] - style['hem']))
    step = length / 60
    margin = 0.12 + rng.uniform(0, 1, count) ** 0.7 * style['volume']
    margin = np.where(fringe, margin * 0.75, margin * inland)

    positions, here = [start], start
    for i in range(1, 60):
        free = np.where(fringe, 1, 1 - led * (1 - np.clip(i * step / 8, 0, 1)))
        # What lies on the head follows the head; what hangs follows the ground.
        down = np.where((fringe | (i * step < 16))[:, None], upright, upright @ pose)
        direction = normalise(direction + down * (style['weight'] * step * free)[:, None])
        here = here + direction * step[:, None]
        for body in (SKULL, JAW):
            here = out_of(here, body, margin * min(i / 8, 1))
        if style['window']:
            clear = out_of(here, (FACE, np.array([style['window'], 7.5, 14.0])), np.zeros(count))
            here = np.where((fringe | (here[:, 2] > 6.5))[:, None], here, clear)
        here = off_body((here - NECK) @ pose.T + NECK, margin, build)
        here = (here - NECK) @ pose + NECK
        direction = normalise(here - positions[-1])
        positions.append(here)
    lines = np.stack(positions, axis=1)
    x, y, z = np.moveaxis(lines, -1, 0)
    before_face = (y < -4.2) & (np.abs(x) < style['window'] - 1.2) & (z < 6.5) & (z > -8)
    at_throat = (y < 1) & (np.abs(x) < 3.4) & (z < -8) & (z > -15)
    astray = (before_face | at_throat).any(axis=1) & (style['window'] > 0)
    return trim(lines, z < cut[:, None])[fringe | ~astray]


def trim(lines, gone):
    """Cuts each strand where it is first gone, and spreads STEPS points over the rest."""
    gone[:, :3] = False
    end = np.where(gone.any(axis=1), gone.argmax(axis=1), lines.shape[1] - 1)
    at = np.linspace(0, 1, STEPS)[None] * end[:, None]
    low = np.minimum(at.astype(int), lines.shape[1] - 2)
    share = (at - low)[..., None]
    row = np.arange(len(lines))[:, None]
    return lines[row, low] * (1 - share) + lines[row, low + 1] * share


def combed(style, start, rng):
    """Walks along the skull towards a point: `crown` for the hair on top, `sides` for the rest."""
    count = len(start)
    top = np.clip((start[:, 2] - style['fade'] + rng.normal(0, 0.4, count)) / 2.5, 0, 1)
    blend = lambda a, b: np.asarray(b, float) + (
        np.asarray(a, float) - np.asarray(b, float)
    ) * top.reshape(-1, *([1] * np.ndim(a)))
    target = blend(style['crown'], style['sides'])
    if style['part'] is not None:
        target[:, 0] = np.where(
            (start[:, 0] < style['part']) & (top > 0), -np.abs(target[:, 0]) * 0.8, target[:, 0]
        )
    length = blend(style['length'][0], style['length'][1]) * rng.uniform(0.85, 1.08, count)
    lift = blend(style['lift'][0], style['lift'][1]) * rng.uniform(0.35, 1, count)
    positions, here = [start], start
    for i in range(1, STEPS):
        along = i / (STEPS - 1)
        normal = normalise((here - SKULL[0]) / SKULL[1] ** 2)
        towards = target - here
        left = np.linalg.norm(towards, axis=1)
        towards = normalise(towards - normal * (towards * normal).sum(-1, keepdims=True))
        step = np.minimum(length / (STEPS - 1), left * 0.2)
        here = here + towards * step[:, None]
        offset = (here - SKULL[0]) / SKULL[1]
        surface = SKULL[0] + offset / np.linalg.norm(offset, axis=1, keepdims=True) * SKULL[1]
        rise = 0.12 + lift * np.sin(np.pi * min(along * 1.15, 1) ** 0.7 * style['bow'])
        here = surface + normal * rise[:, None]
        positions.append(here)
    return np.stack(positions, axis=1)


def bun(centre, radius, rng, count=5000):
    """A knot: strands that run round it."""
    axis = normalise(rng.normal(size=(count, 3)) * np.array([0.5, 1, 0.5]))
    other = normalise(np.cross(axis, rng.normal(size=(count, 3))))
    third = np.cross(axis, other)
    turn = np.linspace(0, 4.2, STEPS)[None, :, None] + rng.uniform(0, 6.28, (count, 1, 1))
    size = radius * rng.uniform(0.82, 1.03, (count, 1, 1))
    return np.array(centre) + (other[:, None] * np.cos(turn) + third[:, None] * np.sin(turn)) * size


def clump(lines, rng, guides, strength, wave):
    """Gathers neighbours into locks towards their tips, and waves each lock."""
    chosen = lines[rng.choice(len(lines), guides, replace=False)]
    features = lambda rows: np.concatenate([rows[:, 0], rows[:, STEPS // 2] * 0.5], axis=1).astype(
        np.float32
    )
    guide = features(chosen)
    nearest = np.concatenate(
        [
            np.argmin((guide**2).sum(1)[None] - 2 * part @ guide.T, axis=1)
            for part in np.array_split(features(lines), 20)
        ]
    )
    along = np.linspace(0, 1, STEPS)[None, :, None]
    lines = lines + (chosen[nearest] - lines) * strength * along**0.8
    phase = rng.uniform(0, 6.28, (guides, 1, 2))[nearest]
    turns = rng.uniform(0.8, 1.25, (guides, 1, 1))[nearest]
    swing = [
        np.sin(along * 17 * turns + phase[..., :1]),
        np.cos(along * 15 * turns + phase[..., 1:]),
    ]
    return lines + np.concatenate([*swing, 0 * swing[0]], axis=-1) * wave * along**1.2


def grow(style, material, build=WOMAN, pose=np.eye(3), name='hair', seed=1, count=24000):
    rng = np.random.default_rng(seed)
    start = roots(count, rng)
    lines = falling(style, start, rng, build, pose) if style['falls'] else combed(style, start, rng)
    lines = clump(lines, rng, style['locks'], style['clump'], style['wave'])
    stray = rng.normal(0, 1, (len(lines), 1, 3)) * np.linspace(0, 1, STEPS)[None, :, None] ** 2
    lines = lines + stray * style['stray']
    if style['knot']:
        lines = np.concatenate([lines, bun(*style['knot'], rng)])
    return curves(lines, 0.034, material, name)


def curves(lines, radius, material, name):
    """Real hair curves, each with a fine tip; `lines` is strands × points × 3."""
    count, steps, _ = lines.shape
    source = bpy.data.meshes.new(name)
    source.vertices.add(count * steps)
    source.vertices.foreach_set('co', lines.astype(np.float32).ravel())
    index = np.arange(count * steps).reshape(count, steps)
    edges = np.stack([index[:, :-1], index[:, 1:]], axis=-1).reshape(-1, 2)
    source.edges.add(len(edges))
    source.edges.foreach_set('vertices', edges.astype(np.int32).ravel())
    holder = bpy.data.objects.new(f'{name}-lines', source)
    bpy.context.scene.collection.objects.link(holder)
    holder.hide_render = True

    group = bpy.data.node_groups.new(name, 'GeometryNodeTree')
    group.inputs.new('NodeSocketGeometry', 'Geometry')
    group.outputs.new('NodeSocketGeometry', 'Geometry')
    node = group.nodes.new
    link = group.links.new
    info = node('GeometryNodeObjectInfo')
    info.inputs['Object'].default_value = holder
    info.transform_space = 'RELATIVE'
    to_curve, set_radius, paint = (
        node('GeometryNodeMeshToCurve'),
        node('GeometryNodeSetCurveRadius'),
        node('GeometryNodeSetMaterial'),
    )
    along, taper = node('GeometryNodeSplineParameter'), node('ShaderNodeMapRange')
    taper.inputs['From Min'].default_value, taper.inputs['From Max'].default_value = 0.55, 1
    taper.inputs['To Min'].default_value, taper.inputs['To Max'].default_value = (
        radius,
        radius * 0.2,
    )
    paint.inputs['Material'].default_value = material
    link(info.outputs['Geometry'], to_curve.inputs[0])
    link(to_curve.outputs[0], set_radius.inputs[0])
    link(along.outputs['Factor'], taper.inputs['Value'])
    link(taper.outputs['Result'], set_radius.inputs['Radius'])
    link(set_radius.outputs[0], paint.inputs[0])
    link(paint.outputs[0], node('NodeGroupOutput').inputs[0])

    data = bpy.data.hair_curves.new(name)
    data.materials.append(material)
    hair = bpy.data.objects.new(name, data)
    bpy.context.scene.collection.objects.link(hair)
    hair.modifiers.new('grow', 'NODES').node_group = group
    return hair
