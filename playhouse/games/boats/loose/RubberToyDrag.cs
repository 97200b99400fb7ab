using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>A rubber toy that a finger draws lazily through the sea. It never comes on board.</summary>
public sealed class RubberToyDrag : Component, IDragTouchable, IPointerDown
{
    internal readonly SceneEvent _onDrag = new();

    internal const int FreeOrder = -4;

    private const int Nobody = -1;
    private const float JointFrequency = 1;
    private const float JointMaxForce = 1000;

    private SpriteRenderer? _sprite;
    private SortingGroup? _sorting;
    private Collider? _collider;
    private int _order = FreeOrder;
    private int _currentLayer;
    private int _finger = Nobody;
    private bool _isActive = true;

    /// <summary>From the finger to the toy.</summary>
    private Vector2 _offset;

    public Transform? parent { get => field.Alive(); set; }

    public Body? rigid { get; private set; }

    public TargetJoint? joint { get; private set; }

    /// <summary>It has been free, so whoever clears the sea may take it.</summary>
    public bool willDestroy { get; private set; }

    /// <summary>A finger holds it.</summary>
    public bool IsTouching => _finger != Nobody;

    protected override void OnWake()
    {
        SetDefaultParent();
        _sprite = Get<SpriteRenderer>();
        if (_sprite != null)
            _order = _sprite.Order;
        else
            _sorting = Get<SortingGroup>() ?? SceneObject.Add(new SortingGroup { Order = FreeOrder });
        (rigid, _collider, _currentLayer) = (Get<Body>(), Get<Collider>(), SceneObject.Layer);
        if (rigid == null)
            return;
        rigid.IsQuick = true;
        joint = Get<TargetJoint>()
            ?? SceneObject.Add(new TargetJoint { Enabled = false, Frequency = JointFrequency, MaxForce = JointMaxForce });
    }

    protected override void OnStart()
    {
        SceneTransition.OnBoatsLoaded += SetDefaultParent;
        Finish.onFinish += SetInActive;
        Island.onOpenAction += DisableObject;
        Island.onCloseAction += EnableObject;
    }

    protected override void OnDestroy()
    {
        SceneTransition.OnBoatsLoaded -= SetDefaultParent;
        Finish.onFinish -= SetInActive;
        Island.onOpenAction -= DisableObject;
        Island.onCloseAction -= EnableObject;
        Tweens.Kill(Transform);
    }

    public bool IsEnabled() => Enabled;

    public void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (!_isActive || IsTouching)
            return;
        _onDrag.Raise();
        ResetParent();
        _finger = fingerId;
        _offset = (Vector2)Transform.Position - ToWorld(screenPosition);
        SetOrder();
        if (joint is not { } hand)
            return;
        Play();
        hand.Target = Transform.Position;
        hand.Enabled = true;
    }

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (_isActive && fingerId == _finger)
            joint?.Target = ToWorld(screenPosition) + _offset;
    }

    public void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != _finger)
            return;
        _finger = Nobody;
        joint?.Enabled = false;
        if (_isActive)
            SetOrder(FreeOrder);
    }

    public void OnClick() { }

    /// <summary>Whoever touches it doesn't touch what is seen behind it.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    public void SetDefaultParent() => parent ??= BoatSceneController.instance?.bouyContainer;

    public void ResetParent()
    {
        if (parent is { } home)
            Transform.SetParent(home);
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

    /// <summary>It floats and is pushed.</summary>
    public void Play()
    {
        if (rigid is not { } body)
            return;
        SceneObject.Layer = _currentLayer;
        _collider?.IsTrigger = false;
        body.Kind = BodyKind.Dynamic;
        willDestroy = true;
    }

    public void SetActive(bool value) => _isActive = value;

    public void SetInActive()
    {
        joint?.Enabled = false;
        _isActive = false;
    }

    public void EnableObject() => SceneObject.Active = true;

    public void DisableObject() => SceneObject.Active = false;

    /// <summary>Its own, as it was made.</summary>
    public void SetOrder() => SetOrder(_order);

    public void SetOrder(int order)
    {
        if (_sprite != null)
            _sprite.Order = order;
        else
            _sorting!.Order = order;
    }

    private static Vector2 ToWorld(Vector3 screenPosition) => Camera.Main!.ToWorld((screenPosition.X, screenPosition.Y));
}
