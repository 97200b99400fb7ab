/*
 * Makes a signal when it is first asked for by type, while a look-up by hash searches only those
 * already made.
 */
namespace Playhouse.Core;

/// <summary>Holds the one object of each signal class.</summary>
public sealed class SignalHub
{
    private readonly SingletonRegistry<ISignal> _signals = new("Signal");

    public T Get<T>() where T : class, ISignal, new() => (T)_signals.Get(typeof(T));

    /// <summary>
    /// Does nothing when no signal with this hash was made yet, or when it carries arguments.
    /// </summary>
    public void AddListenerToHash(string signalHash, Action handler) =>
        (GetSignalByHash(signalHash) as ASignal)?.AddListener(handler);

    public void RemoveListenerFromHash(string signalHash, Action handler) =>
        (GetSignalByHash(signalHash) as ASignal)?.RemoveListener(handler);

    internal ISignal Bind(Type signalType) => _signals.Bind(signalType);

    internal ISignal? GetSignalByHash(string signalHash) => _signals.All.FirstOrDefault(s => s.Hash == signalHash);
}
