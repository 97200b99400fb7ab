namespace Playhouse.Games.Boats;

/// <summary>The crane's hook: a finger leads it, and taps send it. It takes one block at a time.</summary>
public sealed partial class Hook : HeldTarget
{
    internal ShipContainer shipContainer = null!;
    internal CraneBlocks blocksContainer = null!;

    /// <summary>Where a block hangs.</summary>
    internal Transform _blockPosition = null!;
    internal CraneHero _craneHero = null!;
    internal HookBase _hookBase = null!;
    internal Boundary _boundary = new();

    /// <summary>The trolley's left end, from the hook's first place.</summary>
    internal float _hookBaseMinX = -1.9f;
    internal SoundSource _source = null!;
    internal SoundClip? _clip;

    /// <summary>Of the way up to where it rests, and of the trolley's way to it.</summary>
    internal const float ReturnSeconds = 0.2f;

    /// <summary>How far above its first place it rests.</summary>
    private const float RestHeight = 2;

    // The shares of the way to their goals that they make in each of 60 frames a second.
    private const float Following = 0.125f;
    private const float TrolleyFollowing = 0.25f;
    private const float Hurrying = 0.25f;

    /// <summary>So near to the block that a finger draws ahead of it, it takes it.</summary>
    private const float Reach = 0.25f;

    private Transform _hookBaseTransform = null!;
    private float _dragAreaLenght;
    private Vector2 _initHookLocalPosition;
    private float _initPositionY;
    private Tween? _resetHookMovement;
    private Tween? _resetHookBaseMovement;
    private Tween? _craneMove;

    /// <summary>From the finger to it: it stays in the hand as it was taken.</summary>
    private Vector2 _grip;
    private float _catchTime = float.NegativeInfinity;

    /// <summary>Its block is in the finger's hand already.</summary>
    private bool _isBehind;

    /// <summary>The finger that leads it has drawn the block from where it lay.</summary>
    private bool _isDrawn;

    public CraneBlock? catchedBlock
    {
        get => field.Alive();
        set
        {
            field = value;
            _catchTime = Clock.Time;
        }
    }

    public bool hasBlock { get; set; }

    public Transform BlockPosition => _blockPosition;

    /// <summary>A finger leads it, or the trolley and it.</summary>
    internal bool IsLed => IsTouchBegan || _hookBase.IsTouchBegan;

    private protected override int Priority => 8;

    /// <summary>It can take a block, and a finger.</summary>
    internal bool IsFree => !hasBlock && !IsLed && !shipContainer.Clicked;

    /// <summary>The tap that has sent it for a block may still go on, and isn't to end with its fall.</summary>
    private bool HasJustCaught => hasBlock && Clock.Time - _catchTime < ClickSeconds;

    protected override void OnStart()
    {
        _hookBaseTransform = _hookBase.Transform;
        _initHookLocalPosition = Transform.LocalPosition;
        var (x, y, _) = Transform.Position;
        _initPositionY = y + RestHeight;
        _dragAreaLenght = MathF.Abs(_boundary.minX) + MathF.Abs(_boundary.maxX);
        _boundary.minX += x;
        _boundary.maxX += x;
        _boundary.minY += _initPositionY;
        _boundary.maxY += _initPositionY;
        _hookBaseMinX += x;
        shipContainer.maxBoundaryX = _boundary.maxX;
        _hookBase.SetRange(_hookBaseMinX, _boundary.maxX, _initPositionY);
    }

