namespace Playhouse.Games.Cars;

/// <summary>Puts the body's center of mass where an object below it stands.</summary>
public sealed class CenterOfMass : Component
{
    internal Transform centerOfMass = null!;

    protected override void OnStart() => Get<Body>()!.CenterOfMass = centerOfMass.LocalPosition;
}
