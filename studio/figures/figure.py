"""A person from the shoulders up: face, eyes, brows, lashes, hair."""
from math import radians

import bpy
import numpy as np
from mathutils import Euler, Matrix, Vector
from mathutils.bvhtree import BVHTree

import hair
import materials
from body import WOMAN as WOMAN_BODY
from body import band, mesh, relax
from face import build_head
from landmarks import LEFT_BROW, LEFT_EYE, LEFT_LID, RIGHT_BROW, RIGHT_EYE, RIGHT_LID, neutral_face
from skin import paint_skin

WOMAN = dict(
    eyes=1.22,
    openness=1.2,
    tilt=0.3,
    nose=0.8,
    nose_depth=0.25,
    nose_up=0.25,
    mouth=0.92,
    lips=1.12,
    width=0.93,
    jaw=0.8,
    chin=-0.9,
    smile=0.1,
    frown=0.0,
    part=0.0,
    bridge=0.35,
    straight=0.9,
    brows=240,
    lashes=70,
)
MAN = dict(
    eyes=1.1,
    openness=1.0,
    tilt=0.0,
    nose=0.92,
    nose_depth=0.0,
    nose_up=0.1,
    mouth=0.96,
    lips=0.9,
    width=0.95,
    jaw=0.93,
    chin=-0.1,
    smile=0.0,
    frown=0.2,
    part=0.0,
    bridge=0.2,
    straight=1.2,
    brows=420,
    lashes=40,
)
SKIN = dict(
    skin=(0.93, 0.76, 0.66),
    blush=0.35,
    shadow=(0.6, 0.35, 0.32),
    eyeshadow=0.3,
    liner=0.9,
    lips=(0.74, 0.25, 0.26),
    lipstick=0.7,
    brow=(0.2, 0.13, 0.1),
)


def person(
    style,
    form=WOMAN,
    look=SKIN,
    colour=None,
    shade=(0.02, 0.014, 0.01),
    iris=(0.1, 0.045, 0.02),
    build=WOMAN_BODY,
    gaze=(0, -90, 0),
    pose=(0, 0, 0),
    seed=1,
):
    """`pose` holds the head: degrees of nod, tilt and turn. Gives back the shaped points."""
    turned = Euler([radians(angle) for angle in pose]).to_matrix()
    rotation = np.array(turned)
    gaze = (np.array(gaze) - hair.NECK) @ rotation + hair.NECK
    before = set(bpy.data.objects)

    head, points = build_head(form)
    head.data.materials.append(
        materials.painted(lambda path: paint_skin(neutral_face()[1], look, path))
    )
    surface = surface_of(head)
    for ring in (RIGHT_EYE, LEFT_EYE):
        eye(points[ring], iris, gaze, 0.5 if form['openness'] < 0.4 else 0)
    if form['part'] > 0.02:
        mouth(points)
    for side in (-1, 1):
        ear(side, form['width'], materials.plain_skin(look['skin']))
    scalp(materials.plain('scalp', shade, 0.8))
    rng = np.random.default_rng(seed)
    brows(points, surface, rng, colour, form['brows'])
    lashes(points, rng, materials.hair(1.0, 0.2), form['lashes'])
    hair.grow(style, colour, build, rotation, seed=seed)

    neck = Vector(hair.NECK)
    hold = Matrix.Translation(neck) @ turned.to_4x4() @ Matrix.Translation(-neck)
    bpy.context.view_layer.update()
    for part in set(bpy.data.objects) - before:
        part.matrix_world = hold @ part.matrix_world
    return points


def scalp(material):
    """Under the hair the skull has its tone."""
    angle, height = np.meshgrid(
        np.linspace(0, 2 * np.pi, 300, endpoint=False), np.linspace(0.01, np.pi * 0.8, 200)
    )
    unit = np.stack(
        [np.sin(height) * np.sin(angle), np.sin(height) * np.cos(angle), np.cos(height)], -1
    )
    points = (hair.SKULL[0] + unit * hair.SKULL[1] * 0.985).reshape(-1, 3)
    index = np.arange(200 * 300).reshape(200, 300)
    faces = np.stack(
        [index[:-1], np.roll(index[:-1], -1, 1), np.roll(index[1:], -1, 1), index[1:]], -1
    ).reshape(-1, 4)
    middle = points[faces].mean(1)
    edge = np.interp(np.abs(hair.azimuth_of(middle)), *hair.HAIRLINE)
    faces = faces[middle[:, 2] > edge + 0.8]
    return mesh(relax(points, faces), faces, material, 'scalp')


def mouth(points):
    corner, lip = points[78], points[13]
    arc = [
        (x, lip[1] + 0.75 + (x / corner[0]) ** 2 * 1.2)
        for x in np.linspace(corner[0], -corner[0], 14)
    ]
    band(
        [(x, y, lip[2] - 0.1) for x, y in arc],
        1.0,
        materials.plain('teeth', (0.75, 0.7, 0.64), 0.3),
        0.2,
    )
    band(
        [(x, y + 0.9, lip[2] - 0.4) for x, y in arc],
        4.0,
        materials.plain('throat', (0.05, 0.005, 0.005), 0.9),
        0.2,
    )


