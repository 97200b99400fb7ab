namespace Playhouse.Games.MagicSchool;

// How the shape comes, goes, and flies. One begins where another one is broken off.
public partial class PathLine
{
    /// <summary>How much is seen of what is drawn on all lines: a global value, too.</summary>
    internal static readonly NameId _lineAlpha = "_LineAlphaFactor";

    private const float ShowSeconds = 1.3f;

    private static readonly NameId _dotsAlpha = "_DotsAlphaFactor";

    private Vector3 _initialPosition;
    private Tween? _lineFade;
    private Tween? _dotsFade;

    /// <summary>It has come, and its path lies where it will be traced.</summary>
    public bool IsGrown { get; private set; }

    public void Show(float scale, Action? onComplete = null)
    {
        SceneObject.Active = true;
        IsGrown = false;
        Transform.Scale = Vector3.One * 0.1f;
        Begin(ShowLine(scale, onComplete));
    }

    /// <summary>It grows once more before it vanishes.</summary>
    public void Hide(float scale, Action? onComplete = null)
    {
        _drawer.FinishPainting();
        Begin(HideLine(scale, onComplete));
    }

    /// <summary>Flies to a place, without its dots, and after a while back to where it belongs.</summary>
    public void Move(
        Vector3 startPosition, Vector3 endPosition, float scale, float durationToMove, float delayToMoveToCenter,
        Action? onScaleComplete = null, Action? onComplete = null)
    {
        SceneObject.Active = true;
        Begin(MoveLine(onScaleComplete, onComplete, startPosition, endPosition, scale, durationToMove, delayToMoveToCenter));
    }

    public IEnumerator<Wait> ShowLine(float scale, Action? onComplete)
    {
        _ = Transform.ScaleTo(scale, 1).Ease(Ease.InOutBack).OnDone(() => IsGrown = true);
        Shaders.Global.SetNumber(_lineAlpha, 0);
        Shaders.Global.SetNumber(_dotsAlpha, 0);
        _lineFade = Shaders.Global.NumberTo(_lineAlpha, 1, ShowSeconds);
        _dotsFade = Shaders.Global.NumberTo(_dotsAlpha, 1, ShowSeconds);
        yield return Wait.Seconds(ShowSeconds);
        onComplete?.Invoke();
    }

    public IEnumerator<Wait> HideLine(float scale, Action? onComplete)
    {
        _dotsFade = Shaders.Global.NumberTo(_dotsAlpha, 0, 0.7f);
        yield return Wait.Seconds(0.7f);
        _onIncreaseIn.Raise();
        _ = Transform.ScaleTo(scale * 1.2f, 0.5f).Ease(Ease.InSine);
        yield return Wait.Seconds(1);
        _onIncreaseOut.Raise();
        _ = Transform.ScaleTo(scale * 0.8f, 0.5f).Ease(Ease.InSine);
        _lineFade = Shaders.Global.NumberTo(_lineAlpha, 0, 1);
        yield return Wait.Seconds(1);
        SceneObject.Active = false;
        Transform.Position = _initialPosition;
        onComplete?.Invoke();
    }

    public IEnumerator<Wait> MoveLine(
        Action? onScaleComplete, Action? onComplete,
        Vector3 start, Vector3 end, float scale, float durationToMove, float delayToMoveToCenter)
    {
        Shaders.Global.SetNumber(_lineAlpha, 1);
        Shaders.Global.SetNumber(_dotsAlpha, 0);
        Transform.Scale = Vector3.One * 0.2f;
        Transform.Position = start;
        _ = Transform.MoveTo(end, durationToMove);
        _ = Transform.ScaleTo(scale, durationToMove).Ease(Ease.InOutBack).OnDone(onScaleComplete);
        yield return Wait.Seconds(delayToMoveToCenter);
        _ = Transform.MoveTo(_initialPosition, durationToMove).OnDone(onComplete);
    }

    private void Begin(IEnumerator<Wait> motion)
    {
        StopCoroutines();
        Tweens.Kill(Transform);
        _lineFade?.Kill();
        _dotsFade?.Kill();
        StartCoroutine(motion);
    }
}
