namespace Playhouse.Shell;

/// <summary>A wheel that turns to the right, and whose cabins hang upright.</summary>
internal sealed class TurningWheel : RideMotor
{
    internal Transform[] _cabins = [];

    protected override void Place(float share)
    {
        var angle = share * 360;
        Transform.Angle = -angle;
        foreach (var cabin in _cabins)
            cabin.Angle = angle;
    }
}
