"""Things that people wear or hold, and things that are a picture by themselves."""
import bpy
import numpy as np

import materials
from body import band, mesh


def dome(centre, radii, material, opening=None, thickness=0.4, name='dome', rows=90, around=180):
    """An ellipsoid, open where `opening(x, y, z)` of the unit sphere is true; -y is the front."""
    angle, height = np.meshgrid(
        np.linspace(0, 2 * np.pi, around, endpoint=False), np.linspace(0.02, np.pi - 0.02, rows)
    )
    unit = np.stack(
        [np.sin(height) * np.sin(angle), -np.sin(height) * np.cos(angle), np.cos(height)], -1
    )
    points = (np.array(centre) + unit * np.array(radii)).reshape(-1, 3)
    index = np.arange(rows * around).reshape(rows, around)
    faces = np.stack(
        [index[:-1], np.roll(index[:-1], -1, 1), np.roll(index[1:], -1, 1), index[1:]], -1
    ).reshape(-1, 4)
    if opening:
        from body import relax

        faces = faces[~opening(*unit.reshape(-1, 3)[faces].mean(1).T)]
        points = relax(points, faces)
    return mesh(points, faces, material, name, thickness)


def ball(place, radius, material, segments=32):
    bpy.ops.mesh.primitive_uv_sphere_add(
        radius=radius, location=place, segments=segments, ring_count=segments // 2
    )
    bpy.ops.object.shade_smooth()
    bpy.context.object.data.materials.append(material)
    return bpy.context.object


def box(place, size, material, bevel=0.0, turn=(0, 0, 0)):
    bpy.ops.mesh.primitive_cube_add(size=1, location=place, rotation=turn)
    thing = bpy.context.object
    thing.scale = size
    bpy.ops.object.transform_apply(location=False, rotation=False, scale=True)
    thing.data.materials.append(material)
    if bevel:
        modifier = thing.modifiers.new('bevel', 'BEVEL')
        modifier.width, modifier.segments = bevel, 4
        bpy.ops.object.shade_smooth()
        thing.data.use_auto_smooth = True
    return thing


def rod(start, end, radius, material, sides=24):
    from mathutils import Vector

    start, end = Vector(start), Vector(end)
    bpy.ops.mesh.primitive_cylinder_add(
        radius=radius, depth=(end - start).length, location=(start + end) / 2, vertices=sides
    )
    thing = bpy.context.object
    thing.rotation_euler = (end - start).to_track_quat('Z', 'Y').to_euler()
    bpy.ops.object.shade_smooth()
    thing.data.use_auto_smooth = True
    thing.data.materials.append(material)
    return thing


def ring(place, radius, thickness, material, turn=(0, 0, 0)):
    bpy.ops.mesh.primitive_torus_add(
        location=place,
        rotation=turn,
        major_radius=radius,
        minor_radius=thickness,
        major_segments=96,
        minor_segments=24,
    )
    bpy.ops.object.shade_smooth()
    bpy.context.object.data.materials.append(material)
    return bpy.context.object


def umbrella(top, radius, material, turn=(0, 0, 0), ribs=8):
    """Scalloped between its ribs; `top` is the ferrule."""

    angle, out = np.meshgrid(
        np.linspace(0, 2 * np.pi, 160, endpoint=False), np.linspace(0.001, 1, 40)
    )
    sag = np.abs(np.sin(angle * ribs / 2))
    reach = out * (1 - 0.07 * sag * out**2)
    points = (
        np.stack(
            [
                reach * np.sin(angle),
                reach * np.cos(angle),
                -0.42 * reach**2.2 + 0.035 * sag * out**2,
            ],
            -1,
        )
        * radius
    )
    steel = materials.plain('steel', (0.35, 0.36, 0.4), 0.3, 1.0)
    index = np.arange(160 * 40).reshape(40, 160)
    faces = np.stack(
        [index[:-1], index[1:], np.roll(index[1:], -1, 1), np.roll(index[:-1], -1, 1)], -1
    ).reshape(-1, 4)
    before = set(bpy.data.objects)
    mesh(points.reshape(-1, 3), faces, material, 'canopy', 0.1)
    for k in range(ribs):
        a = 2 * np.pi * k / ribs
        line = [
            (r * np.sin(a) * radius, r * np.cos(a) * radius, -0.42 * r**2.2 * radius - 0.3)
            for r in np.linspace(0.02, 1, 12)
        ]
        band(line, 0.25, steel, 0.25)
    rod((0, 0, radius * 0.08), (0, 0, -radius * 1.3), 0.35, steel)
    for thing in set(bpy.data.objects) - before:
        thing.matrix_world = placed_at(top, turn) @ thing.matrix_world


def placed_at(place, turn):
    from mathutils import Euler, Matrix

    return Matrix.Translation(place) @ Euler(turn).to_matrix().to_4x4()


