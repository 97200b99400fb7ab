namespace Playhouse.Games.Boats;

/// <summary>Spreads what floats in the sky over it, in another way for each flight.</summary>
public sealed class SkyPlaces : Component
{
    internal SkyFloat[] _floats = [];

    /// <summary>From its own object, one for each.</summary>
    internal Vector2[] _places = [];

    /// <summary>How far from its place each may be.</summary>
    internal float _spread = 0.6f;

    public void Scatter()
    {
        Chance.Shuffle(_floats);
        for (var i = 0; i < _floats.Length; i++)
            _floats[i].Place(Transform.ToWorld(_places[i] + (Chance.Range(-_spread, _spread), Chance.Range(-_spread, _spread))));
    }
}
