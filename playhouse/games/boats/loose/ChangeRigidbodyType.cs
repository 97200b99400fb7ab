namespace Playhouse.Games.Boats;

/// <summary>Lets a body move only while the boat is near, so that a long sea costs no more than a short one.</summary>
public sealed class ChangeRigidbodyType : Component
{
    /// <summary>What has to be near. By default the boat.</summary>
    internal Transform? _target;

    /// <summary>False leaves the body alone.</summary>
    internal bool targetIsNull;
    internal float _neededDistance = 15;

    private Body _rigidbody = null!;

    protected override void OnWake() => _rigidbody = Get<Body>()!;

    protected override void OnFrame()
    {
        if (!targetIsNull || _rigidbody.Kind == BodyKind.Kinematic || (_target.Alive() ?? BoatDrag.instance?.Transform) is not { } target)
            return;
        var distance = MathF.Abs(target.Position.X - Transform.Position.X);
        var kind = distance <= _neededDistance ? BodyKind.Dynamic : BodyKind.Static;
        // Setting it weighs the body anew.
        if (_rigidbody.Kind != kind)
            _rigidbody.Kind = kind;
    }
}
