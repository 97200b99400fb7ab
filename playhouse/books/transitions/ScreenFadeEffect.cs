/*
 * Lays a white image over the HUD and raises its alpha to 1 before the scenes change, then lets it
 * sink to 0 and destroys it. PreProcess calls back only once the white is full. Both steps first
 * stop the running fade by its tag, so that no two tweens pull at the shared overlay.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>The old scene fades into white, and the new one out of it.</summary>
public sealed class ScreenFadeEffect : BaseEffect
{
    private const float FadeSeconds = 0.5f;
    private const string Tag = "fade";

    private Image? _overlay;

    public override void PreProcess(Action onComplete)
    {
        TweenUI.Stop(this, Tag);
        _overlay ??= player.hud.SceneObject.Add("ScreenFade", LayoutRect.Fill(-1)).Add(new Image { Color = Color.White.WithAlpha(0) });
        Fade(_overlay, to: 1).OnComplete(() => base.PreProcess(onComplete)).Start(this);
    }

    /// <summary>Goes on at once, while the white fades.</summary>
    public override void PostProcess(Action onComplete)
    {
        TweenUI.Stop(this, Tag);
        if (_overlay is { } overlay)
        {
            overlay.TakesPointers = false;
            Fade(overlay, to: 0).OnFinal(Uncover).Start(this);
        }
        base.PostProcess(onComplete);
    }

    /// <summary>
    /// Starts from the overlay's present alpha, so a fade cut short at 0.4 goes on from there
    /// without a jump.
    /// </summary>
    private static TweenUI.Base Fade(Image overlay, float to) =>
        TweenUI.Value(FadeSeconds).From(overlay.Color.A).To(to).OnUpdate(alpha => overlay.Color = Color.White.WithAlpha(alpha)).Tags(Tag);

    private void Uncover()
    {
        _overlay?.SceneObject.Destroy();
        _overlay = null;
    }
}
