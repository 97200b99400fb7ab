namespace Playhouse.Shell;

/// <summary>Takes along what stands on a round floor.</summary>
internal sealed class TurningFloor : RideMotor
{
    /// <summary>Each on a way of its own, and as far ahead as its start.</summary>
    internal (Transform Thing, RoundTrip Way, float Start)[] _things = [];

    protected override void Place(float share)
    {
        foreach (var (thing, way, start) in _things)
        {
            thing.LocalPosition = way.At(start + share);
            var scale = way.ScaleAt(start + share);
            thing.Scale = (scale.X, scale.Y, 1);
        }
    }
}
