namespace Playhouse.Games.Boats;

/// <summary>The crane's hook. A finger drags it, or a tap sends it somewhere; it carries one block at a time.</summary>
public sealed partial class Hook : HeldTarget
{
    internal ShipContainer shipContainer = null!;
    internal CraneBlocks blocksContainer = null!;

    /// <summary>Where a block hangs.</summary>
    internal Transform _blockPosition = null!;
    internal CraneHero _craneHero = null!;
    internal HookBase _hookBase = null!;
    internal Boundary _boundary = new();

    /// <summary>The trolley's left end: from the hook's first place until its first frame, and in the world from then on.</summary>
    internal float _hookBaseMinX = -1.9f;
    internal SoundSource _source = null!;
    internal SoundClip? _clip;

    /// <summary>The rest height, above the hook's first place.</summary>
    private const float RestHeight = 2;

    private Vector2 _initHookLocalPosition;

    /// <summary>The way from the finger to the hook, the same for a whole drag.</summary>
    private Vector2 _grip;
    private float _catchTime = float.NegativeInfinity;

    /// <summary>The block that it has let fall last, and not onto the ship.</summary>
    private CraneBlock? _fallen;

    /// <summary>The finger has taken hold of the block, not of the hook.</summary>
    private bool _isBlockDragged;

    /// <summary>The dragged block is at the finger already, and the hook still on its way there.</summary>
    private bool _isCatchingUp;

    public CraneBlock? catchedBlock
    {
        get => field.Alive();
        set
        {
            field = value;
            _catchTime = Clock.Time;
        }
    }

    public bool hasBlock => catchedBlock != null;

    public Transform BlockPosition => _blockPosition;

    /// <summary>A finger drags the hook or its trolley.</summary>
    internal bool IsLed => IsTouchBegan || _hookBase.IsTouchBegan;

    /// <summary>A tap has sent the hook to the box, to a block or to the ship, and it isn't there yet.</summary>
    internal bool IsSent => shipContainer.Clicked || CraneBlock.Clicked || blocksContainer.isClicked;

    /// <summary>It can take a block, and a finger.</summary>
    internal bool IsFree => !hasBlock && !IsLed && !shipContainer.Clicked;

    private protected override int Priority => 8;

    /// <summary>The tap that has sent the hook for its block may still go on: its end mustn't drop the block.</summary>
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
        // Let go over the ship, the block may already be on its way to the deck.
        if (!HasJustCaught && !shipContainer.Clicked)
            DropCatched();
    }

    /// <summary>Lets go of the block, unless the ship below has no room for it, and rises.</summary>
    public void DropCatched()
    {
        if (catchedBlock is { } block)
            Drop(block);
        ResetPosition(null, ReturnSeconds);
    }

    /// <summary>A finger drags a block from where it lies: the block follows at once, and the hook hurries after it.</summary>
    internal void DragBlock(CraneBlock block, PointerEvent pointer)
    {
        if (!IsFree)
            return;
        // The finger means another one.
        _fallen = null;
        TouchTargetDispatcher.Instance?.Offer(this, pointer.Position, pointer.Finger);
        if (!IsTouchBegan)
            return;
        block.PickUp();
        Tweens.Kill(block.Transform);
        block.Transform.Angle = 0;
        _grip = Transform.Position - _blockPosition.Position;
        _isBlockDragged = true;
        _isCatchingUp = true;
    }

    /// <summary>A finger that is still down on the block for which the hook was sent drags both from now on.</summary>
    internal void TakeWaitingFinger() => TouchTargetDispatcher.Instance?.OfferAgain(this);

    /// <summary>A finger takes hold of the hook or its trolley.</summary>
    internal void BeginDrag()
    {
        StopMoveByClick();
        _craneHero.OnCraneMovement(true);
        if (hasBlock || _fallen.Alive() is not { IsJustDropped: true, canPickUp: true, SceneObject.Active: true } block)
            return;
        block.PickUp();
        // As if it had never fallen: a second tap drops it again.
        _catchTime = float.NegativeInfinity;
    }

    /// <summary>Puts the hook back to its first place, and its block into the box.</summary>
    public void ResetOnIslandClose()
    {
        ForgetTouch();
        StopMoveByClick();
        if (catchedBlock is { } block)
            blocksContainer.AddBlockToPool(block);
        catchedBlock = null;
        _isCatchingUp = false;
        _craneHero.OnCraneMovement(false);
        Transform.LocalPosition = _initHookLocalPosition;
    }

    protected override bool Take(Vector2 screenPosition)
    {
        if (shipContainer.Clicked || _hookBase.IsTouchBegan)
            return false;
        BeginDrag();
        _isBlockDragged = false;
        _grip = (Vector2)Transform.Position - ToWorld(screenPosition);
        return true;
    }

    protected override void Lead(Vector2 screenPosition)
    {
        MoveHook(ToWorld(screenPosition) + _grip);
        MoveHookBase(Transform.Position);
    }

    protected override void Release(Vector2 screenPosition)
    {
        var finger = ToWorld(screenPosition);
        if (catchedBlock is not { } block || HasJustCaught && !_isBlockDragged)
            ResetPosition(null, ReturnSeconds);
        else if (IsAheadAtShip(finger, block))
            BringToShip(finger);
        else if (IsOverShip(block))
            DropCatched();
        else
            ResetPosition(null, ReturnSeconds);
        CatchUp();
    }

    /// <summary>A quick finger is let go over its place on the ship before the block is there.</summary>
    private bool IsAheadAtShip(Vector2 finger, CraneBlock block) => shipContainer.IsBelow(finger)
        && (!IsOverShip(block) || MathF.Abs(block.Transform.Position.X - finger.X) > BlockStack.Side);

    private bool IsOverShip(CraneBlock block) => shipContainer.inTrigger || shipContainer.IsBelow(block.Transform.Position);

    private void BringToShip(Vector2 place)
    {
        ResetPosition(null, ReturnSeconds);
        shipContainer.DropToShip(place);
    }

    private void Drop(CraneBlock block)
    {
        var x = (_isCatchingUp ? block.Transform : Transform).Position.X;
        if (!IsOverShip(block) || shipContainer.isShipSail)
        {
            catchedBlock = null;
            _fallen = block;
            block.FallAt(x);
        }
        else if (shipContainer._cargoDeck.FindColumn(x, out var column))
        {
            catchedBlock = null;
            block.FallOnShip(column);
        }
        else
        {
            shipContainer.AskToLeave();
        }
    }

    /// <summary>Takes the block that the finger has dragged ahead.</summary>
    private void CatchUp()
    {
        if (_isCatchingUp)
            catchedBlock?.ComeToHook();
        _isCatchingUp = false;
    }
}
