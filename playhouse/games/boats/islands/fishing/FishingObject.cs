namespace Playhouse.Games.Boats;

/// <summary>
/// Something that swims past to be fished: a prize comes on board and is a loose thing from then on, junk falls back and swims on.
/// </summary>
public sealed class FishingObject : TouchTarget, ITriggerEnter
{
    /// <summary>Height of the jump into the boat.</summary>
    internal float _jumpPower = 10;
    internal float _catchDuration = 0.9f;
    internal float _dropDuration = 0.5f;

    internal readonly SceneEvent _onGiggle = new();

    /// <summary>It is junk.</summary>
    internal bool _canPenalize;

    // States of its animator.
    internal const string Swims = "Swims";
    internal const string Wriggles = "Wriggles";
    internal const string Giggles = "Giggles";
    internal const string Dangles = "Dangles";
    internal const string Rests = "Rests";

    /// <summary>Seconds from where it is caught to its place on the hook.</summary>
    private const float HookSeconds = 0.15f;

    // From the hook to the water, and from there to its lane.
    private const float FallSeconds = 0.35f;
    private const float SinkSeconds = 1.2f;

    /// <summary>Units a second. Junk that has fallen back leaves faster than the others swim.</summary>
    private const float AwaySpeed = 2;

    private static readonly NameId _try = "Try";
    private static readonly NameId _sad = "Sad";
    private static readonly NameId _swing = "Swing";
    private static readonly NameId _caught = "Caught";
    private static readonly NameId _fun = "Fun";
    private static readonly NameId _random = "Random";

    private LocalPose _initialPose;
    private Island? _fishingIsland;
    private FishingSlot? _currentSlot;
    private FishingDraggableHook _hook = null!;
    private FishingHero _fishingHero = null!;
    private Body _rigidbody = null!;
    private Collider _collider = null!;
    private Animator? _animator;
    private ObjectDrag? _objectDrag;
    private ObjectView? _objectView;
    private Tween? _hanging;

    public bool wasCaught { get; set; }

    /// <summary>The lane in which it swims.</summary>
    internal MovementLine? Line => _currentSlot?.currentMovementLine;

    private protected override int Priority => 12;

    protected override void OnWake()
    {
        _initialPose = LocalPose.Of(Transform);
        _rigidbody = Get<Body>()!;
        _collider = Get<Collider>()!;
        _animator = Get<Animator>();
        (_objectDrag, _objectView) = (Get<ObjectDrag>(), Get<ObjectView>());
        _fishingIsland = SceneObject.GetAbove<Island>();
    }

    protected override void OnStart() => ListenUntilDestroyed(_fishingIsland?.onClose, DestroyOnClose);

    /// <summary>Keeps the finger from starting anything else.</summary>
    public override bool TouchBegan(Vector2 screenPosition, int fingerId)
    {
        if (!wasCaught)
            _animator?.PlayFrom(Wriggles, 0, blend: 0.06f);
        return true;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (wasCaught || _currentSlot is not { } slot || !_hook.Takes(this)
            || !other.SceneObject.Name.Contains(ConstantsBoat.fishingHookTrigger))
        {
            return;
        }
        FishingAreaController.instance!.ChangeLineObjectsCounter(slot.lineIndex, -1);
        FishingAreaController.instance.Remove(this);
        slot.fishingObject = null;
        CatchObject();
    }

    /// <summary>The hook has missed it.</summary>
    internal void Giggle()
    {
        _animator?.PlayFrom(Giggles, 0, blend: 0.06f);
        _onGiggle.Raise();
    }

    /// <summary>Lets it swim in the slot that it was made in.</summary>
    public void Initialize()
    {
        wasCaught = false;
        _currentSlot = SceneObject.GetAbove<FishingSlot>();
        (_hook, _fishingHero) = (FishingAreaController.instance!.fishingHook, FishingAreaController.instance.fishingHero);
        ResetComponents();
        ResetTransform();
        _animator?.Play(Swims);
    }

    public void ResetTransform() => _initialPose.ApplyTo(Transform);

