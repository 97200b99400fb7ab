namespace Playhouse.Games.Vehicles;

/// <summary>The eyes of a hero, which follow a thing. In the garage they do so only while he leans out after it.</summary>
public class HeroStalkingEyes : Component
{
    internal float eyeSpeed = 5;
    internal Eye[] eyes = [];

    private static readonly NameId _isInColoring = "IsInColoring";
    private static readonly NameId _following = "Follow_Inside";

    private Animator _hero = null!;
    private Transform? _target;
    private bool _canStalk;

    protected sealed override void OnWake()
    {
        _hero = SceneObject.GetBelow<Animator>()!;
        Enabled = false;
    }

    protected sealed override void OnFrame()
    {
        if (!_canStalk || _target.Alive() is not { } target || _hero.GetBool(_isInColoring) && !_hero.IsIn(_following))
            return;
        foreach (var eye in eyes)
            eye.LookAt(target.Position, Calc.Clamp01(Clock.FrameTime * eyeSpeed));
    }

    public void SetTarget(Transform? target) => _target = target;

    public void EnableStalking() => _canStalk = true;

    public void DisableStalking() => _canStalk = false;

    /// <summary>Lets the pupils go back to the middle.</summary>
    public void ResetEyesPosition(float duration)
    {
        foreach (var eye in eyes)
        {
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
