namespace Playhouse.Shell;

/// <summary>Buttons of which the one that fetches the pack has a light picture over it, to brighten it while it is pressed.</summary>
public abstract class GlowingGameItemButtons<TPicture> : GameItemButtons where TPicture : Renderer
{
    internal TPicture? _downloadAdditive;

    private Tween? _fade;

    public void SetDownloadAdditive(TPicture? additive) => _downloadAdditive = additive;

    public override void FadeDownloadAdditive(float alpha, float duration)
    {
        if (_downloadAdditive == null || downloadButton == null)
            return;
        _fade?.Kill();
        _fade = _downloadAdditive.FadeTo(alpha, duration);
    }
}
