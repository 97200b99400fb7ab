namespace Playhouse.Games.Cars;

/// <summary>Holds its object on the road, leaning as the road does. Where the road ends, the object goes.</summary>
internal sealed class RoadFollower : Component
{
    /// <summary>How high the object is held above the wheels' line.</summary>
    internal float height;

    private const float Above = 40;
    private const float Deepest = 100;

    private readonly ColliderHit[] _below = new ColliderHit[16];

    protected override void OnStep()
    {
        var place = Transform.Position;
        var count = ColliderQuery.Raycast(place + (0, Above), Vector2.Down, _below, Deepest);
        foreach (ref readonly var hit in _below.AsSpan(0, count))
        {
            if (!GetOnRoad.IsRoad(hit.Collider))
                continue;
            Transform.Position = place with { Y = hit.Point.Y + height };
            Transform.Angle = Calc.ToDegrees * MathF.Atan2(-hit.Normal.X, hit.Normal.Y);
            return;
        }
        SceneObject.Destroy();
    }
}
