namespace Playhouse.Shell;

/// <summary>What the back key asks in the menu.</summary>
public sealed class ExitScreen : BaseScreen
{
    public void QuitApp() => ThisDevice.Quit();
}
