namespace Playhouse.Games.Boats;

/// <summary>Little things to eat, of which one flies into the hero's mouth each time that he is fed.</summary>
public sealed class Snacks : Component
{
    internal SceneObject[] _snacks = [];

    private const float FlightSeconds = 0.45f;
    private const float FlightHeight = 0.9f;

    /// <summary>The share of its size that a snack still has when he bites.</summary>
    private const float SmallestShare = 0.5f;

    private int _eaten;
    private Transform? _flying;
    private Vector3 _start;
    private Vector3 _size;

    /// <summary>The share of the way to his mouth that it has flown.</summary>
    private float _share;

    protected override void OnFrame()
    {
        if (_flying is not { } snack)
            return;
        _share += Clock.FrameTime / FlightSeconds;
        if (_share >= 1 || HeroEat.instance is not { } mouth)
        {
            snack.SceneObject.Active = false;
            _flying = null;
            return;
        }
        // The boat sails on meanwhile.
        var way = Calc.Lerp(_start, mouth.mouthPosition.Position, _share);
        snack.SetPositionXY(way.X, way.Y + FlightHeight * 4 * _share * (1 - _share));
        snack.Scale = _size * Calc.Lerp(1, SmallestShare, _share);
    }

    public void Feed()
    {
        if (_eaten == _snacks.Length)
            return;
        _flying?.SceneObject.Active = false;
        _flying = _snacks[_eaten++].Transform;
        // Its ring floats behind the boats.
        _flying.SetParent(Transform);
        _flying.Get<SpriteRenderer>()?.Order = SeaSortingOrders.BeforeBoats;
        _start = _flying.Position;
        _size = _flying.Scale;
        _share = 0;
    }
}
