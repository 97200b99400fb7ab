namespace Playhouse.Shell;

/// <summary>
/// Lets a train ride to the right before a hill, and back on a track higher up, where it is farther away. Between them it is unseen.
/// </summary>
internal sealed class TwoLevelTrain : RideMotor
{
    /// <summary>Each follows the first at its distance.</summary>
    internal (Transform Car, float Distance)[] _cars = [];

    /// <summary>Half the length of both tracks.</summary>
    internal float _reach;
    internal float _lowerTrack;
    internal float _upperTrack;
    internal float _upperSize;

    /// <summary>Where on the lower track the first car stands at rest.</summary>
    internal float _start;

    private float LowerLength => _reach * 2;

    protected override void Place(float share)
    {
        var length = LowerLength + LowerLength / _upperSize;
        foreach (var (car, distance) in _cars)
            Place(car, Calc.Repeat(_reach + _start + share * length - distance, length));
    }

    private void Place(Transform car, float way)
    {
        var isLow = way < LowerLength;
        car.LocalPosition = isLow ? (way - _reach, _lowerTrack, 0) : (_reach - (way - LowerLength) * _upperSize, _upperTrack, 0);
        car.Scale = isLow ? Vector3.One : (-_upperSize, _upperSize, 1);
    }
}
