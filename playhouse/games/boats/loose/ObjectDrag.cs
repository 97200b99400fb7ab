using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>A loose thing at sea: a finger drags it, a tap throws it into the boat, and the hero may eat it.</summary>
public sealed partial class ObjectDrag : Component, ITriggerReenter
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

    /// <summary>Of what nobody holds: it doesn't hide a boat's face.</summary>
    internal const int FreeOrder = ConstantsBoat.onSceneOrder - 1;

    /// <summary>Of what a finger holds, or throws into the boat.</summary>
    internal const int HeldOrder = ConstantsBoat.onSceneOrder + 1;

    private const float JointFrequency = 3;
    private const float JointMaxForce = 1000;

    private SpriteRenderer? _sprite;
    private SortingGroup? _sorting;
    private Collider? _collider;
    private int _order = FreeOrder;
    private int _currentLayer;
    private ObjectOnShelf? _objectOnShelf;
    private CollectibleObjectPosition? _collectibleObject;

    /// <summary>To where it goes when it is let go: first the sea's container of loose things.</summary>
    public Transform? parent { get => field.Alive(); set; }

    public Body? rigid { get; private set; }

    public TargetJoint? joint { get; private set; }

    /// <summary>It answers fingers.</summary>
    public bool isActive { get; private set; }

    /// <summary>It is held at the hero's mouth, or in it.</summary>
    public bool IsEating { get; set; }

    public bool IsEatable => _isEatable;

    /// <summary>It has been free, so whoever clears the sea may take it.</summary>
    public bool willDestroy { get; set; }

    public bool isDestroyed { get; set; }

    public bool isUnderTornado { get; set; }

    public bool isDroppedToBoat { get; set; }

    /// <summary>Where it landed in the boat.</summary>
    public Vector3 droppedBoatLocalPosition { get; set; }

    public bool CanReenterTrigger { get; set; }

    protected override void OnWake()
    {
        SetDefaultParent();
        FindPicture();
        (rigid, _collider) = (Get<Body>(), Get<Collider>());
        rigid?.IsQuick = true;
        AddJoint2D();
        isActive = true;
        _scale = Transform.Scale;
        _radius = (_collider as CircleCollider)?.Radius ?? 0;
        _currentLayer = SceneObject.Layer;
        SceneTransition.OnBoatsLoaded += SetDefaultParent;
        Island.onCloseAction += FollowFinger;
    }

    protected override void OnStart()
    {
        _objectOnShelf = SceneObject.GetAbove<ObjectOnShelf>();
        _collectibleObject = Get<CollectibleObjectPosition>();
    }

    protected override void OnDestroy()
    {
        SceneTransition.OnBoatsLoaded -= SetDefaultParent;
        Island.onCloseAction -= FollowFinger;
        Tweens.Kill(Transform);
    }

    public void SetDefaultParent() => parent ??= BoatSceneController.instance?.bouyContainer;

    public void AddJoint2D()
    {
        if (rigid != null)
            joint ??= SceneObject.Add(new TargetJoint { Enabled = false, Frequency = JointFrequency, MaxForce = JointMaxForce });
    }

    /// <summary>It rests wherever it is put.</summary>
    public void Stop()
    {
        if (rigid is not { } body)
            return;
        _collider?.IsTrigger = true;
        body.Kind = BodyKind.Kinematic;
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
    }

    /// <summary>It falls, floats and is pushed.</summary>
    public void Play()
    {
        if (rigid is not { } body)
            return;
        SceneObject.Layer = _currentLayer;
        _collider?.IsTrigger = false;
        body.Kind = BodyKind.Dynamic;
        willDestroy = true;
    }

    /// <summary>Whoever had taken it has let it go on the way.</summary>
    public void LetFall()
    {
        isDroppedToBoat = false;
        _collectibleObject?.SetOnBoat(false);
        Play();
        SetActive(true);
    }

    /// <summary>As strong as one that lasts for a step.</summary>
    public void AddForce(Vector2 force) => rigid?.AddForce(force);

    public void SetActive(bool value) => isActive = value;

    public void SetOnIslandOff() => _collectibleObject?.SetOnIsland(false);

    public void SetVisible(bool isShown)
    {
        SceneObject.Active = isShown;
        if (_sprite != null)
            _sprite.Enabled = isShown;
        else
            foreach (var child in Transform.Children)
                child.Get<SpriteRenderer>()?.Enabled = isShown;
    }

    /// <summary>Before the boats while a finger holds it, and otherwise its own.</summary>
    public void SetOrder() => SetOrder(IsTouching ? HeldOrder : _order);

    public void SetOrder(int order)
    {
        if (_sprite != null)
            _sprite.Order = order;
        else
            _sorting!.Order = order;
    }

    private void FindPicture()
    {
        _sprite = Get<SpriteRenderer>();
        if (_sprite != null)
            _order = _sprite.Order;
        else
            _sorting = Get<SortingGroup>() ?? SceneObject.Add(new SortingGroup { Order = FreeOrder });
    }
}
