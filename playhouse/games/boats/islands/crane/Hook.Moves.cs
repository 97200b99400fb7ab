namespace Playhouse.Games.Boats;

// How it gets to a place: by itself, or step by step after a finger.
public sealed partial class Hook
{
    /// <summary>How long the hook takes to rise to its rest height.</summary>
    internal const float ReturnSeconds = 0.2f;

    // Shares of the remaining way, in each of 60 frames a second.
    private const float Following = 0.125f;
    private const float Hurrying = 0.25f;
    private const float TrolleyFollowing = 0.25f;

    /// <summary>At this distance the hook takes the block that it hurries after.</summary>
    private const float Reach = 0.25f;

    private Transform _hookBaseTransform = null!;
    private float _dragAreaLenght;

    /// <summary>The rest height.</summary>
    private float _initPositionY;
    private Tween? _resetHookMovement;
    private Tween? _resetHookBaseMovement;
    private Tween? _craneMove;

    /// <summary>Sends the hook to a place, and the trolley after it.</summary>
    public void MoveByClick(Vector3 position, float duration, Action? onComplete)
    {
        StopMoveByClick();
        Move(Transform.MoveTo(position, duration), onComplete);
    }

    /// <inheritdoc cref="MoveByClick"/>
    public void MoveByClickX(float x, float duration, Action? onComplete) => Move(Transform.MoveXTo(x, duration), onComplete);

    /// <inheritdoc cref="MoveByClick"/>
    public void MoveByClickY(float y, float duration, Action? onComplete) => Move(Transform.MoveYTo(y, duration), onComplete);

    /// <summary>Stops the hook where it is, and forgets the tap that has sent it.</summary>
    public void StopMoveByClick()
    {
        _craneMove?.Kill();
        StopReturning();
        blocksContainer.isClicked = false;
        shipContainer.Clicked = false;
        CraneBlock.Clicked = false;
    }

    /// <summary>Raises the hook to its rest height. Outside the trolley's range, it also comes back below the trolley.</summary>
    public void ResetPosition(Action? onComplete, float duration)
    {
        StopReturning();
        _craneHero.OnCraneMovement(false);
        _craneHero.PlayAnimation(CraneHero.craneMoveTag);
        var x = Transform.Position.X;
        if (x >= _hookBaseMinX && x <= _boundary.maxX)
        {
            _resetHookMovement = Transform.MoveYTo(_initPositionY, duration).OnDone(onComplete);
            _resetHookBaseMovement = _hookBaseTransform.MoveXTo(x, duration);
        }
        else
        {
            var home = Transform.Position with { X = _hookBaseTransform.Position.X, Y = _initPositionY };
            _resetHookMovement = Transform.MoveTo(home, duration).OnDone(onComplete);
        }
    }

    /// <summary>Seconds that the hook needs to come there.</summary>
    public float GetMoveTime(float toX) => MathF.Abs(Transform.Position.X - toX) / _dragAreaLenght;

    /// <summary>The hook's rest place over x, high enough for its block to pass over what lies there.</summary>
    internal Vector3 RestAbove(float x) => (x, MathF.Max(_initPositionY, LowestAt(x)), Transform.Position.Z);

    /// <summary>Takes the hook one frame closer to a place, within its boundary.</summary>
    public void MoveHook(Vector3 position)
    {
        var goal = Calc.Clamp(position, (_boundary.minX, _boundary.minY), (_boundary.maxX, _boundary.maxY));
        goal.Y = MathF.Max(goal.Y, LowestAt(_isCatchingUp ? goal.X : Transform.Position.X));
        goal.Z = Transform.Position.Z;
        Transform.Position = Calc.Lerp(Transform.Position, goal, FrameEasing.ShareOf(_isBlockDragged ? Hurrying : Following));
        if (!_isCatchingUp || catchedBlock is not { } block)
            return;
        block.Transform.Position = goal + _blockPosition.Position - Transform.Position;
        if (Vector2.Distance(goal, Transform.Position) < Reach)
            CatchUp();
    }

    /// <summary>Takes the trolley one frame closer to a place, within its range.</summary>
    public void MoveHookBase(Vector3 position)
    {
        PlayMotor(_source, _clip);
        var trolley = _hookBaseTransform.Position;
        var x = Calc.Clamp(position.X, _hookBaseMinX, _boundary.maxX);
        _hookBaseTransform.Position = trolley with { X = Calc.Lerp(trolley.X, x, FrameEasing.ShareOf(TrolleyFollowing)) };
    }

    internal static void PlayMotor(SoundSource source, SoundClip? clip)
    {
        if (!source.IsPlaying)
            source.PlayOnce(clip);
    }

    /// <summary>The lowest place of the hook over x: its block lies on what is below.</summary>
    private float LowestAt(float x) =>
        catchedBlock is { } block ? block.LowestAt(x) + Transform.Position.Y - _blockPosition.Position.Y : _boundary.minY;

    private void Move(Tween way, Action? onComplete)
    {
        _craneHero.OnCraneMovement(true);
        _craneMove = way.Ease(Ease.InOutSine).OnUpdate(() => MoveHookBase(Transform.Position)).OnDone(onComplete);
    }

    private void StopReturning()
    {
        _resetHookMovement?.Kill();
        _resetHookBaseMovement?.Kill();
        _hookBase.StopReturning();
    }
}