def ear(side, width, material):
    """A disc with a raised rim, a hollow and a lobe."""
    radius, angle = np.meshgrid(
        np.linspace(0, 1, 26), np.linspace(0, 2 * np.pi, 48, endpoint=False), indexing='ij'
    )
    up, back = np.cos(angle), np.sin(angle)
    size = 1 - 0.16 * np.clip(-up, 0, 1) ** 2
    height = radius * up * 3.1 * size
    depth = radius * back * 1.75 * (1 - 0.28 * np.clip(-up, 0, 1))
    rim = np.exp(-(((radius - 0.86) / 0.1) ** 2)) * (0.5 + 0.35 * np.clip(back + up, -0.4, 1))
    fold = np.exp(-(((radius - 0.52) / 0.12) ** 2)) * np.clip(back, 0, 1) * 0.45
    hollow = -np.exp(-((radius / 0.36) ** 2)) * 0.55
    edge = -np.clip(radius - 0.93, 0, 1) * 9
    out = 0.5 + rim + fold + hollow + edge + (depth + 1.6) * 0.32
    points = np.stack([side * (7.05 * width + out), 3.6 + depth, 0.9 + height], axis=-1).reshape(
        -1, 3
    )
    index = np.arange(26 * 48).reshape(26, 48)
    faces = np.stack(
        [index[:-1], np.roll(index[:-1], -1, 1), np.roll(index[1:], -1, 1), index[1:]], -1
    ).reshape(-1, 4)
    return mesh(points, faces, material, 'ear', 0.0, 1)


def surface_of(head):
    graph = bpy.context.evaluated_depsgraph_get()
    return BVHTree.FromObject(head, graph)


def eye(ring, colour, gaze, back=0.0, radius=1.45):
    centre = ring.mean(0) + np.array([0, radius * 0.86 + back, 0])
    bpy.ops.mesh.primitive_uv_sphere_add(radius=1, segments=64, ring_count=32, location=centre)
    ball = bpy.context.object
    ball.scale = (radius,) * 3
    # An eye turns only so far before its iris is lost behind the lids.
    look = Vector(gaze) - Vector(centre)
    look = Vector(
        (max(-0.42, min(0.42, look.x / abs(look.y))), -1, max(-0.2, min(0.2, look.z / abs(look.y))))
    )
    ball.rotation_euler = look.to_track_quat('-Y', 'Z').to_euler()
    bpy.ops.object.shade_smooth()
    ball.data.materials.append(materials.iris(colour))
    return ball


def brows(points, surface, rng, material, count):
    lines = []
    for brow, side in ((RIGHT_BROW, -1), (LEFT_BROW, 1)):
        upper = np.array([points[a] for a, _ in brow])
        lower = np.array([points[b] for _, b in brow])
        for _ in range(count):
            along = rng.uniform(0, 4)
            index = min(int(along), 3)
            blend = lambda row: row[index] + (row[index + 1] - row[index]) * (along - index)
            across = 0.5 + rng.normal(0, 0.2) * (0.5 + 0.13 * along)
            root = blend(lower) + (blend(upper) - blend(lower)) * across
            outward = upper[0] - upper[4]
            lead = outward / np.linalg.norm(outward) + np.array(
                [0, 0, 0.9 * (along / 4) ** 2 + 0.15]
            )
            lead[2] -= (across - 0.5) * 0.8
            size = rng.uniform(0.55, 0.95)
            line = []
            for step in np.linspace(0, 1, 6):
                place = Vector(root + lead * size * step)
                near, normal, _, _ = surface.find_nearest(place)
                line.append(np.array(near + normal * (0.03 + 0.05 * step)))
            lines.append(line)
    return hair.curves(np.array(lines), 0.028, material, 'brows')


def lashes(points, rng, material, count):
    lines = []
    for lid, ring in ((RIGHT_LID, RIGHT_EYE), (LEFT_LID, LEFT_EYE)):
        rim = points[lid]
        centre = points[ring].mean(0)
        for _ in range(count):
            along = rng.uniform(0.2, 7.8)
            index = int(along)
            root = rim[index] + (rim[index + 1] - rim[index]) * (along - index)
            out = root - centre
            fan = np.array([out[0] * 0.5, -0.8, 0.0])
            size = rng.uniform(0.38, 0.62) * (1.2 - along / 12)
            line = [
                root
                + np.array([0, -0.02, 0])
                + fan * size * t
                + np.array([0, 0, 0.75]) * size * t**2
                for t in np.linspace(0, 1, 7)
            ]
            lines.append(line)
    return hair.curves(np.array(lines), 0.022, material, 'lashes')
