namespace Playhouse.Core;

/// <summary>
/// How parts of the game talk without knowing each other: <c>Signals.Get&lt;ShowProcessingSignal&gt;().Dispatch(true)</c>.
/// Components listen from <c>OnEnable</c> to <c>OnDisable</c>.
/// </summary>
public static class Signals
{
    private static readonly PerRun<SignalHub> _hub = new(() => new SignalHub());

    public static T Get<T>() where T : class, ISignal, new() => Slot<T>.Signal.Value;

    /// <summary>For a signal without arguments that was used before, known only by its <see cref="ISignal.Hash"/>.</summary>
    public static void AddListenerToHash(string signalHash, Action handler) =>
        _hub.Value.AddListenerToHash(signalHash, handler);

    public static void RemoveListenerFromHash(string signalHash, Action handler) =>
        _hub.Value.RemoveListenerFromHash(signalHash, handler);

    /// <summary>Spares the hub's look-up.</summary>
    private static class Slot<T> where T : class, ISignal, new()
    {
        public static readonly PerRun<T> Signal = new(() => _hub.Value.Get<T>());
    }
}
