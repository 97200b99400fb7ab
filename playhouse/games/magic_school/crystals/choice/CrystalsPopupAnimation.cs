namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Takes the board on which a potion is picked out of the picture when the formula comes, and brings it back after the ending. It sits
/// on an object that stays active meanwhile.
/// </summary>
public sealed class CrystalsPopupAnimation : Component
{
    /// <summary>The board. What holds it is switched off once it has gone.</summary>
    internal Transform _popupToAnimate = null!;

    // Behind the board.
    internal Image _bg = null!;
    internal Image _lights = null!;

    /// <summary>Seconds from the pick on until nothing of the board is left to be seen.</summary>
    public const float LeaveSeconds = 0.8f;

    private const float BackgroundAlpha = 0.5f;
    private const float LightsAlpha = 0.45f;

    private Sequence? _tweenSequence;

    public bool IsLeaving { get; private set; }

    public bool IsReturning { get; private set; }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<TargetPotionColorSignal>(), ScalePopupDown);
        ListenUntilDisabled(Signals.Get<StopCrystalsGameSignal>(), ScalePopupUp);
    }

    protected override void OnStart() => Settle();

    public void ScalePopupDown(PotionColor potionColor)
    {
        Settle();
        IsLeaving = true;
        _tweenSequence = new Sequence()
            .Interval(0.4f)
            .Append(Scale(0.5f, 0.2f))
            .Append(Scale(0, 0.1f)).Join(Fade(_bg, 0, 0.2f)).Join(Fade(_lights, 0, 0.2f))
            .OnKill(HidePopup);
    }

    /// <summary>Brings the board back. Whoever ends a round asks for its screen too, which switches on what holds the board.</summary>
    public void ScalePopupUp()
    {
        Settle();
        IsReturning = true;
        _popupToAnimate.Scale = Vector3.Zero;
        SetAlphas(0, 0);
        _tweenSequence = new Sequence()
            .Append(Scale(1.15f, 0.3f)).Join(Fade(_bg, BackgroundAlpha, 0.3f)).Join(Fade(_lights, LightsAlpha, 0.3f))
            .Append(Scale(0.95f, 0.2f))
            .Append(Scale(1.02f, 0.1f))
            .Append(Scale(1, 0.2f))
            .OnDone(LetPick)
            .OnKill(Settle).OnKill(LetPick);
    }

    /// <summary>Ends a movement without its consequences. The board is whole.</summary>
    public void Settle()
    {
        // A pick may come while the board still grows: that must not reset the round which has just begun.
        _tweenSequence?.Killed = null;
        _tweenSequence?.Kill();
        IsLeaving = IsReturning = false;
        _popupToAnimate.Scale = Vector3.One;
        SetAlphas(BackgroundAlpha, LightsAlpha);
    }

    private void HidePopup()
    {
        _popupToAnimate.Parent!.SceneObject.Active = false;
        Settle();
    }

    private static void LetPick()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Signals.Get<IfGameStartedSignal>().Dispatch(false);
    }

    private void SetAlphas(float background, float lights)
    {
        _bg.Color = _bg.Color.WithAlpha(background);
        _lights.Color = _lights.Color.WithAlpha(lights);
    }

    private Tween Scale(float end, float seconds) => _popupToAnimate.ScaleTo(end, seconds).Ease(Ease.Linear);

    private static Tween Fade(Image image, float alpha, float seconds) => image.FadeTo(alpha, seconds).Ease(Ease.Linear);
}
