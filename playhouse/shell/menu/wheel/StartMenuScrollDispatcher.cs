namespace Playhouse.Shell;

/// <summary>Lets the wheel present itself later, when something that lay over it has gone.</summary>
public sealed class StartMenuScrollDispatcher : Component
{
    public void StartMenuScroll() => Signals.Get<MenuScrollStartSignal>().Dispatch();
}
