namespace Playhouse.Games.Boats;

/// <summary>Puts a body's weight where it keeps the body upright.</summary>
public sealed class CenterOfMass : Component
{
    internal Vector2 _offset = (0, -1);

    /// <summary>Takes the place of the offset, if it is set.</summary>
    internal Transform? _centerOfMass;

    protected override void OnWake() => Get<Body>()!.CenterOfMass = _centerOfMass != null ? (Vector2)_centerOfMass.LocalPosition : _offset;
}
