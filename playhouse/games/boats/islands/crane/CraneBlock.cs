using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>A block that the crane's hook takes, carries, and lets fall.</summary>
public sealed class CraneBlock : Component, ITriggerEnter, ITriggerExit, IContactEnter, IDrag
{
    internal Hook hook = null!;
    internal string _kind = "";

    /// <summary>Seconds that the hook's way to it takes at least.</summary>
    internal float minPickUpDuration;

    /// <summary>Units a second: what falls faster lands with a thud.</summary>
    internal float _thrustVelocity = -2;

    private const float HangSeconds = 0.1f;
    private const float SoftVolume = 0.5f;
    private const float HopSpeed = 2.5f;

    /// <summary>Units a second, on its way over a column of the deck.</summary>
    private const float SlideSpeed = 9;

    private static readonly PerRun<bool> _clicked = new();

    private Sound? _sound;
    private Body _blockRigid = null!;
    private Transform? _parent;

    /// <summary>Before this step's contacts: they take it away.</summary>
    private float _rise;

    /// <summary>It is on its way down to the ship, which is glad when it lands.</summary>
    private bool _isDelivered;

    /// <summary>The hook is on its way to a block that the child has tapped.</summary>
    public static bool Clicked { get => _clicked.Value; set => _clicked.Value = value; }

    /// <summary>The hook may take it.</summary>
    public bool canPickUp { get; set; }

    public bool isOnShip { get; private set; }

    /// <summary>It goes where the ship goes.</summary>
    public bool IsCargo => Transform.Parent == hook.shipContainer.Transform;


    protected override void OnWake()
    {
        canPickUp = true;
        (_parent, _sound, _blockRigid) = (Transform.Parent, Get<Sound>(), Get<Body>()!);
        _blockRigid.Kind = BodyKind.Dynamic;
    }

    protected override void OnStep() => _rise = _blockRigid.Velocity.Y;

    protected override void OnDestroy() => Tweens.Kill(Transform);

    public void OnTriggerEnter(Collider other)
    {
        var name = other.SceneObject.Name;
        if (name == ConstantsBoat.cranGameHook)
        {
            if (!hook.hasBlock && canPickUp)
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

    /// <summary>A finger draws it away, as soon as the hook has time for it.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        if (canPickUp)
            hook.Draw(this, pointer);
    }

    /// <summary>Hangs from the hook.</summary>
    public void PickUp()
    {
        canPickUp = false;
        HangOn(hook.BlockPosition);
        ComeToHook();
        (hook.hasBlock, hook.catchedBlock) = (true, this);
        _sound?.PlaySound();
        if (!Clicked)
            return;
        hook.StopMoveByClick();
        hook.ResetPosition(null, Hook.ReturnSeconds);
        hook.TakeWaitingFinger();
    }

    internal void ComeToHook()
    {
        Transform.MoveLocalTo(Vector3.Zero, HangSeconds);
        Transform.TurnLocalTo(0, HangSeconds);
    }

    /// <summary>Falls into a column of the deck. First it slides over it.</summary>
    internal void FallOnShip(float column)
    {
        var seconds = MathF.Abs(column - Transform.Position.X) / SlideSpeed;
        DropBlock();
        SetUpright(Transform.Position.X);
        _isDelivered = true;
        FreezeBlock(BodyKind.Kinematic);
        var top = Transform.Position with { X = column, Y = MathF.Max(Transform.Position.Y, BlockStack.HeightAt(column, Get<Collider>())) };
        Transform.MoveTo(top, seconds).OnDone(() => FreezeBlock(BodyKind.Dynamic));
    }

    /// <summary>Takes it out of its swing, and out of whatever it hangs before.</summary>
    internal void SetUpright(float x)
    {
        Transform.Angle = 0;
        var lowest = BlockStack.HeightAt(x, Get<Collider>());
        Transform.Position = Transform.Position with { X = x, Y = MathF.Max(Transform.Position.Y, lowest) };
    }

    /// <summary>Falls.</summary>
    public void DropBlock()
    {
        canPickUp = true;
        _isDelivered = false;
        Tweens.Kill(Transform);
        ResetParent();
        FreezeBlock(BodyKind.Dynamic);
        _blockRigid.Enabled = true;
    }

    /// <summary>A tap: the hook comes for it. While it hangs there, fingers are for the hook, which leads it or lets it go.</summary>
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
        // From above, so that it takes nothing else on its way.
        var duration = GetMoveTime(Transform.Position.X);
        hook.MoveByClick(hook.RestAbove(Transform.Position.X), duration, () =>
            hook.MoveByClickY(Transform.Position.Y, duration, () =>
            {
                Clicked = false;
                hook.ResetPosition(null, Hook.ReturnSeconds);
            }));
        Clicked = true;
    }

    /// <summary>The hook has no time for it.</summary>
    private void Hop()
    {
        _blockRigid.Velocity = (0, HopSpeed);
        PlaySound();
    }

    /// <summary>Onto the ship that sails, with the rest of its load.</summary>
    public void SailAlong() => HangOn(hook.shipContainer.Transform);

    /// <summary>It goes where that goes, and pushes nothing on its way.</summary>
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
        (_blockRigid.Velocity, _blockRigid.AngularVelocity) = (Vector2.Zero, 0);
        _blockRigid.Kind = bodyType;
    }

    public float GetMoveTime(float positionX) => MathF.Max(hook.GetMoveTime(positionX), minPickUpDuration);

    public void PlaySound()
    {
        if (_sound is not { } sound)
            return;
        if (_rise < _thrustVelocity)
            sound.PlayRandomSound();
        else if (sound.clips.Length > 0)
            sound.PlaySoundClip2(Chance.Range(0, sound.clips.Length), SoftVolume);
    }
}
