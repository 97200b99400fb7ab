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
        Channel.GetSignal<GameplayChannel.DecorAlphaSmoothChangeSignal>().AddListener(SetAlphaSmooth);
        Channel.GetSignal<GameplayChannel.DecorAlphaChangeSignal>().AddListener(SetAlpha);
    }

    protected override void OnDisable()
    {
        Channel.GetSignal<GameplayChannel.DecorAlphaSmoothChangeSignal>().RemoveListener(SetAlphaSmooth);
        Channel.GetSignal<GameplayChannel.DecorAlphaChangeSignal>().RemoveListener(SetAlpha);
    }

    public void SetAlpha(float alpha)
    {
        foreach (var renderer in _renderers)
            renderer.Color = renderer.Color.WithAlpha(alpha);
    }

    public void SetAlphaSmooth(float alpha)
    {
        foreach (var renderer in _renderers)
            renderer.FadeTo(alpha, _durationData.Duration).BoundTo(this);
    }
}
