namespace Playhouse.Games.Boats;

/// <summary>Shuffles what floats in the sky for each flight.</summary>
public sealed class SkyShuffler : Component
{
    internal FloatingSkyObject[] _objects = [];

    /// <summary>One for each, relative to this object.</summary>
    internal Vector2[] _places = [];

    /// <summary>The farthest that each may be from its place, across and up.</summary>
    internal float _spread = 0.6f;

    public void Scatter()
    {
        Chance.Shuffle(_objects);
        for (var i = 0; i < _objects.Length; i++)
            _objects[i].Place(Transform.ToWorld(_places[i] + (Chance.Range(-_spread, _spread), Chance.Range(-_spread, _spread))));
    }
}
