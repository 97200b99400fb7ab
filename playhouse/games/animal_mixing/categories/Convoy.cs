namespace Playhouse.Games.AnimalMixing;

/// <summary>Vehicles that cross the picture one behind the other, all at one speed, so that they keep their distances.</summary>
internal sealed class Convoy : Component
{
    /// <summary>Speed of the whole convoy in units a second; negative to the left.</summary>
    internal float _speed;

    /// <summary>The vehicles turn round this far from the middle.</summary>
    internal float _edge;

    /// <summary>None joins further from the middle than this, unless it was dropped there.</summary>
    internal float _inSight;

    /// <summary>The least distance from one vehicle's middle to the next.</summary>
    internal float _gap;

    /// <summary>Height of the lane above each vehicle's own height, by x.</summary>
    internal Curve _course = new();

    private const float SearchStep = 0.05f;

    /// <summary>For each vehicle, its x at time 0 if it had always traveled at this speed.</summary>
    private readonly Dictionary<DraggableObject, float> _starts = [];

    protected override void OnLateFrame()
    {
        foreach (var vehicle in _starts.Keys)
            if (vehicle.HasLanded)
                vehicle.Transform.Position = OnLane(vehicle, vehicle.Transform.Position.X);
    }

    /// <summary>Keeps a place for a vehicle that lands in so many seconds: at this x if it will be free, else in the nearest gap.</summary>
    public Vector2 Join(DraggableObject vehicle, float x, float seconds)
    {
        var traveled = _speed * (Clock.Time + seconds);
        var place = Around(x).FirstOrDefault(near => IsFree(near - traveled), x);
        _starts[vehicle] = place - traveled;
        return OnLane(vehicle, place);
    }

    public void Leave(DraggableObject vehicle) => _starts.Remove(vehicle);

    private IEnumerable<float> Around(float x) => Enumerable.Range(0, (int)(2 * _inSight / SearchStep))
        .Select(i => i * SearchStep - _inSight)
        .Append(x)
        .OrderBy(near => MathF.Abs(near - x));

    private bool IsFree(float start) => _starts.Values.All(other => MathF.Abs(MathF.IEEERemainder(start - other, 2 * _edge)) >= _gap);

    private Vector2 OnLane(DraggableObject vehicle, float x) => (x, vehicle._fixedPosition.Position.Y + _course.At(x));
}
