"""Neck, shoulders and what is worn on them, all cut from one surface of ellipses."""
import bpy
import numpy as np

# Height; half width, half depth and middle of the ellipse there.
WOMAN = np.array(
    [
        (-3, 4.6, 4.8, 3.6),
        (-8, 4.5, 4.8, 3.7),
        (-12, 4.8, 5.0, 4.1),
        (-14.5, 6.2, 5.4, 4.4),
        (-16.5, 10.5, 5.8, 4.5),
        (-18.3, 15.0, 6.2, 4.5),
        (-20.5, 17.6, 6.9, 4.4),
        (-24, 18.8, 7.8, 4.2),
        (-30, 18.6, 9.4, 3.8),
        (-38, 17.6, 10.8, 3.4),
        (-48, 16.4, 9.8, 3.6),
        (-60, 15.5, 9.5, 3.6),
    ]
)
MAN = WOMAN * np.array([1, 1.0, 1.0, 1]) + np.array([0, 0, 0, 0])
MAN[:, 1] = [5.7, 5.7, 6.2, 8.2, 13.0, 18.2, 21.4, 22.8, 22.8, 21.8, 20.0, 19.0]
MAN[:, 2] = [5.6, 5.6, 5.8, 6.2, 6.8, 7.4, 8.2, 9.2, 10.4, 10.8, 10.4, 10.0]
POWER = 2.25

# How far the finished body is raised towards the head.
SHOULDERS = 2.6


def section(build, height):
    heights = -build[:, 0]
    return [np.interp(-np.asarray(height, float), heights, build[:, k]) for k in (1, 2, 3)]


def front(build, x, height, off=0.0):
    """The depth of the chest at a place seen from the front."""
    wide, deep, middle = section(build, height)
    share = np.clip(np.abs(x) / (wide + off), 0, 1) ** POWER
    return middle - (deep + off) * (1 - share) ** (1 / POWER)


def smooth_heights(top, bottom, count):
    return np.linspace(top, bottom, count)


def shell(
    build,
    material,
    off=0.0,
    top=-3.0,
    bottom=-60.0,
    cut=None,
    thickness=0.0,
    name='body',
    folds=0.0,
    seed=0,
):
    """The surface between two heights, moved out by `off`; `cut(x, y, z)` is true where it is open."""
    around, levels = 160, 150
    angle = np.linspace(0, 2 * np.pi, around, endpoint=False)
    height = smooth_heights(top, bottom, levels)
    wide, deep, middle = (blur(row) for row in section(build, height))
    sine, cosine = np.sin(angle), np.cos(angle)
    power = 2 / POWER
    x = np.sign(sine) * np.abs(sine) ** power * (wide[:, None] + off)
    y = middle[:, None] - np.sign(cosine) * np.abs(cosine) ** power * (deep[:, None] + off)
    z = np.repeat(height[:, None], around, axis=1)
    if folds:
        rng = np.random.default_rng(seed)
        for _ in range(14):
            a, b, c = rng.normal(0, 0.28), rng.uniform(0.15, 0.5), rng.uniform(0, 6.28)
            wave = np.sin(x * b * 1.4 + z * a + c) * folds * rng.uniform(0.1, 0.35)
            x, y = x + wave * np.sin(angle), y - wave * np.cos(angle)
    points = np.stack([x, y, z], axis=-1).reshape(-1, 3)
    index = np.arange(levels * around).reshape(levels, around)
    faces = np.stack(
        [index[:-1], np.roll(index[:-1], -1, 1), np.roll(index[1:], -1, 1), index[1:]], axis=-1
    ).reshape(-1, 4)
    if cut is not None:
        centre = points[faces].mean(1)
        faces = faces[~cut(*centre.T)]
        points = relax(points, faces)
    return mesh(points, faces, material, name, thickness)


def relax(points, faces):
    """Turns the steps along a cut into a line."""
    edges = np.sort(np.concatenate([faces[:, [k, (k + 1) % 4]] for k in range(4)]), axis=1)
    edges, uses = np.unique(edges, axis=0, return_counts=True)
    rim = edges[uses == 1]
    for _ in range(12):
        total, count = np.zeros_like(points), np.zeros(len(points))
        for a, b in ((0, 1), (1, 0)):
            np.add.at(total, rim[:, a], points[rim[:, b]])
            np.add.at(count, rim[:, a], 1)
        on = count == 2
        points[on] = points[on] * 0.4 + total[on] / 2 * 0.6
    return points


