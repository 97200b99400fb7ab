namespace Playhouse.Games.Cooking;

/// <summary>Sends the signals of the café and its rooms, and lets objects listen to them.</summary>
internal static class CafeSignals
{
    /// <summary>Lets scenes name them. Any scene with guests or rooms begins with it.</summary>
    public static void Register()
    {
        BusNames.Register<MiniGamesChannel>();
        BusNames.Register<BarChannel>();
        BusNames.Register<SoupChannel>();
        BusNames.Register<GameplayPieceChannel>();
        BusNames.Register<IceCreamRoomChannel>();
    }

    public static void Send<S>() where S : BaseChannel.ASignal, new() => Bus.GetChannel<MiniGamesChannel>().GetSignal<S>().Dispatch();

    public static void Send<S>(SceneObject about) where S : BaseChannel.ASignal<SceneObject>, new() =>
        Bus.GetChannel<MiniGamesChannel>().GetSignal<S>().Dispatch(about);

    /// <summary>Calls the action at each signal, while the object is active.</summary>
    public static void ListenTo<S>(this SceneObject listener, Action heard) where S : BaseChannel.ASignal =>
        listener.Listen<S>("void")._event.Add(heard);

    /// <inheritdoc cref="ListenTo{S}(SceneObject, Action)"/>
    public static void ListenTo<S>(this SceneObject listener, Action<SceneObject> heard) where S : BaseChannel.ASignal<SceneObject> =>
        listener.Listen<S>("SceneObject")._eventWithSceneObjectData.Add(heard);

    private static SignalToEditorEvent Listen<S>(this SceneObject listener, string carried) => listener.Add(new SignalToEditorEvent
    {
        // A signal is the same by whichever channel it is asked for.
        _channelDesc = typeof(MiniGamesChannel).FullName!,
        _signalDesc = typeof(S).FullName!,
        _genericSignalDesc = carried,
    });
}
