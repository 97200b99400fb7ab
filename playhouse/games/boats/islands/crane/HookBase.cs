namespace Playhouse.Games.Boats;

/// <summary>The trolley on the crane's beam. A finger that drags it takes the hook along.</summary>
public sealed class HookBase : HeldTarget
{
    internal Hook _hook = null!;
    internal SoundSource _source = null!;
    internal SoundClip? _clip;

    // Shares of the remaining way, in each of 60 frames a second.
    private const float Following = 0.125f;
    private const float HookFollowing = 0.12f;

    private Tween? _resetHookBaseSequence;
    private float _hookBaseMinX;
    private float _hookBaseMaxX;
    private float _hookInitPositionY;
    private Vector2 _initHookBaseLocalPosition;

    private protected override int Priority => 10;

    protected override void OnStart() => _initHookBaseLocalPosition = Transform.LocalPosition;

    protected override void OnDestroy() => StopReturning();

    public override void TouchClick(Vector2 screenPosition, int fingerId) => _hook.DropCatched();

    /// <param name="hookY">The hook's rest height.</param>
    internal void SetRange(float minX, float maxX, float hookY)
    {
        _hookBaseMinX = minX;
        _hookBaseMaxX = maxX;
        _hookInitPositionY = hookY;
    }

    /// <summary>Takes the trolley one frame closer to a place, and the hook after it.</summary>
    public void MoveHookBase(Vector3 position)
    {
        var x = Calc.Clamp(position.X, _hookBaseMinX, _hookBaseMaxX);
        Transform.Position = Transform.Position with { X = Calc.Lerp(Transform.Position.X, x, FrameEasing.ShareOf(Following)) };
        MoveHook();
    }

    /// <summary>Takes the hook one frame closer to its place below the trolley.</summary>
    public void MoveHook()
    {
        var hook = _hook.Transform;
        hook.Position = hook.Position with { X = Calc.Lerp(hook.Position.X, Transform.Position.X, FrameEasing.ShareOf(HookFollowing)) };
    }

    /// <summary>Brings the hook to its rest height below the trolley.</summary>
    public void ResetPosition()
    {
        StopReturning();
        _hook._craneHero.OnCraneMovement(false);
        var home = _hook.Transform.Position with { X = Transform.Position.X, Y = _hookInitPositionY };
        _resetHookBaseSequence = _hook.Transform.MoveTo(home, Hook.ReturnSeconds);
    }

    internal void StopReturning() => _resetHookBaseSequence?.Kill();

    public void ResetOnIslandClose()
    {
        ForgetTouch();
        _hook.ResetOnIslandClose();
        Tweens.Kill(Transform);
        Transform.LocalPosition = _initHookBaseLocalPosition;
    }

    protected override bool Take(Vector2 screenPosition)
    {
        if (_hook.IsTouchBegan)
            return false;
        _hook.BeginDrag();
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        Hook.PlayMotor(_source, _clip);
        MoveHookBase(ToWorld(screenPosition));
    }

    protected override void Release(Vector2 screenPosition) => ResetPosition();
}
