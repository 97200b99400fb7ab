namespace Playhouse.Games.Cooking;

/// <summary>Pulls a body after something, so that whatever is tied to it sways.</summary>
internal sealed class Leash : Component
{
    internal TargetJoint _joint = null!;
    internal Transform _hand = null!;

    protected override void OnStep() => _joint.Target = _hand.Position;
}
