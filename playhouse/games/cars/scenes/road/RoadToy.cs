namespace Playhouse.Games.Cars;

/// <summary>A toy along a piece of road: what builds it, and where it stands.</summary>
internal sealed class RoadToy
{
    private readonly float _x;
    private readonly Func<RoadStyle, SceneObject> _make;

    /// <param name="x">Where its origin lies on the piece of road.</param>
    public RoadToy(float x, Func<RoadStyle, SceneObject> make) => (_x, _make) = (x, make);

    /// <inheritdoc cref="RoadToy(float, Func{RoadStyle, SceneObject})"/>
    public RoadToy(float x, Func<SceneObject> make) : this(x, _ => make()) { }

    /// <summary>Builds what is there instead at night.</summary>
    public Func<SceneObject>? ByNight { get; init; }

    /// <summary>Builds it at its place, on the level that the road has there.</summary>
    public SceneObject Make(RoadStyle style, Curve heights)
    {
        var made = style.IsNight && ByNight != null ? ByNight() : _make(style);
        made.Transform.LocalPosition += new Vector3(_x, heights.At(_x));
        return made;
    }
}
