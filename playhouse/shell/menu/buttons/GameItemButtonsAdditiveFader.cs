namespace Playhouse.Shell;

/// <summary>Brightens a game's buttons while a finger is on it.</summary>
public sealed class GameItemButtonsAdditiveFader : Component, IPointerDown, IPointerUp
{
    /// <summary>The buttons to brighten; by default those on its own object.</summary>
    internal GameItemButtons? _buttons;
    internal float _fadeDuration = 0.1f;
    internal float _minAlpha;
    internal float _maxAlpha = 0.3f;

    protected override void OnWake() => _buttons ??= Get<GameItemButtons>();

    public void OnPointerDown(PointerEvent pointer) => _buttons?.FadeAllAdditives(_maxAlpha, _fadeDuration);

    public void OnPointerUp(PointerEvent pointer) => _buttons?.FadeAllAdditives(_minAlpha, _fadeDuration);
}
