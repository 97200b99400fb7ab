namespace Playhouse.Shell;

/// <summary>Clicks, and looks different while it is held. Its object needs something that takes pointers.</summary>
public abstract class PressedButton : Component, IPointerDown, IPointerUp, IPointerClick
{
    internal SceneEvent onClick = new();
    internal SceneEvent onPointerUp = new();
    internal SceneEvent onPointerDown = new();
    internal SoundClip? clickSound;

    /// <summary>The object of this component plays the click; by itself the button's own.</summary>
    internal Component? audioTarget;
    internal float volume = 1;

    // In seconds.
    internal float pressTime = 0.0125f;
    internal float releaseTime = 0.1f;

    public void OnPointerDown(PointerEvent pointer)
    {
        onPointerDown.Raise();
        Press();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        onPointerUp.Raise();
        Release();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        onClick.Raise();
        (audioTarget ?? this).PlaySound(clickSound, volume);
    }

    protected abstract void Press();

    protected abstract void Release();
}
