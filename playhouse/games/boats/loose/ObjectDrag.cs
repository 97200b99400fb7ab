namespace Playhouse.Games.Boats;

/// <summary>A loose thing at sea: a finger drags it, a tap throws it into the boat, and the hero may eat it.</summary>
public sealed partial class ObjectDrag() : JointDrag(FreeOrder, JointFrequency), ITriggerReenter
{
    /// <summary>The hero eats it.</summary>
    internal bool _isEatable;

    /// <summary>False keeps it out of the boat.</summary>
    internal bool canDropToBoat = true;

    /// <summary>A tap throws it after the boat, however fast that sails.</summary>
    internal bool _isDropingWithBoatChase;

    /// <summary>Its place on a shelf.</summary>
    internal Vector3 _onShelfOffset;

    /// <summary>Its angle on a shelf. The shelf's own by default.</summary>
    internal float _onShelfRotation = float.PositiveInfinity;

    /// <summary>The sorting order of what nobody holds: it doesn't hide a boat's face.</summary>
    internal const int FreeOrder = ConstantsBoat.onSceneOrder - 1;

    /// <summary>The sorting order of what a finger holds, or throws into the boat.</summary>
    internal const int HeldOrder = ConstantsBoat.onSceneOrder + 1;

    private const float JointFrequency = 3;

    private ObjectOnShelf? _objectOnShelf;
    private CollectibleObjectPosition? _collectibleObject;

    /// <summary>It is held at the hero's mouth, or in it.</summary>
    public bool IsEating { get; set; }

    public bool IsEatable => _isEatable;

    public bool isDestroyed { get; set; }

    public bool isUnderTornado { get; set; }

    public bool isDroppedToBoat { get; set; }

    /// <summary>Where it landed in the boat.</summary>
    public Vector3 droppedBoatLocalPosition { get; set; }

    public bool CanReenterTrigger { get; set; }

    /// <summary>No finger holds it, no boat carries it, and the hero doesn't eat it.</summary>
    internal bool IsFree => !IsTouching && !isDroppedToBoat && !IsEating;

    protected override void OnWake()
    {
        base.OnWake();
        _scale = Transform.Scale;
        _radius = (collider as CircleCollider)?.Radius ?? 0;
        ListenUntilDestroyed(Island.onCloseAction, FollowFinger);
    }

    protected override void OnStart()
    {
        _objectOnShelf = SceneObject.GetAbove<ObjectOnShelf>();
        _collectibleObject = Get<CollectibleObjectPosition>();
    }

    /// <summary>Whoever had taken it has let it go on the way.</summary>
    public void LetFall()
    {
        isDroppedToBoat = false;
        _collectibleObject?.SetOnBoat(false);
        Play();
        SetActive(true);
    }

    /// <summary>Pushes it as strongly as a force that lasts for one step.</summary>
    public void AddForce(Vector2 force) => rigid?.AddForce(force);

    public void SetOnIslandOff() => _collectibleObject?.SetOnIsland(false);

    public void SetVisible(bool isShown)
    {
        SceneObject.Active = isShown;
        if (Get<SpriteRenderer>() is { } sprite)
            sprite.Enabled = isShown;
        else
            foreach (var child in Transform.Children)
                child.Get<SpriteRenderer>()?.Enabled = isShown;
    }

    /// <summary>Draws it before the boats while a finger holds it, and otherwise in its own order.</summary>
    public override void SetOrder()
    {
        if (IsTouching)
            SetOrder(HeldOrder);
        else
            base.SetOrder();
    }
}
