namespace Playhouse.Games.MagicSchool;

/// <summary>A food on the raccoon's way, as the child has chosen it. It sways until it is caught.</summary>
public sealed class CollectibleFood : Component
{
    private const float Rise = 0.25f;
    private const float VanishSeconds = 0.25f;

    /// <summary>Seconds for which its sparks may still fly.</summary>
    private const float SwitchOffDelay = 3;

    /// <summary>How many times as large it becomes as it sways.</summary>
    internal float _maxScaleMultiplier = 1.15f;

    /// <summary>It sways between these two angles.</summary>
    internal Vector2 _minMaxRotation = (-10, 10);

    /// <summary>Seconds of a swing to one side.</summary>
    internal Vector2 _minMaxDuration = (0.75f, 1);

    /// <summary>On an object of its own below this one, so that the chosen food's rotation comes on top of the swaying.</summary>
    internal SpriteRenderer _objectMainRenderer = null!;
    internal SpriteRenderer _objectGlowRenderer = null!;

    /// <summary>Units from the camera: what is farther away doesn't sway.</summary>
    internal float _minDistanceToInit = 24;

    private FlightEvents _flightEvents = null!;
    private Vector3 _initialLocalPosition;
    private Vector3 _initialLocalScale;
    private Vector3 _initialGlowObjectLocalScale;
    private float _rotationAngle;
    private float _duration;
    private bool _isAnimated;
    private Sequence? _disableAnimationSequence;
    private Tween? _positionTweener;
    private Tween? _rotationTweener;
    private Tween? _scaleTweener;

    /// <summary>It was caught, and has not come back yet.</summary>
    public bool IsCollected { get; private set; }

    protected override void OnWake()
    {
        _flightEvents = FlightEvents.instance!;
        SaveObjectProperties();
    }

    protected override void OnEnable() => InitObject();

    protected override void OnStart()
    {
        ListenUntilDestroyed(_flightEvents.ResetGame, InitObject);
        ListenUntilDestroyed(_flightEvents.SelectItem, ChangeItemSprite);
    }

    protected override void OnFrame()
    {
        if (CheckToInit())
            AnimateObject();
        else
            KillObjectTween();
    }

    protected override void OnDestroy() => KillObjectTween();

    public void InitObject()
    {
        SceneObject.Active = true;
        ResetObjectProperties();
        _rotationAngle = Chance.Half() ? _minMaxRotation.X : _minMaxRotation.Y;
        _duration = Chance.Range(_minMaxDuration.X, _minMaxDuration.Y);
        Transform.Angle = _rotationAngle;
        ChangeItemSprite();
    }

    public void ChangeItemSprite()
    {
        if (_flightEvents.currentFood is not { image: { } image } food)
            return;
        _objectMainRenderer.Sprite = image.Sprite;
        _objectMainRenderer.Transform.LocalAngles = food.rotation;
    }

    public void AnimateObject()
    {
        if (_isAnimated || IsCollected)
            return;
        KillObjectTween();
        _positionTweener = Sway(Transform.MoveLocalYTo(_initialLocalPosition.Y + Rise, _duration * 3));
        _scaleTweener = Sway(Transform.ScaleTo(_initialLocalScale * _maxScaleMultiplier, _duration * 2));
        _rotationTweener = Sway(Transform.TurnLocalTo(-_rotationAngle, _duration));
        _isAnimated = true;

        static Tween Sway(Tween tween) => tween.Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    /// <summary>It is near enough to be seen.</summary>
    public bool CheckToInit() =>
        MathF.Abs(MSMainCamera.instance!.cameraTransform.Position.X - Transform.Position.X) < _minDistanceToInit;

    /// <summary>Somebody has caught it.</summary>
    public void DisableObject()
    {
        KillObjectTween();
        IsCollected = true;
        _disableAnimationSequence = new Sequence()
            .Append(Transform.ScaleTo(0, VanishSeconds).Ease(Ease.InSine))
            .Join(_objectGlowRenderer.FadeTo(0, VanishSeconds).Ease(Ease.InSine))
            .Call(() => _objectMainRenderer.Enabled = false)
            .Interval(SwitchOffDelay)
            .Call(() => SceneObject.Active = false);
    }

    public void ResetObjectProperties()
    {
        KillObjectTween();
        _isAnimated = IsCollected = false;
        Transform.LocalPosition = _initialLocalPosition;
        Transform.Scale = _initialLocalScale;
        Transform.LocalRotation = Quaternion.Identity;
        foreach (var renderer in (ReadOnlySpan<SpriteRenderer>)[_objectMainRenderer, _objectGlowRenderer])
        {
            renderer.Enabled = true;
            renderer.Color = renderer.Color.WithAlpha(1);
        }
        _objectGlowRenderer.Transform.Scale = _initialGlowObjectLocalScale;
    }

    public void SaveObjectProperties()
    {
        _initialLocalPosition = Transform.LocalPosition;
        _initialLocalScale = Transform.Scale;
        _initialGlowObjectLocalScale = _objectGlowRenderer.Transform.Scale;
    }

    public void KillObjectTween()
    {
        _disableAnimationSequence?.Kill();
        _positionTweener?.Kill();
        _rotationTweener?.Kill();
        _scaleTweener?.Kill();
    }
}
