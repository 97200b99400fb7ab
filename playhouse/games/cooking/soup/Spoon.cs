namespace Playhouse.Games.Cooking;

/// <summary>Stands in the soup. Wherever a finger draws circles, it draws them too.</summary>
internal sealed class Spoon : Component
{
    internal SoupSurface _surface = null!;
    internal SortingGroup _group = null!;
    internal WaterlineMask _waterline = null!;

    private const float Width = 0.8f;
    private const float Depth = 0.16f;

    /// <summary>How far a finger must move to lead the spoon from the middle to the rim, in units.</summary>
    private const float Lever = 0.9f;
    private const float Lean = 17;

    /// <summary>How deep the scoop is below the surface, in units.</summary>
    private const float Sunk = 0.55f;

    /// <summary>Seconds for which a resting finger still leads the spoon. Frames may come more often than touches.</summary>
    private const float Hold = 0.1f;

    /// <summary>Place of the spoon, from the middle at 0 to the rim at 1.</summary>
    private Vector2 _place = (0.45f, 0.75f);
    private Vector2? _finger;
    private float _ledAt = float.NegativeInfinity;

    /// <summary>Goes with the soup, unless a finger leads it.</summary>
    /// <param name="degrees">How far the soup has turned to the left.</param>
    public void Drift(float degrees)
    {
        if (Clock.Time > _ledAt + Hold)
        {
            _place = Quaternion.AboutZ(degrees) * _place;
            _finger = null;
        }
        Vector2 surface = (_place.X * Width, (_place.Y + 1) * Depth);
        Transform.LocalPosition = surface - (0, Sunk);
        Transform.Angle = -Lean * _place.X;
        _waterline._surface = surface;
        _group.Order = (int)(_place.Y * Depth * -30);
    }

    /// <param name="at">Where the finger is, in the world.</param>
    public void Lead(Vector2 at)
    {
        var moved = at - (_finger ?? at);
        _finger = at;
        _ledAt = Clock.Time;
        var before = _place;
        _place = Calc.ClampLength(before + moved / Lever, 1);
        if (before.Length > 0.25f && _place.Length > 0.25f)
            _surface.Turn(Calc.SignedAngle(before, _place) * 1.6f);
    }
}