def blur(row):
    padded = np.pad(row, 6, mode='edge')
    return np.convolve(padded, np.ones(13) / 13, mode='valid')


def mesh(points, faces, material, name, thickness=0.0, subdivide=0):
    data = bpy.data.meshes.new(name)
    data.from_pydata([tuple(p) for p in points], [], [tuple(map(int, f)) for f in faces])
    thing = bpy.data.objects.new(name, data)
    bpy.context.scene.collection.objects.link(thing)
    data.materials.append(material)
    for polygon in data.polygons:
        polygon.use_smooth = True
    if thickness:
        modifier = thing.modifiers.new('thick', 'SOLIDIFY')
        modifier.thickness = thickness
        modifier.offset = 1
    if subdivide:
        thing.modifiers.new('smooth', 'SUBSURF').render_levels = subdivide
    return thing


def band(path, width, material, thickness=0.5, name='band', lean=None):
    """A strip along a path; its breadth lies across the path and along `lean`, a vector or one for each point."""
    path = np.array(path, float)
    dense = np.stack(
        [
            np.interp(np.linspace(0, len(path) - 1, 60), np.arange(len(path)), path[:, k])
            for k in range(3)
        ],
        1,
    )
    dense = np.stack([blur(dense[:, k]) for k in range(3)], 1)
    lean = np.array(lean if lean is not None else (0, 0, 1), float)
    if lean.ndim == 2:
        lean = np.stack(
            [
                np.interp(np.linspace(0, len(path) - 1, 60), np.arange(len(path)), lean[:, k])
                for k in range(3)
            ],
            1,
        )
    else:
        lean = np.repeat(lean[None], 60, 0)
    lean /= np.linalg.norm(lean, axis=1, keepdims=True)
    width = np.interp(
        np.linspace(0, 1, 60), np.linspace(0, 1, np.size(width)), np.atleast_1d(width)
    )[:, None]
    rows = np.stack([dense + lean * width * t for t in np.linspace(-0.5, 0.5, 5)], axis=1)
    index = np.arange(300).reshape(60, 5)
    faces = np.stack([index[:-1, :-1], index[:-1, 1:], index[1:, 1:], index[1:, :-1]], -1).reshape(
        -1, 4
    )
    return mesh(rows.reshape(-1, 3), faces, material, name, thickness, 1)


def patch(build, outline, material, off=1.0, thickness=0.35, name='patch'):
    """A flat shape, drawn as seen from the front, laid upon the chest."""
    import bmesh

    work = bmesh.new()
    corners = [work.verts.new((x, 0, z)) for x, z in outline]
    work.faces.new(corners)
    bmesh.ops.triangulate(work, faces=work.faces)
    for _ in range(4):
        bmesh.ops.subdivide_edges(
            work,
            edges=[e for e in work.edges if e.calc_length() > 0.8],
            cuts=1,
            use_grid_fill=False,
        )
        bmesh.ops.triangulate(work, faces=work.faces)
    for vertex in work.verts:
        vertex.co.y = float(front(build, vertex.co.x, vertex.co.z, off))
    data = bpy.data.meshes.new(name)
    work.to_mesh(data)
    work.free()
    thing = bpy.data.objects.new(name, data)
    bpy.context.scene.collection.objects.link(thing)
    data.materials.append(material)
    for polygon in data.polygons:
        polygon.use_smooth = True
    modifier = thing.modifiers.new('thick', 'SOLIDIFY')
    modifier.thickness = thickness
    modifier.offset = -1
    return thing


def suit(build, cloth, shirt, tie, opening=6.5):
    """Jacket, shirt and tie. Without a tie the collar stands open."""
    low = -37.0
    vee = lambda z: np.interp(-z, [13, 17, -low], [5.2, opening, 0.0])
    throat = -13.0 if tie else -17.5
    shell(
        build,
        shirt,
        0.5,
        -12.2,
        -60,
        None
        if tie
        else lambda x, y, z: (y < 3.5) & (np.abs(x) < np.interp(-z, [12, -throat], [3.4, 0])),
        0.25,
        'shirt',
    )
    shell(
        build,
        cloth,
        1.3,
        -13.2,
        -60,
        lambda x, y, z: (y < 4) & (np.abs(x) < vee(z)) & (z > low),
        0.5,
        'jacket',
        folds=0.25,
    )
    for side in (-1, 1):
        lapel = [
            (5.4, -14.5),
            (opening + 4.8, -19.5),
            (opening + 3.6, -21.0),
            (opening + 5.2, -22.3),
            (3.4, -34),
            (0.2, low),
            (opening * 0.62, -24),
            (opening, -18),
        ]
        patch(build, [(side * x, z) for x, z in lapel], cloth, 2.1, 0.45, 'lapel')
        collar = [(0.3, throat - 0.5), (4.9, -11.3), (6.6, -13.0), (3.9, -18.6)]
        patch(build, [(side * x, z) for x, z in collar], shirt, 1.5, 0.3, 'collar')
    if tie:
        patch(
            build,
            [(-1.5, -13.8), (1.5, -13.8), (1.05, -16.6), (-1.05, -16.6)],
            tie,
            2.1,
            0.8,
            'knot',
        )
        patch(
            build,
            [(-1.0, -16.4), (1.0, -16.4), (2.5, -34), (2.4, -58), (-2.4, -58), (-2.5, -34)],
            tie,
            1.5,
            0.4,
            'tie',
        )


