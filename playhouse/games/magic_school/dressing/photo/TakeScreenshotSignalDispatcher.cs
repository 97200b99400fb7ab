namespace Playhouse.Games.Dressing;

/// <summary>Lets a button ask for a photo.</summary>
public sealed class TakeScreenshotSignalDispatcher : Component
{
    public void Dispatch() => Signals.Get<TakeScreenshotSignal>().Dispatch();
}
