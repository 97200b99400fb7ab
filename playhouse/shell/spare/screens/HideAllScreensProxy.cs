namespace Playhouse.Shell;

/// <summary>Lets a button close all screens.</summary>
public sealed class HideAllScreensProxy : Component
{
    public void HideAllScreens() => Signals.Get<HideAllScreensSignal>().Dispatch();
}
