"""Camera, light and rendering."""
from contextlib import contextmanager
from math import radians

import bpy
import cv2
from bpy_extras.object_utils import world_to_camera_view
from mathutils import Matrix, Vector


def clear(width=600, height=850, samples=64, world=(0.02, 0.02, 0.03)):
    bpy.ops.wm.read_factory_settings(use_empty=True)
    scene = bpy.context.scene
    scene.render.engine = 'CYCLES'
    scene.cycles.samples = samples
    scene.cycles.use_denoising = False
    scene.cycles.use_adaptive_sampling = True
    scene.cycles.adaptive_threshold = 0.02
    scene.cycles.caustics_reflective = scene.cycles.caustics_refractive = False
    scene.cycles.sample_clamp_indirect = 0.5
    scene.cycles.max_bounces = 5
    scene.render.resolution_x, scene.render.resolution_y = width, height
    scene.view_settings.view_transform = 'Filmic'
    scene.view_settings.look = 'Medium High Contrast'
    scene.world = bpy.data.worlds.new('world')
    scene.world.use_nodes = True
    scene.world.node_tree.nodes['Background'].inputs[0].default_value = (*world, 1)
    return scene


def aim(thing, place, target):
    thing.location = place
    thing.rotation_euler = (Vector(target) - Vector(place)).to_track_quat('-Z', 'Y').to_euler()
    bpy.context.scene.collection.objects.link(thing)
    return thing


def camera(place, target, lens=85, blur=None):
    data = bpy.data.cameras.new('camera')
    data.lens = lens
    data.clip_end = 10000
    if blur:
        data.dof.use_dof = True
        data.dof.focus_distance = (Vector(target) - Vector(place)).length
        data.dof.aperture_fstop = blur
    bpy.context.scene.camera = aim(bpy.data.objects.new('camera', data), place, target)


def light(place, energy, size=20, colour=(1, 1, 1), target=(0, 0, 0), gleam=True):
    """Without `gleam` it lights softly and does not mirror in eyes and skin."""
    data = bpy.data.lights.new('light', 'AREA')
    data.energy, data.size, data.color = energy, size, colour
    lamp = aim(bpy.data.objects.new('light', data), place, target)
    lamp.visible_glossy = gleam
    return lamp


@contextmanager
def placed(place=(0, 0, 0), turn=0, size=1):
    """What is built inside stands at a place, turned by degrees."""
    before = set(bpy.data.objects)
    yield
    bpy.context.view_layer.update()
    move = (
        Matrix.Translation(place) @ Matrix.Rotation(radians(turn), 4, 'Z') @ Matrix.Scale(size, 4)
    )
    for thing in set(bpy.data.objects) - before:
        thing.matrix_world = move @ thing.matrix_world


def render(path, still=None):
    """With the picture `still` of the same stage only the faces are rendered anew."""
    scene = bpy.context.scene
    left, right, bottom, top = 0, 1, 0, 1
    if still:
        corners = [
            world_to_camera_view(scene, scene.camera, head.matrix_world @ vertex.co)
            for head in bpy.data.objects
            if head.name.startswith('face')
            for vertex in head.data.vertices
        ]
        left, right = min(c.x for c in corners), max(c.x for c in corners)
        bottom, top = min(c.y for c in corners), max(c.y for c in corners)
        scene.render.use_border = True
        scene.render.border_min_x, scene.render.border_max_x = left, right
        scene.render.border_min_y, scene.render.border_max_y = bottom, top
    scene.render.filepath = path
    bpy.ops.render.render(write_still=True)
    picture = cv2.imread(path, cv2.IMREAD_UNCHANGED)
    picture[..., :3] = cv2.fastNlMeansDenoisingColored(picture[..., :3], None, 4, 8, 5, 15)
    if still:
        height, width = picture.shape[:2]
        rows = slice(max(0, int(height * (1 - top))) + 10, int(height * (1 - bottom)) - 10)
        columns = slice(max(0, int(width * left)) + 10, int(width * right) - 10)
        whole = cv2.imread(still, cv2.IMREAD_UNCHANGED)
        whole[rows, columns] = picture[rows, columns]
        picture = whole
    cv2.imwrite(path, picture)
