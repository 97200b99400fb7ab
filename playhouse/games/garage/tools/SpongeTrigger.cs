namespace Playhouse.Games.Garage;

/// <summary>Tells the sponge how the vehicle that it sits on is rubbed.</summary>
public sealed class SpongeTrigger : Component, IPointerDown, IPointerHold, IPointerExit, IPointerUp
{
    internal readonly SceneEvent<PointerEvent> OnSpongeStart = new();

    /// <summary>Raised in each frame in which the finger is over the vehicle.</summary>
    internal readonly SceneEvent<PointerEvent> OnSpongeRub = new();

    /// <summary>The finger slides off the vehicle. It may come back without being lifted.</summary>
    internal readonly SceneEvent OnSpongeLeave = new();

    internal readonly SceneEvent OnSpongeStop = new();

    private bool _isActive;

    public void SetActive(bool value) => _isActive = value;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_isActive)
            OnSpongeStart.Raise(pointer);
    }

    public void OnPointerHold(PointerEvent pointer)
    {
        if (_isActive)
            OnSpongeRub.Raise(pointer);
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        if (_isActive)
            OnSpongeLeave.Raise();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (_isActive)
            OnSpongeStop.Raise();
    }
}
