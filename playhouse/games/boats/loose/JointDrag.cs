using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Something in the sea that a finger draws along, on a springy joint.</summary>
/// <param name="freeOrder">Its drawing order once a finger has let it go.</param>
/// <param name="jointFrequency">In swings a second: the more, the closer it follows the finger.</param>
public abstract class JointDrag(int freeOrder, float jointFrequency) : Component, IDragTouchable, IPointerDown
{
    internal readonly SceneEvent _onDrag = new();

    private const int Nobody = -1;
    private const float JointMaxForce = 1000;

    /// <summary>Seconds for which a thing that a finger has let go of in motion counts as thrown.</summary>
    private const float ThrowSeconds = 0.5f;

    /// <summary>Units a second from which on a thing counts as thrown.</summary>
    private const float ThrowSpeed = 2;

    private SpriteRenderer? _sprite;
    private SortingGroup? _sorting;
    private int _order;
    private int _currentLayer;
    private int _finger = Nobody;
    private float _letGoTime = float.NegativeInfinity;

    /// <summary>The way from the finger to the thing.</summary>
    private Vector2 _offset;

    /// <summary>What it hangs on when it is free: at first the sea's container of loose things.</summary>
    public Transform? parent { get => field.Alive(); set; }

    public Body? rigid { get; private set; }

    public TargetJoint? joint { get; private set; }

    /// <summary>It answers fingers.</summary>
    public bool isActive { get => field && Enabled; private set; }

    /// <summary>It has been free, so whoever clears the sea may take it.</summary>
    public bool willDestroy { get; set; }

    /// <summary>A finger holds it.</summary>
    public bool IsTouching => _finger != Nobody;

    /// <summary>A finger brings it, or has just thrown it: in a quick drag it comes after the finger.</summary>
    public bool IsOffered => IsTouching || (Clock.Time - _letGoTime < ThrowSeconds && rigid?.Velocity.Length > ThrowSpeed);

    public float ClickSeconds => HeldFinger.SlowClickDelayMax;

    protected Collider? collider { get; private set; }

    protected override void OnWake()
    {
        SetDefaultParent();
        FindPicture();
        rigid = Get<Body>();
        collider = Get<Collider>();
        _currentLayer = SceneObject.Layer;
        rigid?.UsesContinuousCollision = true;
        AddJoint2D();
        isActive = true;
        ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, SetDefaultParent);
    }

    protected override void OnDestroy() => Tweens.Kill(Transform);

    public bool IsEnabled() => Enabled;

    public virtual void OnTouchBegan(Vector3 screenPosition, int fingerId)
    {
        if (!isActive || IsTouching)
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

    /// <summary>Draws it right below its finger, however far from it that has come down.</summary>
    internal void ComeToFinger() => _offset = Vector2.Zero;

    public void OnTouchMoved(Vector3 screenPosition, int fingerId)
    {
        if (isActive && fingerId == _finger)
            joint?.Target = ToWorld(screenPosition) + _offset;
    }

    public virtual void OnTouchEnded(Vector3 screenPosition, int fingerId)
    {
        if (fingerId != _finger)
            return;
        ForgetFinger();
        _letGoTime = Clock.Time;
        if (isActive)
            SetOrder(freeOrder);
    }

    public virtual void OnClick() => _letGoTime = float.NegativeInfinity;

    /// <summary>Whoever touches it doesn't touch what is seen behind it.</summary>
    public void OnPointerDown(PointerEvent pointer) { }

    public void SetDefaultParent() => parent ??= BoatSceneController.instance?.bouyContainer;

    /// <summary>Hangs it among the loose things again, wherever it was.</summary>
    public abstract void ResetParent();

    public void AddJoint2D()
    {
        if (rigid != null)
            joint ??= SceneObject.Add(new TargetJoint { Enabled = false, Frequency = jointFrequency, MaxForce = JointMaxForce });
    }

    /// <summary>It rests wherever it is put.</summary>
    public void Stop()
    {
        if (rigid is not { } body)
            return;
        collider?.IsTrigger = true;
        body.Kind = BodyKind.Kinematic;
        body.Stop();
    }

    /// <summary>It falls, floats and is pushed.</summary>
    public void Play()
    {
        if (rigid is not { } body)
            return;
        SceneObject.Layer = _currentLayer;
        collider?.IsTrigger = false;
        body.Kind = BodyKind.Dynamic;
        willDestroy = true;
    }

    public void SetActive(bool value) => isActive = value;

    /// <summary>The finger that holds it draws it no farther, and no other takes it.</summary>
    public void SetInActive()
    {
        joint?.Enabled = false;
        isActive = false;
    }

    /// <summary>Draws it in its own order, as it was made.</summary>
    public virtual void SetOrder() => SetOrder(_order);

    public void SetOrder(int order)
    {
        if (_sprite != null)
            _sprite.Order = order;
        else
            _sorting!.Order = order;
    }

    /// <summary>The finger that holds it draws it no farther, and another one may take it.</summary>
    protected void ForgetFinger()
    {
        _finger = Nobody;
        joint?.Enabled = false;
    }

    private void FindPicture()
    {
        _sprite = Get<SpriteRenderer>();
        _order = _sprite?.Order ?? freeOrder;
        if (_sprite == null)
            _sorting = Get<SortingGroup>() ?? SceneObject.Add(new SortingGroup { Order = freeOrder });
    }

    private static Vector2 ToWorld(Vector3 screenPosition) => Camera.Main!.ToWorld((screenPosition.X, screenPosition.Y));
}
