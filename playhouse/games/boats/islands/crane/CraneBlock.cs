using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>A block that the crane's hook picks up, carries and drops.</summary>
public sealed class CraneBlock : Component, ITriggerEnter, ITriggerExit, IContactEnter, IDrag
{
    internal Hook hook = null!;

    /// <summary>The name of its picture.</summary>
    internal string _kind = "";

    /// <summary>The shortest time in which the hook comes for it, in seconds.</summary>
    internal float minPickUpDuration;

    /// <summary>Vertical speed, in units a second: a faster fall ends with a thud.</summary>
    internal float _thrustVelocity = -2;

    private const float HangSeconds = 0.1f;
    private const float SoftVolume = 0.5f;
    private const float HopSpeed = 2.5f;

    /// <summary>Seconds within which a finger comes back that only bounces as it comes down. The hook has risen by then.</summary>
    private const float LongestBounce = 0.3f;

    /// <summary>Units a second, while it slides over its column of the deck.</summary>
    private const float SlideSpeed = 9;

    private static readonly PerRun<bool> _clicked = new();

    private Sound? _sound;
    private Body _blockRigid = null!;
    private Collider _collider = null!;
    private Transform? _parent;

    /// <summary>Its vertical speed before this step's contacts, which brake it.</summary>
    private float _speedBeforeContacts;

    private float _dropTime = float.NegativeInfinity;

    /// <summary>The hook has dropped it for the ship, which cheers as soon as it lands.</summary>
    private bool _isDelivered;

    /// <summary>The hook is on its way to a block that was tapped.</summary>
    public static bool Clicked { get => _clicked.Value; set => _clicked.Value = value; }

    /// <summary>The hook may take it.</summary>
    public bool canPickUp { get; set; }

    public bool isOnShip { get; private set; }

    /// <summary>It lies on the ship at the quay, and can still be taken away.</summary>
    internal bool IsOnDeck => isOnShip && canPickUp;

    /// <summary>
    /// The hook that has let it go may still touch it, as the block is lifted to the top of a tower. And a finger that only bounced may
    /// come back for it.
    /// </summary>
    internal bool IsJustDropped => Clock.Time - _dropTime < LongestBounce;

    /// <summary>It moves with the ship.</summary>
    public bool IsCargo => Transform.Parent == hook.shipContainer.Transform;

    protected override void OnWake()
    {
        canPickUp = true;
        _parent = Transform.Parent;
        _sound = Get<Sound>();
        _collider = Get<Collider>()!;
        _blockRigid = Get<Body>()!;
        _blockRigid.Kind = BodyKind.Dynamic;
    }

    protected override void OnStep() => _speedBeforeContacts = _blockRigid.Velocity.Y;

    /// <summary>It has sailed away, and nobody tells it that it leaves the ship.</summary>
    protected override void OnDisable() => isOnShip = false;

    protected override void OnDestroy() => Tweens.Kill(Transform);

