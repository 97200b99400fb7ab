namespace Playhouse.Gameplay;

/// <summary>Scales something through several sizes.</summary>
public sealed class SequencedScalerAsync : SequencedVisualizer
{
    protected override Tween Begin(Vector3 value, float seconds) => Target.ScaleTo(value, seconds);
}
