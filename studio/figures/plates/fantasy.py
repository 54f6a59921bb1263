import bpy
import numpy as np
from mathutils import Vector

import materials
import props
from body import MAN, WOMAN
from cast import LONG
from stage import camera, light
from studio import back, frame, plate, soft, split
from wardrobe import CREAM, actor, dress, kimono, suit


@plate
def accountant():
    gold = materials.plain('gold', (1.0, 0.62, 0.16), 0.24, 1.0)
    frames = lambda points, build: props.glasses(
        points, materials.plain('frame', (0.04, 0.02, 0.01), 0.3)
    )
    actor(
        'konatsu',
        suit((0.06, 0.035, 0.02), (0.35, 0.03, 0.03), CREAM),
        (0, 0, 4),
        10,
        pose=(-4, -6, 0),
        extra=frames,
        build=WOMAN,
        form=dict(smile=0.7),
    )

    def coin(place, rng):
        x, y, z = place
        top = -27 - 0.012 * x * x + rng.uniform(-7, 0)
        turn = rng.uniform(-0.8, 0.8, 2)
        bpy.ops.mesh.primitive_cylinder_add(
            radius=2.6, depth=0.45, location=(x, y, top), rotation=(*turn, 0), vertices=32
        )
        bpy.context.object.data.materials.append(gold)

    props.scatter(420, ((-34, 34), (-34, -8), (0, 0)), coin, 4)
    frame(150, -9)
    soft((1, 0.82, 0.5), (1, 0.55, 0.2), 1.1)


@plate
def dragon_lord():
    horn = materials.plain('horn', (0.02, 0.015, 0.015), 0.25)

    def horns(points, build):
        for side in (-1, 1):
            path = [
                (side * 4.6, -1, 11.5),
                (side * 7.5, 0, 15.5),
                (side * 9.6, 3, 19.5),
                (side * 9.4, 7, 23),
            ]
            for k, (a, b) in enumerate(zip(path, path[1:])):
                bpy.ops.mesh.primitive_cone_add(
                    radius1=1.5 - k * 0.45,
                    radius2=1.05 - k * 0.45,
                    depth=5.6,
                    location=np.mean([a, b], axis=0),
                    vertices=32,
                )

                bpy.context.object.rotation_euler = (
                    (Vector(b) - Vector(a)).to_track_quat('Z', 'Y').to_euler()
                )
                bpy.context.object.data.materials.append(horn)
                bpy.ops.object.shade_smooth()

    actor(
        'renji',
        kimono((0.03, 0.005, 0.01), (0.35, 0.2, 0.04)),
        (0, 0, 0),
        -10,
        pose=(6, 0, 0),
        extra=horns,
        style=LONG | dict(hem=-24, part=0),
        iris=(0.75, 0.32, 0.02),
        build=MAN,
    )
    frame(125, -3)
    split((1, 0.7, 0.35), (1, 0.25, 0.05), 1.1)


@plate
def golden_accountant():
    actor(
        'konatsu',
        dress((0.9, 0.55, 0.15), -25, False),
        (0, 0, 0),
        -14,
        pose=(-5, -6, 0),
        look=dict(skin=(0.98, 0.74, 0.36), lips=(0.8, 0.35, 0.1), blush=0.1),
        form=dict(openness=0.12, smile=0.2),
        colour=(0.75, 0.42, 0.08),
    )
    frame(112, -4)
    soft((1, 0.8, 0.45), (1, 0.65, 0.25), 1.0)


@plate
def saint():
    actor(
        'hibari',
        kimono((0.75, 0.8, 0.82), (0.3, 0.5, 0.55)),
        (0, 0, 0),
        14,
        pose=(-2, 6, 0),
        style=LONG | dict(fringe=5.0, fringe_width=0.6, hem=-30, wave=0.8),
        colour=(0.72, 0.68, 0.6),
        iris=(0.08, 0.25, 0.28),
        form=dict(smile=0.55),
    )
    frame(128, -7)
    soft((1, 0.92, 0.82), (0.6, 0.9, 1), 1.1)


@plate
def watchmaker():
    actor(
        'ito',
        dress((0.05, 0.02, 0.07), -22),
        (0, 0, 0),
        -12,
        pose=(4, -8, 0),
        style=LONG | dict(fringe=5.0, hem=-30),
        iris=(0.3, 0.12, 0.4),
    )
    frame(118, -5)
    back((0.85, 0.65, 1), 1.0, (1, 0.85, 0.7))
    light((-45, -75, 25), 42000, 30, (1, 0.9, 0.85))


@plate
def moon_inn():
    wood, tiles = materials.plain('wood', (0.1, 0.035, 0.02), 0.5), materials.plain(
        'tiles', (0.02, 0.04, 0.07), 0.35
    )
    paper, red = materials.plain('paper', (1.0, 0.56, 0.2), 0.8, emission=2.6), materials.plain(
        'lantern', (1.0, 0.09, 0.03), 0.6, emission=5
    )
    dust = materials.plain('dust', (0.42, 0.45, 0.52), 0.95, bump=1.0, bump_scale=0.05)
    props.ball((0, 330, -900), 905, dust, 128)
    level = 0
    for floor, width in enumerate((190, 156, 122, 88)):
        height = 44
        props.box((0, 0, level + height / 2), (width, width * 0.7, height), wood, 1)
        count = 8 - floor
        for k in range(count):
            x = (k - (count - 1) / 2) * width / count
            props.box((x, -width * 0.35 - 1, level + 22), (width / count * 0.74, 1.5, 28), paper)
            for bar in (-0.2, 0.2):
                props.box(
                    (x + bar * width / count, -width * 0.35 - 2.2, level + 22), (1.1, 1, 28), wood
                )
            props.box((x, -width * 0.35 - 2.2, level + 22), (width / count * 0.74, 1, 1.1), wood)
        props.box((0, -width * 0.35 - 8, level + 5), (width + 14, 2, 2), red)
        props.roof((0, 0, level + height), (width * 1.42, width * 1.14), 24, tiles, 0.42)
        for k in range(count + 1):
            x = (k - count / 2) * width * 1.22 / count
            props.ball((x, -width * 0.55, level + height - 7), 3.6, red, 16)
        level += height + 13
    props.rod((0, 0, level), (0, 0, level + 34), 1.6, wood)
    for side in (-1, 1):
        for k in range(5):
            props.ball((side * (34 + k * 8), -130 - k * 44, 9 - k * 3.5), 4.2, red, 16)
            props.rod(
                (side * (34 + k * 8), -130 - k * 44, -12 - k * 4),
                (side * (34 + k * 8), -130 - k * 44, 6 - k * 3.5),
                0.9,
                wood,
            )
    camera((0, -900, 60), (0, 0, 96), 62)
    light((-500, -300, 500), 9000000, 200, (0.6, 0.72, 1), target=(0, 0, 100))
    light((0, -330, 30), 500000, 80, (1, 0.6, 0.3), target=(0, 0, 60))
