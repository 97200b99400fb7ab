namespace Playhouse.Core;

/// <summary>
/// A group of signals, which are classes nested inside it. What is behind them is shared: any channel gives any of the bus's
/// signals.
/// </summary>
public abstract partial class BaseChannel : IChannel
{
    private static readonly PerRun<SignalsHub> _signals = new(() => new SignalsHub());

    private string? _hash;

    public virtual string Hash => _hash ??= GetType().FullName!;

    public S GetSignal<S>() where S : class, ISignal, new() => Slot<S>.Signal.Value;

    public ISignal GetSignal(Type signalType) => _signals.Value.Get(signalType);

    /// <summary>For a signal without arguments that was used before, known only by its <see cref="ISignal.Hash"/>.</summary>
    public void AddListenerToHash(string signalHash, Action handler) =>
        _signals.Value.AddListenerToHash(signalHash, handler);

    public void RemoveListenerFromHash(string signalHash, Action handler) =>
        _signals.Value.RemoveListenerFromHash(signalHash, handler);

    /// <summary>Spares the hub's look-up.</summary>
    private static class Slot<S> where S : class, ISignal, new()
    {
        public static readonly PerRun<S> Signal = new(() => _signals.Value.Get<S>());
    }
}
