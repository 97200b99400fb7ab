namespace Playhouse.Games.Boats;

/// <summary>The ship at the quay. A tap brings it the hook's block; loaded, it sails away and comes back empty.</summary>
public sealed class ShipContainer : TouchTarget, ITriggerEnter, ITriggerExit
{
    internal Hook _hook = null!;
    internal SpeechBubble _speechBubble = null!;
    internal Animator _animator = null!;

    /// <summary>How far it sails away; from its first frame on, the local x to which it sails.</summary>
    internal float _xPositionOffset = 8;

    /// <summary>The shortest time in which the hook brings a block, in seconds.</summary>
    internal float _minDropDuration = 0.2f;

    /// <summary>Seconds: half of them for the way out, a quarter for the way back.</summary>
    internal float _sailAwayDuration = 5;

    internal CargoDeck _cargoDeck = null!;

    /// <summary>It sets off with a load.</summary>
    internal readonly SceneEvent _onSailOut = new();

    /// <summary>It comes back from afar.</summary>
    internal readonly SceneEvent _onSailIn = new();

    /// <summary>A block of the kind that it wishes for has landed on it.</summary>
    internal readonly SceneEvent<CraneBlock> _onWishGranted = new();

    /// <summary>Blocks that are worth a trip.</summary>
    private const int FullLoad = 3;

    /// <summary>The distance from its middle to its bow, and to its stern.</summary>
    private const float HalfLength = 2.8f;

    private static readonly NameId _helloAnim = "Hello";
    private static readonly NameId _funnyAnim = "Funny";
    private static readonly NameId _sadAnim = "Sad";
    private static readonly NameId _overjoyedAnim = "Overjoyed";
    private static readonly NameId _asksAnim = "Asks";
    private static readonly NameId _perksUpAnim = "PerksUp";

    private float _initPositionX;

    /// <summary>Where the ship was tapped while the hook was busy: the next block goes there.</summary>
    private Vector2? _awaitedDrop;
    private Tween? _sailing;

    /// <summary>The hook is over it.</summary>
    public bool inTrigger { get; private set; }

    /// <summary>It is away, or on its way.</summary>
    public bool isShipSail { get; private set; }

    /// <summary>The hook's right limit.</summary>
    public float maxBoundaryX { get; set; }

    /// <summary>The hook brings it a block after a tap.</summary>
    public bool Clicked { get; set; }

    /// <summary>It has enough blocks for a trip, and no room for the one that may hang on the hook.</summary>
    public bool IsReadyToSail => _hook.hasBlock ? _cargoDeck.IsFull : Blocks.CountOnShip() >= FullLoad;

    /// <summary>The kind of block that it wishes for. Null while it is away.</summary>
    public string? Wish => isShipSail ? null : _speechBubble.SelectedPicture?.SceneObject.Name;

    /// <summary>It sails with a block of the kind that it has wished for.</summary>
    public bool IsWishOnBoard { get; private set; }

    /// <summary>A small child's tap takes its time.</summary>
    public override float ClickSeconds => HeldFinger.SlowClickDelayMax;

    private protected override int Priority => 5;

    private CraneBlocks Blocks => _hook.blocksContainer;

    private bool IsHookBusy => _hook.IsSent || Blocks.IsWanted;

    protected override void OnStart()
    {
        _initPositionX = Transform.LocalPosition.X;
        _xPositionOffset += _initPositionX;
    }

    protected override void OnFrame()
    {
        if (_awaitedDrop is not { } place || IsHookBusy)
            return;
        _awaitedDrop = null;
        if (_hook.hasBlock)
            DropToShip(place);
    }

    protected override void OnDisable()
    {
        _awaitedDrop = null;
        base.OnDisable();
    }

