namespace Playhouse.Games.MagicSchool;

/// <summary>The button that asks for a hint. It slides in while there is something to hint at.</summary>
public sealed class TutorialButton : Component
{
    /// <summary>An anchored position, as <see cref="_showPosition"/>.</summary>
    internal Vector3 _hidePosition;
    internal Vector3 _showPosition;

    /// <summary>Seconds.</summary>
    internal float _moveDuration = 1;

    private LayoutRect _rectTransform = null!;
    private Tween? _moveTween;

    protected override void OnWake() => _rectTransform = SceneObject.Rect;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ShowTutorialButtonSignal>(), Show);
        ListenUntilDisabled(Signals.Get<HideTutorialButtonSignal>(), Hide);
    }

    protected override void OnStart() => _rectTransform.AnchoredPosition = _hidePosition;

    public void Show() => MoveTo(_showPosition);

    public void Hide() => MoveTo(_hidePosition);

    private void MoveTo(Vector2 position)
    {
        _moveTween?.Kill();
        _moveTween = _rectTransform.MoveAnchoredTo(position, _moveDuration);
    }
}
