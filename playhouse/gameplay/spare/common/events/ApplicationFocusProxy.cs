namespace Playhouse.Gameplay;

/// <summary>Tells when the player turns to the game's window, and away from it.</summary>
public sealed class ApplicationFocusProxy : Component
{
    internal readonly SceneEvent _focused = new();
    internal readonly SceneEvent _defocused = new();

    protected override void OnFocus(bool focused) => (focused ? _focused : _defocused).Raise();

    /// <summary>Tells it once more, for listeners that came late.</summary>
    public void UpdateFocusState() => OnFocus(ThisDevice.HasFocus);
}
