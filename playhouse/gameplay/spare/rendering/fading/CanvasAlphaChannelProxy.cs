/*
 * Reads and writes the alpha of a UI group directly, so that a fader can drive it.
 */
namespace Playhouse.Gameplay;

public sealed class CanvasAlphaChannelProxy : Component, IRendererAlphaChannel
{
    internal UiGroup _canvasGroup = null!;

    public float GetAlpha() => _canvasGroup.Alpha;

    public void SetAlpha(float alpha) => _canvasGroup.Alpha = alpha;
}
