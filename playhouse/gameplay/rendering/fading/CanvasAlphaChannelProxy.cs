/*
 * Reads and writes an interface group's alpha directly, so both always agree.
 */
namespace Playhouse.Gameplay;

public sealed class CanvasAlphaChannelProxy : Component, IRendererAlphaChannel
{
    internal InterfaceGroup _canvasGroup = null!;

    public float GetAlpha() => _canvasGroup.Alpha;

    public void SetAlpha(float alpha) => _canvasGroup.Alpha = alpha;
}
