using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Tells that the child shakes a body, which a joint pulls to the finger.</summary>
public sealed class ShakeDetector : Component
{
    internal IFilterBehaviour _filter = null!;
    internal Body _rigidBody2D = null!;
    internal TargetJoint _targetJoint2D = null!;

    /// <summary>How far the joint's pull may be from the body's velocity.</summary>
    internal float _thresholdShakeVelocity = 300;
    internal readonly SceneEvent _onShake = new();

    /// <summary>Checks for a shake. Call it in every physics step.</summary>
    public void DetectShake()
    {
        if (_filter.IsPermitted() && Vector2.Distance(_targetJoint2D.ReactionForce, _rigidBody2D.Velocity) > _thresholdShakeVelocity)
            _onShake.Raise();
    }
}
