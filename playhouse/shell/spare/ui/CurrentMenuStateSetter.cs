namespace Playhouse.Shell;

/// <summary>Lets a scene's events set <see cref="UserPreferences.IsFromMainMenu"/>.</summary>
public sealed class CurrentMenuStateSetter : Component
{
    public void Set(bool state) => UserPreferences.Instance.IsFromMainMenu = state;
}