    protected override void OnDestroy() => _sailing?.Kill();

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Name == ConstantsBoat.cranGameHook)
            inTrigger = true;
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Name == ConstantsBoat.cranGameHook)
            inTrigger = false;
    }

    /// <summary>Leaves a finger on one of the blocks to the block.</summary>
    public override bool TouchBegan(Vector2 screenPosition, int fingerId) => !Blocks.IsOnBlock(ToWorld(screenPosition));

    public override void TouchClick(Vector2 screenPosition, int fingerId) => DropToShip(ToWorld(screenPosition));

    /// <summary>What is dropped there is for its deck.</summary>
    public bool IsBelow(Vector2 place) => !isShipSail && MathF.Abs(place.X - Transform.Position.X) < HalfLength;

    /// <summary>Sends the hook's block to the nearest column with room, as soon as the hook has one and is free.</summary>
    public void DropToShip(Vector2 point)
    {
        if (isShipSail || _hook.IsLed)
            return;
        if (IsHookBusy)
        {
            _awaitedDrop = point;
            return;
        }
        if (!_hook.hasBlock)
        {
            _hook.ResetPosition(null, Hook.ReturnSeconds);
            return;
        }
        if (!_cargoDeck.FindColumn(point.X, out var place))
        {
            AskToLeave();
            return;
        }
        Clicked = true;
        _hook.ResetPosition(() => Bring(MathF.Min(place, maxBoundaryX)), Hook.ReturnSeconds);
    }

    /// <summary>Thanks for a block that has landed on it.</summary>
    internal void Enjoy(CraneBlock block)
    {
        var isWished = block._kind == Wish;
        _animator.Set(isWished ? _overjoyedAnim : _funnyAnim);
        if (isWished)
            _onWishGranted.Raise(block);
    }

    /// <summary>Points out the block in the box that it wishes for.</summary>
    public void RepeatWish()
    {
        if (Wish is not { } kind)
            return;
        _animator.Set(_perksUpAnim);
        Blocks.Hop(Blocks.Find(kind));
    }

    /// <summary>Asks to be sent away, since there is no room for another block.</summary>
    public void AskToLeave() => _animator.Set(_asksAnim);

    /// <summary>Sails away with its load. Without one, it is sad and stays.</summary>
    public void SailOut()
    {
        if (isShipSail)
            return;
        var load = Blocks.GetBlocksOnShip();
        if (load.Count == 0)
        {
            _animator.Set(_sadAnim);
            return;
        }
        Blocks.DisableBlocksPickUp(true);
        IsWishOnBoard = load.Exists(block => block._kind == Wish);
        isShipSail = true;
        foreach (var block in load)
            block.SailAlong();
        _animator.Set(_helloAnim);
        _onSailOut.Raise();
        _speechBubble.FadeOut(() => Move(_sailAwayDuration / 2, rightDirection: true, SailIn));
    }

    /// <summary>Comes back empty, with a new wish.</summary>
    public void SailIn(float duration)
    {
        ClearShip();
        _onSailIn.Raise();
        Move(duration / 2, rightDirection: false, _ => _speechBubble.SelectPicture());
    }

    /// <param name="onComplete">Is given the duration.</param>
    public void Move(float duration, bool rightDirection, Action<float>? onComplete)
    {
        _sailing?.Kill();
        _sailing = Transform.MoveLocalXTo(rightDirection ? _xPositionOffset : _initPositionX, duration)
            .Ease(rightDirection ? Ease.InQuad : Ease.OutQuad).OnDone(() =>
            {
                onComplete?.Invoke(duration);
                if (!rightDirection)
                    isShipSail = false;
            });
    }

    public void ClearShip() => Blocks.PoolBlocks();

    /// <summary>Puts it back to the quay, empty.</summary>
    public void ResetShip()
    {
        ClearShip();
        _sailing?.Kill();
        Transform.LocalPosition = Transform.LocalPosition with { X = _initPositionX };
        isShipSail = false;
    }

    private void Bring(float x)
    {
        var duration = MathF.Max(_hook.GetMoveTime(Transform.Position.X), _minDropDuration);
        _hook.MoveByClick(_hook.RestAbove(x), duration, () =>
        {
            var block = _hook.catchedBlock;
            _hook.DropCatched();
            Clicked = false;
            if (!_hook.hasBlock)
                block?.Transform.SetParent(Transform);
        });
        // Only now: sending the hook forgets the tap before.
        Clicked = true;
    }
}