    public void OnTriggerEnter(Collider other)
    {
        var name = other.SceneObject.Name;
        if (name == ConstantsBoat.cranGameHook)
        {
            if (!hook.hasBlock && canPickUp && !IsJustDropped)
                PickUp();
        }
        else if (name == ConstantsBoat.cranGameBoxDestroyer)
        {
            if (hook.catchedBlock != this)
                hook.blocksContainer.AddBlockToPool(this);
        }
        else if (name == hook.shipContainer.SceneObject.Name)
        {
            isOnShip = true;
        }
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Alive()?.SceneObject.Name == hook.shipContainer.SceneObject.Name)
            isOnShip = false;
    }

    public void OnContactEnter(Contact contact)
    {
        var other = contact.Other.SceneObject;
        var isOnPlatform = other.Name == ConstantsBoat.cranGamePlatform;
        if (!isOnPlatform && !other.Name.StartsWith(ConstantsBoat.cranGameBox, StringComparison.Ordinal))
            return;
        PlaySound();
        if (_isDelivered)
            hook.shipContainer.Enjoy(this);
        _isDelivered = false;
        if (hook.shipContainer.isShipSail && (isOnPlatform || other.Get<CraneBlock>() is { IsCargo: true }))
            SailAlong();
    }

    /// <summary>A finger drags it away, as soon as the hook is free.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        if (canPickUp)
            hook.DragBlock(this, pointer);
    }

    /// <summary>Hangs it on the hook.</summary>
    public void PickUp()
    {
        canPickUp = false;
        HangOn(hook.BlockPosition);
        ComeToHook();
        hook.catchedBlock = this;
        _sound?.PlaySound();
        if (!Clicked)
            return;
        hook.StopMoveByClick();
        hook.ResetPosition(null, Hook.ReturnSeconds);
        hook.TakeWaitingFinger();
    }

    /// <summary>Takes it from where it was picked up to its place on the hook.</summary>
    internal void ComeToHook()
    {
        Transform.MoveLocalTo(Vector3.Zero, HangSeconds);
        Transform.TurnLocalTo(0, HangSeconds);
    }

    /// <summary>Drops it upright into a column of the deck, over which it slides first.</summary>
    internal void FallOnShip(float column)
    {
        var x = Transform.Position.X;
        FallAt(x);
        _isDelivered = true;
        FreezeBlock(BodyKind.Kinematic);
        Transform.MoveTo(PlaceAbove(column), MathF.Abs(column - x) / SlideSpeed).OnDone(() => FreezeBlock(BodyKind.Dynamic));
    }

    /// <summary>Drops it upright at x.</summary>
    internal void FallAt(float x)
    {
        DropBlock();
        Transform.Angle = 0;
        Transform.Position = PlaceAbove(x);
    }

    /// <summary>The height at which it would lie at x.</summary>
    internal float LowestAt(float x) => BlockStack.HeightAt(x, except: _collider);

    internal bool Contains(Vector2 place) => _collider.Contains(place);

    /// <summary>Frees it from the hook or the ship: it falls, and may be picked up again.</summary>
    public void DropBlock()
    {
        canPickUp = true;
        _dropTime = Clock.Time;
        _isDelivered = false;
        Tweens.Kill(Transform);
        ResetParent();
        FreezeBlock(BodyKind.Dynamic);
        _blockRigid.Enabled = true;
    }

    /// <summary>After a tap, the hook comes for it. A tap on the block that hangs there is the hook's.</summary>
    public void OnClick()
    {
        if (hook.catchedBlock != this)
            PickUpByClick();
    }

    public void PickUpByClick()
    {
        if (isOnShip && (hook.hasBlock || hook.blocksContainer.isClicked))
        {
            hook.shipContainer.DropToShip(Transform.Position);
            return;
        }
        if (!canPickUp)
            return;
        if (hook.hasBlock || hook.IsLed)
        {
            Hop();
            return;
        }
        // From above: on a straight way the hook would pick up what lies between.
        var duration = GetMoveTime(Transform.Position.X);
        hook.MoveByClick(hook.RestAbove(Transform.Position.X), duration, () =>
            hook.MoveByClickY(Transform.Position.Y, duration, () =>
            {
                Clicked = false;
                hook.ResetPosition(null, Hook.ReturnSeconds);
            }));
        Clicked = true;
    }

    /// <summary>Answers a tap while the hook is busy.</summary>
    private void Hop()
    {
        _blockRigid.Velocity = (0, HopSpeed);
        PlaySound();
    }

    /// <summary>Fixes it to the ship that sails.</summary>
    public void SailAlong() => HangOn(hook.shipContainer.Transform);

    /// <summary>Makes it move with its carrier, without pushing anything.</summary>
    private void HangOn(Transform carrier)
    {
        Tweens.Kill(Transform);
        Transform.SetParent(carrier);
        FreezeBlock(BodyKind.Kinematic);
        _blockRigid.Enabled = false;
    }

    public void ResetParent() => Transform.SetParent(_parent);

    public void FreezeBlock(BodyKind bodyType)
    {
        _blockRigid.Stop();
        _blockRigid.Kind = bodyType;
    }

    public float GetMoveTime(float positionX) => MathF.Max(hook.GetMoveTime(positionX), minPickUpDuration);

    public void PlaySound()
    {
        if (_sound is not { } sound)
            return;
        if (_speedBeforeContacts < _thrustVelocity)
            sound.PlayRandomSound();
        else if (sound.clips.Length > 0)
            sound.PlaySoundClip2(Chance.Range(0, sound.clips.Length), SoftVolume);
    }

    /// <summary>Its place over x, no lower than it would lie there.</summary>
    private Vector3 PlaceAbove(float x) => Transform.Position with { X = x, Y = MathF.Max(Transform.Position.Y, LowestAt(x)) };
}
