namespace Playhouse.Shell;

/// <summary>Shows whether the window fills the screen, whoever made it so, and changes that.</summary>
public sealed class FullScreenSwitch : Component
{
    /// <summary>Lies over the picture of the switch that is off.</summary>
    internal SceneObject _onLook = null!;

    protected override void OnEnable() => ShowState();

    // A key or the system may change the window at any time.
    protected override void OnFrame() => ShowState();

    public void Flip()
    {
        ThisDevice.FullScreen = !ThisDevice.FullScreen;
        FullScreenPreference.Remember();
    }

    private void ShowState() => _onLook.Active = ThisDevice.FullScreen;
}
