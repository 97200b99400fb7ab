namespace Playhouse.Gameplay;

/// <summary>Fades something in and out. Each fade goes on from where the last one was.</summary>
public sealed class RendererSmoothFader : Component, IFadeBehaviour
{
    internal IRendererAlphaChannel _alphaChannel = null!;
    internal FadeData _fadeData = null!;
    internal readonly SceneEvent _fadedIn = new();
    internal readonly SceneEvent _fadedOut = new();

    private Tween? _fadeTween;

    public void FadeIn() => Fade(_fadeData.MaxValue, _fadeData.Duration, _fadedIn);

    public void FadeOut() => Fade(_fadeData.MinValue, _fadeData.Duration, _fadedOut);

    /// <summary>Leaves the alpha where it is.</summary>
    public void EndFade() => _fadeTween?.Kill();

    private void Fade(float end, float duration, SceneEvent completed)
    {
        _fadeTween?.Kill();
        _fadeTween = Tweens.To(_alphaChannel, static c => c.GetAlpha(), static (c, v) => c.SetAlpha(v), end, duration)
            .BoundTo(this).OnDone(completed.Raise);
    }
}