    /// <summary>While it swims, it neither falls nor can be dragged like a loose thing.</summary>
    public void ResetComponents()
    {
        _objectDrag?.Enabled = false;
        _objectView?.Enabled = false;
        _collider.IsTrigger = true;
        _rigidbody.Kind = BodyKind.Kinematic;
    }

    public void CatchObject()
    {
        _hook.StopMovement();
        (_hook.hasCaught, _hook.canCatch) = (true, false);
        wasCaught = true;
        _hanging = _hook.Hang(SceneObject, HookSeconds);
        _animator?.Play(Dangles);
        if (_canPenalize)
            PenalizePlayer();
        else
            DropObject();
    }

    /// <summary>Pulls it up, and lets it fall back.</summary>
    public void PenalizePlayer()
    {
        FishingAreaController.instance!.penalizingObjectsCount--;
        _fishingHero.SetTriggerAnimation(_try);
        _hook.ResetRigidbody(kinematic: true);
        _hook.ResetPosition(_catchDuration, Ease.OutCubic, () =>
        {
            FallBack();
            _fishingHero.SetTriggerAnimation(_sad);
        });
    }

    /// <summary>Pulls it up, and swings it over the boat.</summary>
    public void DropObject()
    {
        FishingAreaController.instance!.collectingObjectsCount--;
        _fishingHero.SetTriggerAnimation(_swing);
        _hook.ResetRigidbody(kinematic: true);
        _hook.ResetPosition(_catchDuration, Ease.OutCubic, () =>
        {
            DropToBoat.Instance?.canDropInOrDropOut = false;
            _fishingHero.SetTriggerAnimation(_caught);
            _hook.DropObject(_dropDuration, () => StartCoroutine(HandOver()));
        });
    }

    /// <summary>Nothing that was caught stays in the air.</summary>
    public void DestroyOnClose()
    {
        if (wasCaught && _objectDrag is not { isDroppedToBoat: true })
            SceneObject.Destroy();
    }

    /// <summary>Offers it until the hold takes it: that refuses while something else comes or goes.</summary>
    private IEnumerator<Wait> HandOver()
    {
        _hanging?.Kill();
        Transform.Position = Transform.Position with { Z = LooseThings.Depth };
        while (DropToBoat.Instance is { } boat && _objectDrag is { isDroppedToBoat: false } thing)
        {
            boat.canDropInOrDropOut = true;
            boat.DropIn(thing, withChase: false, _dropDuration, _jumpPower);
            if (!thing.isDroppedToBoat)
                yield return Wait.NextFrame;
        }
        if (_objectDrag is { isDroppedToBoat: true })
        {
            BeLoose();
        }
        else
        {
            FallBack();
            _hook.ResetPosition(_dropDuration, Ease.InOutSine, _hook.ResetHook);
        }
    }

    private void BeLoose()
    {
        _objectDrag!.Enabled = true;
        _objectView?.Enabled = true;
        _animator?.Play(Rests);
        FishingAreaController.instance!._onPrize.Raise(SceneObject);
        _fishingHero.SetIntegerAnimation(_random, Chance.Range(0, 2));
        _fishingHero.SetTriggerAnimation(_fun);
        _hook.ResetRigidbody(kinematic: false);
        _hook.ResetPosition(_dropDuration, Ease.InOutSine, () =>
        {
            _hook.sound?.PlaySound();
            _hook.ResetHook();
        });
        DestroyComponent();
    }

    private void FallBack()
    {
        _hanging?.Kill();
        Transform.SetParent(null);
        _hook.ResetHook();
        _animator?.Play(Swims);
        var edge = Line!.DestinationPoint.Position;
        new Sequence()
            .Append(Transform.MoveYTo(SeaScene.WaterLine, FallSeconds).Ease(Ease.InQuad))
            .Call(_hook.Splash)
            .Append(Transform.MoveYTo(edge.Y, SinkSeconds).Ease(Ease.OutCubic))
            .Append(Transform.MoveXTo(edge.X, MathF.Abs(edge.X - Transform.Position.X) / AwaySpeed).Ease(Ease.InSine))
            .OnDone(SceneObject.Destroy)
            .BoundTo(this);
    }
}