def kimono(build, cloth, lining, obi=None):
    """The left side lies over the right, as the living wear it."""
    shell(
        build,
        cloth,
        1.2,
        -14.0,
        -60,
        lambda x, y, z: (y < 3.5) & (np.abs(x) < np.interp(-z, [14, 27], [9.0, 0])),
        0.5,
        'kimono',
        folds=0.3,
    )
    for layer, (material, off, width) in enumerate(((lining, 1.0, 4.2), (cloth, 1.9, 4.6))):
        for side in (1, -1):
            over = off + (0.7 if side == 1 else 0)
            path, lean = [(0, 11.0 - layer * -0.3, -11.5)], [(0, 0.25, 1)]
            path.append((side * 5.5, 8.5, -12.2))
            lean.append((side * 0.2, 0.3, 1))
            crossing = [
                (6.2, -14.6),
                (4.3, -18.0),
                (1.4, -22.5),
                (-2.4, -27.5),
                (-6.8, -34.0),
                (-11.0, -41.0),
            ]
            for x, z in crossing if layer else crossing[:3]:
                shift = layer * 1.1
                path.append((side * (x + shift), float(front(build, x, z, over)), z - layer * 0.6))
                lean.append((side * 0.75, 0.0 if z < -16 else 0.25, 0.62))
            band(path, width, material, 0.45, 'collar', lean)
    if obi:
        shell(build, obi, 2.6, -44, -60, None, 0.5, 'obi')


def dress(build, cloth, depth=-27.0, straps=True):
    edge = lambda x, z: z > np.interp(
        np.abs(x), [0, 5, 11, 13, 20], [depth, depth + 1.5, depth + 5.0, depth + 6.5, depth + 5]
    )
    strap = lambda x: (np.abs(np.abs(x) - 11.2) < 1.1) if straps else (x > 1e9)
    shell(
        build,
        cloth,
        0.7,
        -14,
        -60,
        lambda x, y, z: edge(x, z) & ~strap(x),
        0.35,
        'dress',
        folds=0.2,
    )


def sweater(build, cloth, neck=-13.5):
    """A round neck; nearer to -8 it becomes a roll-neck."""
    shell(build, cloth, 1.3, neck, -60, None, 0.6, 'sweater', folds=0.35)
    wide, deep, middle = section(build, neck)
    ring = [
        (np.sin(a) * (wide + 1.5), middle - np.cos(a) * (deep + 1.5), neck)
        for a in np.linspace(np.pi, 3 * np.pi, 24)
    ]
    band(ring, 2.0, cloth, 0.9, 'collar')


def sailor(build, cloth, collar, scarf):
    shell(
        build,
        cloth,
        1.1,
        -13.5,
        -60,
        lambda x, y, z: (y < 3.5) & (np.abs(x) < np.interp(-z, [13, 28], [6.5, 0])),
        0.4,
        'blouse',
        folds=0.3,
    )
    for side in (-1, 1):
        flap = [(5.6, -14.2), (12.5, -18.2), (11.0, -22.5), (0.3, -29.5), (3.2, -22)]
        patch(build, [(side * x, z) for x, z in flap], collar, 1.9, 0.35, 'collar')
        tail = [(0, -28.2), (2.2, -28.6), (5.2, -43), (1.6, -41)]
        patch(build, [(side * x, z) for x, z in tail], scarf, 2.8, 0.5, 'scarf')
    patch(
        build, [(-1.7, -27.2), (1.7, -27.2), (1.5, -30.4), (-1.5, -30.4)], scarf, 3.2, 0.9, 'knot'
    )
