namespace Playhouse.Games.Boats;

/// <summary>A held boat follows softly; a led one keeps to its way.</summary>
public sealed class DragFrequencyRegulator : SeaOnlyComponent
{
    internal float _targetFrequency = 2.5f;

    private float _initFrequency = 10;

    private protected override void SwitchOn()
    {
        _initFrequency = Boat.joint.Frequency;
        base.SwitchOn();
    }

    protected override void OnStep()
    {
        Boat.joint.Frequency = Boat.isDraging ? _targetFrequency : _initFrequency;
    }
}
