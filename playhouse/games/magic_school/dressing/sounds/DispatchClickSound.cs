using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>Lets a button ask for a click.</summary>
public sealed class DispatchClickSound : Component
{
    public void Dispatch() => Signals.Get<PlayClickSoundSignal>().Dispatch();
}
