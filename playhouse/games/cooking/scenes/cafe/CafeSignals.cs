namespace Playhouse.Games.Cooking;

/// <summary>Ties what stands in the café to the signals of the way into a room and back.</summary>
internal static class CafeSignals
{
    public static void Send<S>() where S : BaseChannel.ASignal, new() => Bus.GetChannel<MiniGamesChannel>().GetSignal<S>().Dispatch();

    /// <summary>Calls the action at each signal, while the object is active.</summary>
    public static void Hears<S>(this SceneObject listener, Action heard) where S : BaseChannel.ASignal => listener.Add(new SignalToEditorEvent
    {
        _channelDesc = typeof(MiniGamesChannel).FullName!,
        _signalDesc = typeof(S).FullName!,
        _genericSignalDesc = "void",
    })._event.Add(heard);
}
