using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What all dragged things go by: where a finger is, how they follow it, and what lies under it.</summary>
internal sealed class DragController : Component
{
    public enum PasteTweenType { Move, Jump }

    // The members of these three are the names of drop zones.
    public enum DragSide { Right, Left }

    public enum PositionPaste { First, Second, Third }

    public enum SideAnimal { Up, Middle, Down }

    // Seconds in which a thing catches up with its finger.
    private const float FollowTime = 0.3f;

    private static readonly PerRun<Camera?> _currentCamera = new();
    private static readonly PerRun<Vector3> _cameraBorder = new();
    private static readonly PerRun<int> _dragTouches = new();
    private static readonly PerRun<Collider[]> _hits = new(() => new Collider[32]);

    public static Camera? currentCamera => _currentCamera.Value.Alive();

    /// <summary>The upper right corner of the picture, in the world.</summary>
    public static Vector3 cameraBorder => _cameraBorder.Value;

    /// <summary>Drags that keep the drop zones switched on.</summary>
    public static int dragTouches { get => _dragTouches.Value; set => _dragTouches.Value = value; }

    protected override void OnStart()
    {
        TakeCamera();
        // The last scene may have been left in the middle of a drag.
        dragTouches = 0;
    }

    public static void TakeCamera()
    {
        _currentCamera.Value = Camera.Main;
        _cameraBorder.Value = Camera.Main!.ToWorld(Screen.All.Max);
    }

    /// <summary>A pointer that has left the window counts as at its edge.</summary>
    public static Vector2 GetTouchWorldPosition(PointerEvent pointer) => currentCamera!.ToWorld(
        (Calc.Clamp(pointer.Position.X, 1, Screen.Width - 1), Calc.Clamp(pointer.Position.Y, 1, Screen.Height - 1)));

    /// <summary>Sets out anew towards the finger, until the thing's <see cref="SmoothDisplacement"/> is stopped.</summary>
    public static void FollowTouchOffset(Transform thing, PointerEvent pointer) =>
        (thing.Get<SmoothDisplacement>() ?? thing.SceneObject.Add(new SmoothDisplacement { _speed = FollowTime }))
            .SetPosition(GetTouchWorldPosition(pointer));

    /// <summary>
    /// Whether a drop zone of this name lies at the point. A <see cref="PositionProperty"/> goes before its object's name.
    /// </summary>
    public static bool RaycastDetect(string dropName, Vector2 point, out Collider? hit)
    {
        var hits = _hits.Value.AsSpan();
        foreach (var collider in hits[..ColliderQuery.OverlapPoint(point, hits)])
        {
            if (dropName != (collider.Get<PositionProperty>()?.tag ?? collider.SceneObject.Name))
                continue;
            hit = collider;
            return true;
        }
        hit = null;
        return false;
    }
}
