namespace Playhouse.Shell;

/// <summary>Shows a light picture over something while a finger is on it.</summary>
public abstract class PressGlow<TPicture>(float pressedAlpha) : Component, IPointerDown, IPointerUp where TPicture : Renderer
{
    private const float Seconds = 0.05f;

    internal TPicture? downloadAdditive;

    public void OnPointerDown(PointerEvent pointer) => downloadAdditive?.FadeTo(pressedAlpha, Seconds);

    public void OnPointerUp(PointerEvent pointer) => downloadAdditive?.FadeTo(0, Seconds);
}
