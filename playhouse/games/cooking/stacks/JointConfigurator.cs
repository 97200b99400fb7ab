using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Ties a piece to the body that it is given, and gives its own.</summary>
public sealed class JointConfigurator : Component, IValueGetSet<Body>
{
    /// <summary>This and the body are those of its own object when none are set.</summary>
    internal Joint? _joint;
    internal Body? _rigidbody;

    /// <summary>Seconds for the turn to the new angle.</summary>
    internal float _resetDuration;

    /// <summary>Raised with the object that the piece now hangs on.</summary>
    internal readonly SceneEvent<SceneObject> _jointConnected = new();

    private Tween? _rotationTween;

    protected override void OnWake()
    {
        _joint ??= Get<Joint>();
        _rigidbody ??= Get<Body>();
    }

    public void SetValue(Body value)
    {
        _joint!.Connected = value;
        _jointConnected.Raise(value.SceneObject);
    }

    public Body GetValue() => _rigidbody!;

    /// <summary>Stills the piece, and turns it to an angle in degrees.</summary>
    public void ResetRigidbody(float rotationValue)
    {
        _rotationTween?.Kill();
        _rigidbody!.Stop();
        _rigidbody.Inertia = 1;
        _rotationTween = _rigidbody.TurnTo(rotationValue, _resetDuration);
    }
}
