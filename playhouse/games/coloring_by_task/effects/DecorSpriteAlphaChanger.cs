/*
 * Listens for two signals while enabled, one that sets the alpha of the renderers at once and one
 * that fades them to it. Signals raised while it is disabled are missed, and not made up for
 * later.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Shows and hides the decoration of a picture, as the <see cref="GameplayChannel"/> tells.</summary>
internal sealed class DecorSpriteAlphaChanger : Component
{
    internal List<SpriteRenderer> _renderers = [];
    internal DurationData _durationData = null!;

    private static GameplayChannel Channel => Bus.GetChannel<GameplayChannel>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Channel.GetSignal<GameplayChannel.DecorAlphaSmoothChangeSignal>(), SetAlphaSmooth);
        ListenUntilDisabled(Channel.GetSignal<GameplayChannel.DecorAlphaChangeSignal>(), SetAlpha);
    }

    public void SetAlpha(float alpha)
    {
        // Only alpha changes; red, green and blue stay.
        foreach (var renderer in _renderers)
            renderer.Color = renderer.Color.WithAlpha(alpha);
    }

    public void SetAlphaSmooth(float alpha)
    {
        // Each renderer fades from its present alpha, all over the same duration.
        foreach (var renderer in _renderers)
            renderer.FadeTo(alpha, _durationData.Duration).BoundTo(this);
    }
}
