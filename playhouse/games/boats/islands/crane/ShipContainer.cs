namespace Playhouse.Games.Boats;

/// <summary>The ship at the quay. A tap has the hook's block brought on board; laden, it sails away and comes back empty.</summary>
public sealed class ShipContainer : TouchTarget, ITriggerEnter, ITriggerExit
{
    internal Hook _hook = null!;
    internal SpeechBubble _speechBubble = null!;
    internal Animator _animator = null!;

    /// <summary>How far it sails away; from its first frame on, the place to which it sails.</summary>
    internal float _xPositionOffset = 20;

    /// <summary>Seconds that the hook's way to it takes at least.</summary>
    internal float _minDropDuration = 0.2f;

    /// <summary>Seconds: half of them on its way out, a quarter on its way back.</summary>
    internal float _sailAwayDuration = 4;

    internal CargoDeck _cargoDeck = null!;

    /// <summary>It sets off with a load.</summary>
    internal readonly SceneEvent _onSailOut = new();

    /// <summary>It comes back from afar.</summary>
    internal readonly SceneEvent _onSailIn = new();

    /// <summary>It gets a block of the kind that it has wished for.</summary>
    internal readonly SceneEvent<CraneBlock> _onWishGranted = new();

    /// <summary>So many blocks are worth a trip.</summary>
    private const int FullLoad = 3;

    /// <summary>From its middle to its bow and to its stern.</summary>
    private const float HalfLength = 2.8f;

    private static readonly NameId _helloAnim = "Hello";
    private static readonly NameId _funnyAnim = "Funny";
    private static readonly NameId _sadAnim = "Sad";
    private static readonly NameId _overjoyedAnim = "Overjoyed";
    private static readonly NameId _asksAnim = "Asks";
    private static readonly NameId _perksUpAnim = "PerksUp";

    private float _initPositionX;

    /// <summary>Where the child wants the next block, while the hook is still busy.</summary>
    private Vector2? _order;
    private Tween? _sailing;

    /// <summary>The hook is over it.</summary>
    public bool inTrigger { get; private set; }

    /// <summary>It is away, or on its way.</summary>
    public bool isShipSail { get; private set; }

    /// <summary>As far as the hook goes.</summary>
    public float maxBoundaryX { get; set; }

    /// <summary>The hook brings it a block, since the child has tapped it.</summary>
    public bool Clicked { get; set; }

    /// <summary>Nothing hangs on the hook that could still come on board.</summary>
    public bool IsFull => _hook.hasBlock ? _cargoDeck.IsFull : Blocks.CountOnShip() >= FullLoad;

    /// <summary>The kind of block that it wishes for. Null while it is away.</summary>
    public string? Wish => isShipSail ? null : _speechBubble.SelectedPicture?.SceneObject.Name;

    /// <summary>What it has wished for is in its load, with which it sails.</summary>
    public bool HasWish { get; private set; }

    /// <summary>A small child's tap takes its time.</summary>
    public override float ClickSeconds => HeldFinger.SlowClickDelayMax;

    private protected override int Priority => 5;

    private CraneBlocks Blocks => _hook.blocksContainer;

    private bool IsHookBusy => Clicked || CraneBlock.Clicked || Blocks.isClicked || Blocks.IsWanted;

    protected override void OnStart()
    {
        _initPositionX = Transform.LocalPosition.X;
        _xPositionOffset += _initPositionX;
    }

    protected override void OnFrame()
    {
        if (_order is not { } place || IsHookBusy)
            return;
        _order = null;
        if (_hook.hasBlock)
            DropToShip(place);
    }

    protected override void OnDisable()
    {
        _order = null;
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

    /// <summary>A finger on a block that lies there is for the block.</summary>
    public override bool TouchBegan(Vector2 screenPosition, int fingerId) => !Blocks.IsOnBlock(ToWorld(screenPosition));

    public override void TouchClick(Vector2 screenPosition, int fingerId) => DropToShip(ToWorld(screenPosition));

    /// <summary>What is let go there is for its deck.</summary>
    public bool IsBelow(Vector2 place) => !isShipSail && MathF.Abs(place.X - Transform.Position.X) < HalfLength;

    /// <summary>Has the hook bring its block to the nearest place on deck, as soon as it has one.</summary>
    public void DropToShip(Vector2 point)
    {
        if (isShipSail || _hook.IsLed)
            return;
        if (IsHookBusy)
        {
            _order = point;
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

    /// <summary>It has got a block.</summary>
    internal void Enjoy(CraneBlock block)
    {
        var isWished = block._kind == Wish;
        _animator.Set(isWished ? _overjoyedAnim : _funnyAnim);
        if (isWished)
            _onWishGranted.Raise(block);
    }

    /// <summary>The child has touched its wish.</summary>
    public void RepeatWish()
    {
        if (Wish is not { } kind)
            return;
        _animator.Set(_perksUpAnim);
        Blocks.Hop(Blocks.Find(kind));
    }

    /// <summary>There is no room for more.</summary>
    public void AskToLeave() => _animator.Set(_asksAnim);

    /// <summary>Takes what lies on it far away.</summary>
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
        HasWish = load.Exists(block => block._kind == Wish);
        isShipSail = true;
        foreach (var block in load)
            block.SailAlong();
        _animator.Set(_helloAnim);
        _onSailOut.Raise();
        _speechBubble.FadeOut(() => Move(_sailAwayDuration / 2, rightDirection: true, SailIn));
    }

    /// <summary>Comes back empty.</summary>
    public void SailIn(float duration)
    {
        ClearShip();
        _onSailIn.Raise();
        Move(duration / 2, rightDirection: false, _ => _speechBubble.SelectPicture());
    }

    /// <param name="onComplete">Gets the duration.</param>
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

    /// <summary>At the quay, empty, whatever was under way.</summary>
    public void ResetShip()
    {
        ClearShip();
        _sailing?.Kill();
        Transform.LocalPosition = Transform.LocalPosition with { X = _initPositionX };
        isShipSail = false;
    }

    private static Vector2 ToWorld(Vector2 screenPosition) => Camera.Main!.ToWorld(screenPosition);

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
        // Sending the hook ends whatever it was sent for before.
        Clicked = true;
    }
}
