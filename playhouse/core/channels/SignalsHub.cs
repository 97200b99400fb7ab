/*
 * Keeps signals in a registry by their class, which gives all channels the same object for a
 * class, and also lets listeners reach one by its hash.
 */
namespace Playhouse.Core;

/// <summary>Holds the one object of each signal class of the bus.</summary>
public sealed class SignalsHub
{
    private readonly SingletonRegistry<BaseChannel.ISignal> _signals = new("Signal");

    public S Get<S>() where S : class, BaseChannel.ISignal, new() => (S)Get(typeof(S));

    public BaseChannel.ISignal Get(Type signalType) => _signals.Get(signalType);

    /// <summary>
    /// Does nothing when no signal has this hash, or when the one found carries arguments.
    /// </summary>
    public void AddListenerToHash(string signalHash, Action handler) =>
        (GetSignalByHash(signalHash) as BaseChannel.ASignal)?.AddListener(handler);

    public void RemoveListenerFromHash(string signalHash, Action handler) =>
        (GetSignalByHash(signalHash) as BaseChannel.ASignal)?.RemoveListener(handler);

    internal BaseChannel.ISignal Bind(Type signalType) => _signals.Bind(signalType);

    internal BaseChannel.ISignal? GetSignalByHash(string signalHash) => _signals.All.FirstOrDefault(s => s.Hash == signalHash);
}
