namespace Playhouse.Shell;

/// <summary>Tells the next scene whether it is entered from the menu.</summary>
public sealed class IsPreviousSceneMenuSetter : Component
{
    internal bool _isOnMenu;

    protected override void OnStart() => UserPreferences.Instance.IsPreviousSceneMenu = _isOnMenu;
}
