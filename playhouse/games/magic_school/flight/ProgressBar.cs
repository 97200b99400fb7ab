namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Shows how much food the raccoon has, on the slider of its object, and tells when it is enough. It lies on a canvas over everything,
/// beside an <see cref="UiGroup"/> that takes no pointers. Before a flight it shows what it is for.
/// </summary>
public sealed class ProgressBar : Component
{
    /// <summary>Holds the chosen food's picture. It is anchored at the empty end of the bar.</summary>
    internal LayoutRect selectedItemContainer = null!;
    internal Image selectedItemImage = null!;

    /// <summary>Where the picture stays, at the full end of the bar.</summary>
    internal Vector3 _barItemFilledPosition;
    internal Vector3 _barDefaultPosition = (0, -100);

    /// <summary>While the bar shows what it is for.</summary>
    internal Vector3 _barFocusedPosition;
    internal Vector3 _barDefaultScale = Vector3.One;
    internal Vector3 _barFocusedScale = (2, 2, 1);

    /// <summary>The glow at the filled part's edge.</summary>
    internal Image _barEdgeImage = null!;
    internal ParticleEmitter _barEdgeParticles = null!;

    /// <summary>In the world, from the raccoon to where a number pops up.</summary>
    internal Vector3 _numberOffset;

    /// <summary>The first one is a 1. There is one for each size of a group of food.</summary>
    internal ProgressBarNumber[] _numbers = [];

    /// <summary>Where numbers land, between their anchors.</summary>
    internal Vector3 _numberFinalPosition;
    internal readonly SceneEvent MoveProgressBarUpStart = new();
    internal readonly SceneEvent MoveProgressBarUpEnd = new();
    internal readonly SceneEvent FillProgressBar = new();
    internal readonly SceneEvent HideProgressBar = new();

    private FlightEvents _flightEvents = null!;
    private Transform _heroTransform = null!;
    private Slider _barSlider = null!;
    private LayoutRect _barRect = null!;
    private ProgressBarNumber _currentNumber = null!;
    private bool _wasBarFilled;
    private Sequence? _barStartAnimationSequence;
    private Sequence? _barUpdateAnimationSequence;
    private Tween? _barFinishAnimation;

    protected override void OnWake()
    {
        _barSlider = Get<Slider>()!;
        _barRect = SceneObject.Rect;
    }

    protected override void OnStart()
    {
        _heroTransform = HeroMovementController.instance!.Transform;
        _barRect.Scale = Vector3.Zero;
        _barEdgeParticles.SceneObject.Active = false;
        _flightEvents = FlightEvents.instance!;
        ListenUntilDestroyed(_flightEvents.SelectItem, InitializeBar);
        ListenUntilDestroyed(_flightEvents.ShowNumber, UpdateScore);
    }

    public void InitializeBar()
    {
        _flightEvents.ResetScore();
        _wasBarFilled = false;
        _barSlider.Value = _barSlider.MinValue;
        selectedItemContainer.AnchoredPosition = Vector2.Zero;
        selectedItemContainer.LocalAngles = _flightEvents.currentFood.rotation;
        selectedItemImage.Sprite = _flightEvents.currentFood.image?.Sprite;
        selectedItemImage.UseOwnSize();
        _barFinishAnimation?.Kill();
        _barRect.AnchoredPosition = _barFocusedPosition;
        _barRect.Scale = Vector3.Zero;
        _barEdgeParticles.SceneObject.Active = true;
        _barEdgeParticles.Emits = false;
        _barEdgeImage.Color = _barEdgeImage.Color.WithAlpha(0);
        SceneObject.Active = true;
        AnimateBarAtStart();
    }

    public void AnimateBarAtStart()
    {
        _barStartAnimationSequence?.Kill();
        _barStartAnimationSequence = new Sequence()
            .Interval(1)
            .Append(_barRect.ScaleTo(_barFocusedScale * 1.25f, 0.3f).Ease(Ease.OutSine))
            .Append(_barRect.ScaleTo(_barFocusedScale, 0.2f).Ease(Ease.OutSine))
            .Interval(0.3f)
            .Call(FillProgressBar.Raise)
            .Append(selectedItemContainer.MoveAnchoredTo(_barItemFilledPosition - new Vector3(100, 0), 1).Ease(Ease.Linear))
            .Join(_barSlider.ValueTo(_barSlider.MaxValue, 1).Ease(Ease.Linear))
            .Append(selectedItemContainer.MoveAnchoredTo(_barItemFilledPosition, 0.2f).Ease(Ease.Linear))
            .Append(_barSlider.ValueTo(_barSlider.MinValue, 0.75f))
            .Interval(0.5f)
            .Call(MoveProgressBarUpStart.Raise)
            .Append(_barRect.MoveAnchoredTo(_barDefaultPosition, 1).Ease(Ease.InOutSine))
            .Join(_barRect.ScaleTo(_barDefaultScale, 1).Ease(Ease.InOutSine))
            .OnDone(() =>
            {
                MoveProgressBarUpEnd.Raise();
                _flightEvents.BarAnimationCompleted.Raise();
            });
    }

    /// <summary>The food counts once its number has come to the bar.</summary>
    public void UpdateScore(int number)
    {
        ChangeNumberImage(number);
        PlaceNumber();
        AnimateNumber(() =>
        {
            _flightEvents.UpdateScore(number);
            UpdateBarValue(TellIfFilled);
        });
    }

    public void ChangeNumberImage(int number) => _currentNumber = _numbers[number - 1];

    public void PlaceNumber() =>
        _currentNumber.ChangesRectPosition(MSMainCamera.instance!.camera.ToScreen(_heroTransform.Position + _numberOffset));

    public void AnimateNumber(Action onAnimationComplete) => _currentNumber.StartAnimation(_numberFinalPosition, onAnimationComplete);

    public void UpdateBarValue(Action? onComplete)
    {
        _barUpdateAnimationSequence?.Kill();
        FillProgressBar.Raise();
        _barEdgeParticles.Emits = true;
        _barUpdateAnimationSequence = new Sequence()
            .Append(_barSlider.ValueTo(_flightEvents.currentScore, 1).Ease(Ease.OutSine))
            .Join(_barEdgeImage.FadeTo(1, 0.5f))
            .InsertCall(1, () => _barEdgeParticles.Emits = false)
            .Append(_barEdgeImage.FadeTo(0, 0.5f))
            .OnDone(onComplete);
    }

    public void AnimateBarAtFinish()
    {
        HideProgressBar.Raise();
        _barStartAnimationSequence?.Kill();
        _barUpdateAnimationSequence?.Kill();
        _barFinishAnimation?.Kill();
        _barEdgeParticles.SceneObject.Active = false;
        _barFinishAnimation = _barRect.ScaleTo(0, 1).Ease(Ease.InSine);
    }

    private void TellIfFilled()
    {
        if (!_flightEvents.IsGameCompleted || _wasBarFilled)
            return;
        _wasBarFilled = true;
        _flightEvents.BarFilled.Raise();
        Signals.Get<HideTutorialButtonSignal>().Dispatch();
        Signals.Get<HideTutorialSignal>().Dispatch();
        AnimateBarAtFinish();
    }
}
