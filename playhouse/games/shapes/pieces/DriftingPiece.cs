namespace Playhouse.Games.Shapes;

/// <summary>What shapes and holes have in common: they pop up, drift, turn round at walls, and vanish.</summary>
public abstract class DriftingPiece : CascadingComponent, IContactEnter, IContactStay
{
    // A wide picture has room for larger pieces.
    private const float WideAspect = 1.4f;
    private const float WideFactor = 1.16f;

    internal SpriteRenderer? mSprite;
    internal SortingGroup? mDrawOrderGroup;
    internal float mApearDuration = 0.5f;
    internal float mDisappearDuration = 0.5f;
    internal SoundClip? mClip;

    private float _scale = 1;
    private bool _isPaused;
    private Collider? _collider;
    private AudioManager? _sfxManager;
    private float _reach;

    /// <summary>Full size. What is set is fitted to the picture's width.</summary>
    public float Scale
    {
        get => _scale;
        set
        {
            _scale = Camera?.Aspect > WideAspect ? value * WideFactor : value / WideFactor;
            ShowSize(_scale);
        }
    }

    /// <summary>How far it is from its middle to the farthest side of what a finger feels, at full size.</summary>
    public float Radius => _reach * _scale;

    /// <summary>The scale that it has at this moment.</summary>
    public float LocalScale => Transform.Scale.X;

    /// <summary>The picture's color; white without a picture.</summary>
    public Color Color
    {
        get => mSprite?.Color ?? Color.White;
        set => mSprite?.Color = value;
    }

    public Vector2 Direction { get; set; }

    /// <summary>Units a second, times the length of <see cref="Direction"/>.</summary>
    public float Speed { get; set; }

    public string SizeId { get; set; } = "";
    public string ColorId { get; set; } = "";
    public string FormId { get; set; } = "";

    protected Camera? Camera { get; private set; }

    protected abstract bool IsFlying { get; }

    internal bool IsDrifting => IsFlying && !_isPaused && Speed != 0;

    /// <summary>Whether both have the same form, size and color.</summary>
    public bool Matches(DriftingPiece other) => FormId == other.FormId && SizeId == other.SizeId && ColorId == other.ColorId;

    public void Pause() => _isPaused = true;

    public void Continue() => _isPaused = false;

    protected override void OnExpose()
    {
        Camera = Camera.Main;
        _isPaused = false;
        _collider = Get<Collider>();
        _sfxManager = IoC.Resolve<AudioManager>(AudioManager.Sfx);
        SizeId = "";
        ColorId = "";
        FormId = "";
        ShowSize(_scale);
        SetTouchable(true);
        _reach = _collider?.WorldBounds.Size is { } size ? MathF.Max(size.X, size.Y) / (2 * _scale) : 0;
    }

    protected override void OnDispose()
    {
        // Or they would go on with the piece that the pool makes of it next.
        Tweens.Kill(Transform);
        base.OnDispose();
        (_collider, _sfxManager) = (null, null);
    }

    // In the steps, so that however long a frame is, no wall is jumped.
    protected override void OnStep()
    {
        if (IsDrifting)
            Transform.Position += (Vector3)(Direction * (Speed * Clock.FrameTime));
    }

    public void OnContactEnter(Contact contact) => BounceOff(contact.Normal);

    public void OnContactStay(Contact contact) => BounceOff(contact.Normal);

    private void BounceOff(Vector2 normal)
    {
        var approach = Vector2.Dot(Direction, normal);
        // One that is leaving the wall already would be turned back into it.
        if (approach < 0)
            Direction -= 2 * approach * normal;
    }

    protected void SetTouchable(bool isTouchable) => _collider?.Enabled = isTouchable;

    protected void ShowSize(float scale) => Transform.Scale = (scale, scale, 1);

    protected void PopUp(Action done)
    {
        Tweens.Kill(Transform);
        SetTouchable(true);
        ShowSize(0);
        GrowTo(_scale, mApearDuration).Ease(Ease.OutBack).OnDone(done);
    }

    protected void Vanish(Action done)
    {
        Tweens.Kill(Transform);
        SetTouchable(false);
        ShowSize(_scale);
        GrowTo(0, mDisappearDuration).Ease(Ease.InBack).OnDone(done);
    }

    protected Tween GrowTo(float scale, float seconds) => Transform.ScaleTo((scale, scale, 1), seconds);

    protected void PlayClip(float volume) => Play(mClip, volume);

    protected void Play(SoundClip? clip, float volume) => _sfxManager?.Play(clip, loop: false, volume);
}