    protected override void OnDestroy()
    {
        StopReturning();
        _craneMove?.Kill();
    }

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        // Where it is lifted over the ship, the block is already on its way there.
        if (!HasJustCaught && !shipContainer.Clicked)
            DropCatched();
    }

    /// <summary>Goes there by itself.</summary>
    public void MoveByClick(Vector3 position, float duration, Action? onComplete)
    {
        StopMoveByClick();
        Move(Transform.MoveTo(position, duration), onComplete);
    }

    /// <inheritdoc cref="MoveByClick"/>
    public void MoveByClickX(float x, float duration, Action? onComplete) => Move(Transform.MoveXTo(x, duration), onComplete);

    /// <inheritdoc cref="MoveByClick"/>
    public void MoveByClickY(float y, float duration, Action? onComplete) => Move(Transform.MoveYTo(y, duration), onComplete);

    /// <summary>Stays where it is, and whoever sent it may send it anew.</summary>
    public void StopMoveByClick()
    {
        _craneMove?.Kill();
        StopReturning();
        blocksContainer.isClicked = false;
        shipContainer.Clicked = false;
        CraneBlock.Clicked = false;
    }

    /// <summary>Rises to where it rests, above or below the trolley.</summary>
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

    /// <summary>Lets go of its block, unless there is no room for it on the ship below.</summary>
    public void DropCatched()
    {
        if (catchedBlock is { } block)
            Drop(block);
        ResetPosition(null, ReturnSeconds);
    }

    /// <summary>A finger draws a block from where it lies: it goes along at once, and the hook hurries to take it.</summary>
    internal void Draw(CraneBlock block, PointerEvent pointer)
    {
        if (!IsFree)
            return;
        TouchTargetDispatcher.Instance?.Offer(this, pointer.Position, pointer.Finger);
        if (!IsTouchBegan)
            return;
        block.PickUp();
        Tweens.Kill(block.Transform);
        block.Transform.Angle = 0;
        _grip = Transform.Position - _blockPosition.Position;
        (_isDrawn, _isBehind) = (true, true);
    }

    /// <summary>As on the day it was built. Its block goes back to the others.</summary>
    public void ResetOnIslandClose()
    {
        ForgetTouch();
        StopMoveByClick();
        if (catchedBlock is { } block)
            blocksContainer.AddBlockToPool(block);
        (hasBlock, catchedBlock) = (false, null);
        _isBehind = false;
        _craneHero.OnCraneMovement(false);
        Transform.LocalPosition = _initHookLocalPosition;
    }

    /// <summary>Seconds of its way to there.</summary>
    public float GetMoveTime(float toX) => MathF.Abs(Transform.Position.X - toX) / _dragAreaLenght;

    /// <summary>Where it rests above a place.</summary>
    internal Vector3 RestAbove(float x) => (x, MathF.Max(_initPositionY, LowestAt(x)), Transform.Position.Z);

    /// <summary>A finger that is still on the block for which it has come leads both on.</summary>
    internal void TakeWaitingFinger() => TouchTargetDispatcher.Instance?.OfferAgain(this);

    /// <summary>Comes closer to it.</summary>
    public void MoveHook(Vector3 position)
    {
        var goal = Calc.Clamp(position, (_boundary.minX, _boundary.minY), (_boundary.maxX, _boundary.maxY));
        goal.Y = MathF.Max(goal.Y, LowestAt(_isBehind ? goal.X : Transform.Position.X));
        goal.Z = Transform.Position.Z;
        Transform.Position = Calc.Lerp(Transform.Position, goal, FrameEasing.ShareOf(_isDrawn ? Hurrying : Following));
        if (_isBehind && catchedBlock is { } block)
        {
            block.Transform.Position = goal + _blockPosition.Position - Transform.Position;
            if (Vector2.Distance(goal, Transform.Position) < Reach)
                CatchUp();
        }
    }

    /// <summary>The trolley comes closer to it.</summary>
    public void MoveHookBase(Vector3 position)
    {
        PlayMotor(_source, _clip);
        var (trolley, x) = (_hookBaseTransform.Position, Calc.Clamp(position.X, _hookBaseMinX, _boundary.maxX));
        _hookBaseTransform.Position = trolley with { X = Calc.Lerp(trolley.X, x, FrameEasing.ShareOf(TrolleyFollowing)) };
    }

    internal static void PlayMotor(SoundSource source, SoundClip? clip)
    {
        if (!source.IsPlaying)
            source.PlayOnce(clip);
    }

    protected override bool Take(Vector2 screenPosition)
    {
        if (shipContainer.Clicked || _hookBase.IsTouchBegan)
            return false;
        StopMoveByClick();
        _isDrawn = false;
        _grip = (Vector2)Transform.Position - ToWorld(screenPosition);
        _craneHero.OnCraneMovement(true);
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        MoveHook(ToWorld(screenPosition) + _grip);
        MoveHookBase(Transform.Position);
    }

    protected override void LetGo(Vector2 screenPosition)
    {
        var place = ToWorld(screenPosition);
        if (catchedBlock is not { } block || HasJustCaught && !_isDrawn)
            ResetPosition(null, ReturnSeconds);
        else if (IsOverShip(block) && !(shipContainer.IsBelow(place) && IsFarFrom(block, place)))
            DropCatched();
        else
            BringToFinger(place);
        CatchUp();
    }

    /// <summary>The finger is at another column than the block.</summary>
    private static bool IsFarFrom(CraneBlock block, Vector2 place) => MathF.Abs(block.Transform.Position.X - place.X) > BlockStack.Side;

    private bool IsOverShip(CraneBlock block) => shipContainer.inTrigger || shipContainer.IsBelow(block.Transform.Position);

    private void Drop(CraneBlock block)
    {
        var x = (_isBehind ? block.Transform : Transform).Position.X;
        var isForShip = IsOverShip(block) && !shipContainer.isShipSail;
        if (isForShip && !shipContainer._cargoDeck.FindColumn(x, out x))
        {
            shipContainer.AskToLeave();
            return;
        }
        (hasBlock, catchedBlock) = (false, null);
        if (isForShip)
        {
            block.FallOnShip(x);
            return;
        }
        block.DropBlock();
        block.SetUpright(x);
    }

    /// <summary>Takes the block that the finger has drawn ahead of it.</summary>
    private void CatchUp()
    {
        if (_isBehind)
            catchedBlock?.ComeToHook();
        _isBehind = false;
    }

    /// <summary>Its block stands on what lies below, and doesn't go through it.</summary>
    private float LowestAt(float x) => catchedBlock is { } block
        ? BlockStack.HeightAt(x, block.Get<Collider>()) + Transform.Position.Y - _blockPosition.Position.Y
        : _boundary.minY;

    private void Move(Tween way, Action? onComplete)
    {
        _craneHero.OnCraneMovement(true);
        _craneMove = way.Ease(Ease.InOutSine).OnUpdate(() => MoveHookBase(Transform.Position)).OnDone(onComplete);
    }

    /// <summary>A quick finger is at the ship before it.</summary>
    private void BringToFinger(Vector2 place)
    {
        ResetPosition(null, ReturnSeconds);
        if (shipContainer.IsBelow(place))
            shipContainer.DropToShip(place);
    }

    private void StopReturning()
    {
        _resetHookMovement?.Kill();
        _resetHookBaseMovement?.Kill();
        _hookBase.StopReturning();
    }
}
