/*
 * Turns the hero's eyes toward a target set from outside, frame by frame. Three things must hold:
 * stalking is enabled, the target is still alive and the animator is in the following state;
 * otherwise OnFrame leaves the eyes alone. The component switches itself off on waking, so it
 * follows nothing until its Enabled is set.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>In the garage the hero's eyes follow what the child carries.</summary>
public sealed class HeroStalkingEyes : Component
{
    internal float eyeSpeed = 5;
    internal Eye[] eyes = [];

    private static readonly NameId _following = "Follow_Inside";

    private Transform? _target;
    private bool _canStalk;

    protected override void OnWake() => Enabled = false;

    protected override void OnFrame()
    {
        if (!_canStalk || _target.Alive() is not { } target || !Get<Hero>()!.heroAnimation.IsIn(_following))
            return;
        foreach (var eye in eyes)
            eye.LookAt(target.Position, Calc.Clamp01(Clock.FrameTime * eyeSpeed));
    }

    public void SetTarget(Transform? target) => _target = target;

    public void EnableStalking() => _canStalk = true;

    public void DisableStalking() => _canStalk = false;

    /// <summary>The pupils go back to the middle.</summary>
    public void ResetEyesPosition(float duration)
    {
        foreach (var eye in eyes)
        {
            // A tween still running would go on moving the pupil, so it ends first.
            Tweens.Kill(eye.eye);
            eye.eye.MoveLocalTo(Vector3.Zero, duration);
        }
    }

    public void ResetEyes()
    {
        foreach (var eye in eyes)
        {
            Tweens.Kill(eye.eye);
            eye.eye.LocalPosition = Vector3.Zero;
        }
    }
}
