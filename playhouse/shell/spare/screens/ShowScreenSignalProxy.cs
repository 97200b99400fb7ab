namespace Playhouse.Shell;

/// <summary>Lets a button ask for a screen.</summary>
public sealed class ShowScreenSignalProxy : Component
{
    internal ScreenInternalID _screenID;

    public void OpenScreen() => _screenID.Show();
}
