namespace Playhouse.Games.MagicSchool;

/// <summary>Scenery that passes at the speed of the flight, and comes in again ahead once it has left the picture.</summary>
internal sealed class LoopingScenery : AcceleratingObject
{
    internal Transform[] _things = [];

    /// <summary>Units left of the world's middle at which a thing has passed.</summary>
    internal float _passedAfter = float.PositiveInfinity;

    protected override void OnFrame()
    {
        foreach (var thing in _things)
        {
            Scroll(thing);
            if (thing.Position.X < -_passedAfter)
                thing.Position += new Vector3(_passedAfter * _things.Length, 0);
        }
    }
}
