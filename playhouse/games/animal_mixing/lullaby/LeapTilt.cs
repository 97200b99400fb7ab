namespace Playhouse.Games.AnimalMixing;

/// <summary>On a leap to the left over the picture's middle, its nose is up while it rises and down while it falls.</summary>
internal sealed class LeapTilt : Component
{
    internal float _degreesPerUnit;

    protected override void OnLateFrame() => Transform.Angle = -Transform.Position.X * _degreesPerUnit;
}
