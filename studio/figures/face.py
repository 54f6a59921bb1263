"""Forms a face and its head from the neutral one."""
import bmesh
import bpy
import numpy as np

from hair import SKULL
from landmarks import (
    LEFT_EYE,
    LOWER_INNER,
    MOUTH_CORNERS,
    OUTLINE,
    RIGHT_EYE,
    UPPER_INNER,
    neutral_face,
)


def shape_face(form):
    """The neutral points, moved by a form: proportions and expression."""
    points, uv, triangles = neutral_face()
    points = points.copy()
    start = points.copy()

    def pull(landmark, move, radius):
        distance = np.linalg.norm(start - start[landmark], axis=1)
        points[:] += np.exp(-((distance / radius) ** 2))[:, None] * np.array(move)

    def scale(centre, factors, radius):
        distance = np.linalg.norm(start - centre, axis=1)
        weight = np.exp(-((distance / radius) ** 4))[:, None]
        points[:] += (start - centre) * (np.array(factors) - 1) * weight

    up = start[:, 2]
    for eye, side in ((RIGHT_EYE, -1), (LEFT_EYE, 1)):
        centre = start[eye].mean(0)
        scale(centre, (form['eyes'], 1, form['eyes'] * form['openness']), 2.3)
        outer = eye[0] if side < 0 else eye[8]
        pull(outer, (0, 0, form['tilt']), 1.4)
    scale(start[4], (form['nose'], 0.9, 1), 2.4)
    pull(4, (0, form['nose_depth'], form['nose_up']), 1.6)
    for bridge in (168, 6):
        pull(bridge, (0, form['bridge'], 0), 1.8)
    for brow in (105, 334, 107, 336):
        pull(brow, (0, 0, -form['straight'] * 0.4), 1.5)
    mouth = start[[13, 14]].mean(0)
    scale(mouth, (form['mouth'], 1, form['lips']), 2.6)

    jaw = np.clip((1.5 - up) / 11, 0, 1)
    points[:, 0] *= form['width'] * (1 - (1 - form['jaw']) * jaw**1.2)
    points[:, 2] -= form['chin'] * jaw**2

    for corner in (61, 291):
        side = -1 if corner == 61 else 1
        pull(corner, (side * 0.35 * form['smile'], 0.15 * form['smile'], 0.55 * form['smile']), 1.5)
    for cheek in (50, 280):
        pull(cheek, (0, -0.2 * form['smile'], 0.3 * form['smile']), 2.2)
    for inner in (107, 336):
        pull(inner, (0, 0, -0.5 * form['frown']), 1.8)
    close_mouth(points, form['part'])
    return points, uv, triangles


def close_mouth(points, part):
    for upper, lower in zip(UPPER_INNER, LOWER_INNER):
        middle = (points[upper] + points[lower]) / 2
        depth = max(points[upper][1], points[lower][1])
        gap = part * (1 - (abs(middle[0]) / 2.4) ** 2)
        points[upper] = (middle[0], depth, middle[2] + 0.05 + gap * 0.35)
        points[lower] = (middle[0], depth, middle[2] - 0.03 - gap * 0.65)


def build_head(form, name='face'):
    """The mesh of face and skull; also gives back the shaped points."""
    points, uv, triangles = shape_face(form)
    right, left = set(RIGHT_EYE), set(LEFT_EYE)
    faces = [list(map(int, t)) for t in triangles if not (set(t) <= right or set(t) <= left)]
    if form['part'] > 0.02:
        inner = set(UPPER_INNER + LOWER_INNER + MOUTH_CORNERS)
        faces = [face for face in faces if not set(face) <= inner]
    vertices = [tuple(point) for point in points]
    coordinates = [tuple(pair) for pair in uv]

    def ring(previous, positions, closed=True):
        base = len(vertices)
        vertices.extend(map(tuple, positions))
        coordinates.extend(coordinates[i] for i in previous)
        count = len(previous)
        for i in range(count if closed else count - 1):
            j = (i + 1) % count
            faces.append([previous[i], previous[j], base + j, base + i])
        return list(range(base, base + count))

    for eye in (RIGHT_EYE, LEFT_EYE):
        rim = points[eye]
        centre = rim.mean(0)
        inside = rim + (centre - rim) * 0.03 + np.array([0, 0.12, 0])
        ring(ring(eye, inside), rim + (centre - rim) * 0.0 + np.array([0, 0.7, 0]))

    edge = points[OUTLINE]
    centre, radii = SKULL
    apex = centre + np.array([0, 0.4, radii[2]])
    last = list(OUTLINE)
    for share, back, narrow in (
        (0.1, 1.6, 0.93),
        (0.28, 4.0, 0.86),
        (0.6, 7.0, 0.72),
        (0.93, 9.5, 0.5),
    ):
        over = edge * (1 - share) + apex * share - centre
        over = centre + over / np.linalg.norm(over / radii, axis=1, keepdims=True) * 0.968
        under = edge.copy()
        under[:, 0] *= narrow
        under[:, 1] = np.maximum(edge[:, 1], -3) * (1 - back / 12) + back
        under[:, 2] = -1 + (edge[:, 2] + 1) * narrow
        blend = np.clip((edge[:, 2:] + 3.5) / 3, 0, 1)
        last = ring(last, over * blend + under * (1 - blend))

    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata(vertices, [], faces)
    head = bpy.data.objects.new(name, mesh)
    bpy.context.scene.collection.objects.link(head)

    layer = mesh.uv_layers.new(name='skin')
    for loop in mesh.loops:
        u, v = coordinates[loop.vertex_index]
        layer.data[loop.index].uv = (u, 1 - v)

    work = bmesh.new()
    work.from_mesh(mesh)
    bmesh.ops.recalc_face_normals(work, faces=work.faces)
    bmesh.ops.join_triangles(
        work,
        faces=work.faces,
        angle_face_threshold=1.0,
        angle_shape_threshold=1.2,
        cmp_seam=False,
        cmp_sharp=False,
        cmp_uvs=False,
        cmp_vcols=False,
        cmp_materials=False,
    )
    work.to_mesh(mesh)
    work.free()
    for polygon in mesh.polygons:
        polygon.use_smooth = True
    modifier = head.modifiers.new('smooth', 'SUBSURF')
    modifier.levels = modifier.render_levels = 3
    return head, points
