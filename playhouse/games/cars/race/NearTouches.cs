using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>
/// Makes each small thing along the road 120 px to hit: a finger that lands on nothing touches the nearest one that is so near. Larger
/// colliders would cover those beside them.
/// </summary>
internal sealed class NearTouches : Component
{
    private const float Fingertip = 120;

    // What is further away than the road is large enough, and seen elsewhere than where it is.
    private const float Depth = 1;

    private readonly Collider[] _near = new Collider[64];

    protected override void OnEnable() => ListenUntilDisabled(Gestures.TouchStart, Touch);

    private void Touch(Gesture touch)
    {
        Vector2 finger = touch.PointAt();
        if (touch.IsOverUi || CarWheel.instance?.IsTouchedAt(finger) == true)
            return;
        if (FindNearest(finger) is not { } thing || thing.Contains(finger))
            return;
        Pointers.Tell<IPointerDown>(thing.SceneObject, new PointerEvent(touch.Position, touch.Finger),
            static (handler, pointer) => handler.OnPointerDown(pointer));
    }

    private Collider? FindNearest(Vector2 finger)
    {
        var camera = Camera.Main!;
        var fingertip = Vector2.One * (camera.ToWorld((Fingertip, 0)).X - camera.ToWorld(Vector2.Zero).X);
        Collider? nearest = null;
        var shortest = float.PositiveInfinity;
        foreach (var collider in _near.AsSpan(0, ColliderQuery.Overlap(Rect.Around(finger, fingertip), _near)))
        {
            if (!Answers(collider, finger) || !IsWithin(collider.WorldBounds, finger, fingertip))
                continue;
            var way = Vector2.Distance(finger, collider.ClosestPoint(finger));
            if (way < shortest)
                (nearest, shortest) = (collider, way);
        }
        return nearest;
    }

    private static bool Answers(Collider collider, Vector2 finger) =>
        MathF.Abs(collider.Transform.Position.Z) < Depth
        && Pointers.FindHandler<IPointerDown>(collider.SceneObject) != null
        && collider.Get<IPointerFilter>()?.LetsThrough(finger) != true;

    /// <param name="least">The thing counts as no smaller than this.</param>
    private static bool IsWithin(Bounds thing, Vector2 finger, Vector2 least)
    {
        var half = Vector2.Max(thing.Size, least) / 2;
        var way = finger - (Vector2)thing.Center;
        return MathF.Abs(way.X) <= half.X && MathF.Abs(way.Y) <= half.Y;
    }
}