def flower(place, size, material, facing=(0, -1, 0), petals=110, seed=0, curl=0.75):
    """A chrysanthemum: rings of narrow petals that close towards the middle."""
    from mathutils import Vector

    rng = np.random.default_rng(seed)
    turn = Vector(facing).to_track_quat('Z', 'Y').to_matrix().to_4x4()
    points, faces = [], []
    for k in range(petals):
        share = k / petals
        angle = k * 2.39996
        length = size * (0.3 + 0.7 * share) * rng.uniform(0.92, 1.05)
        rise = (1 - share) * 1.25 + 0.12
        width = size * 0.085 * (0.7 + 0.5 * share)
        base = len(points)
        for t in np.linspace(0, 1, 9):
            out = length * t * np.cos(rise * (1 - t * 0.35))
            up = length * t * np.sin(rise) * (1 - curl * 0.35 * t) + size * 0.12 * (1 - share)
            breadth = width * np.sin(np.pi * min(0.12 + t * 0.85, 1)) ** 0.7
            for s, cup in ((-1, 0.35), (0, 0), (1, 0.35)):
                points.append(
                    (
                        np.cos(angle) * out - np.sin(angle) * s * breadth,
                        np.sin(angle) * out + np.cos(angle) * s * breadth,
                        up + cup * breadth,
                    )
                )
        for row in range(8):
            for col in range(2):
                a = base + row * 3 + col
                faces.append((a, a + 1, a + 4, a + 3))
    thing = mesh(points, faces, material, 'flower', 0.02, 1)
    from mathutils import Matrix

    thing.matrix_world = Matrix.Translation(place) @ turn
    return thing


def pearls(build, material, drop=-19.0, size=0.62):
    from body import SHOULDERS, front

    for a in np.linspace(-1, 1, 46):
        x = a * 7.4
        z = drop + 5.6 * abs(a) ** 2.2
        ball(
            (x, float(front(build, x, z, 1.0)), z + SHOULDERS),
            size * (1.15 - 0.3 * abs(a)),
            material,
            20,
        )


def glasses(points, material):
    for eye, side in ((468, -1), (468, 1)):
        centre = (side * 3.35, points[168][1] - 0.9, points[33][2] + 0.1)
        ring(centre, 2.35, 0.13, material, (np.pi / 2, 0, side * 0.14))
        rod(
            (side * 5.6, centre[1] + 0.3, centre[2] + 0.4),
            (side * 7.9, 3.4, centre[2] + 0.6),
            0.13,
            material,
        )
    rod(
        (-1.05, points[168][1] - 1.05, points[33][2] + 0.5),
        (1.05, points[168][1] - 1.05, points[33][2] + 0.5),
        0.13,
        material,
    )


def fox_mask(place, material_of, turn=(0, 0, 0), size=1.0):
    """The neutral face, drawn to a snout, with ears."""
    from landmarks import neutral_face

    points, uv, triangles = neutral_face()
    points = points.copy()
    distance = np.linalg.norm(points - points[4], axis=1)
    points += np.exp(-((distance / 4.2) ** 2))[:, None] * np.array([0, -3.4, -1.2])
    lower = np.clip((-points[:, 2]) / 9, 0, 1)
    points[:, 0] *= 1 - 0.45 * lower
    points[:, 2] += 1.6 * lower
    before = set(bpy.data.objects)
    mask = mesh(points, triangles, material_of(uv), 'mask', 0.3, 2)
    layer = mask.data.uv_layers.new(name='skin')
    for loop in mask.data.loops:
        u, v = uv[loop.vertex_index]
        layer.data[loop.index].uv = (u, 1 - v)
    white, red = materials.plain('white', (0.85, 0.82, 0.76), 0.35), materials.plain(
        'red', (0.5, 0.02, 0.02), 0.4
    )
    for side in (-1, 1):
        for scale, paint, forward in ((1, white, 0), (0.6, red, -0.45)):
            tip, inner, outer = (
                (side * 6.4, 0.5, 15.0),
                (side * 1.8, -3.6, 8.0),
                (side * 7.0, -0.6, 6.2),
            )
            middle = np.mean([tip, inner, outer], axis=0)
            corner = [
                middle + (np.array(p) - middle) * scale + np.array([0, forward, 0])
                for p in (tip, inner, outer)
            ]
            mesh(corner, [(0, 1, 2)], paint, 'ear', 0.3)
    move = placed_at(place, turn)
    for thing in set(bpy.data.objects) - before:
        thing.matrix_world = move @ thing.matrix_world
        thing.scale = [s * size for s in thing.scale]


def scatter(count, spread, shapes, seed=0):
    """Calls `shapes(place, rng)` at places in a box given as ((x, x), (y, y), (z, z))."""
    rng = np.random.default_rng(seed)
    low, high = np.array(spread, float).T
    for _ in range(count):
        shapes(tuple(rng.uniform(low, high)), rng)


def roof(centre, size, rise, material, curl=0.18):
    """A hipped roof whose corners turn up."""
    across, along = np.meshgrid(np.linspace(-1, 1, 41), np.linspace(-1, 1, 41))
    edge = np.maximum(np.abs(across), np.abs(along))
    corner = (np.abs(across) * np.abs(along)) ** 2.2
    height = rise * ((1 - edge) ** 1.25 + curl * corner)
    points = np.stack([across * size[0] / 2, along * size[1] / 2, height], -1).reshape(
        -1, 3
    ) + np.array(centre)
    index = np.arange(41 * 41).reshape(41, 41)
    faces = np.stack([index[:-1, :-1], index[:-1, 1:], index[1:, 1:], index[1:, :-1]], -1).reshape(
        -1, 4
    )
    return mesh(points, faces, material, 'roof', size[0] * 0.018)
