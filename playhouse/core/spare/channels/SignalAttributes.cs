namespace Playhouse.Core;

/// <summary>Tells the reader that a method answers a signal.</summary>
/// <param name="priority">A note too: listeners are called in the order in which they were added.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SignalListener(Type channel, Type signal, ushort priority = 0) : Attribute
{
    public string ChannelType { get; } = channel.FullName!;
    public string SignalType { get; } = signal.FullName!;
    public ushort Priority { get; } = priority;
}

/// <summary>Tells the reader that a method sends a signal.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SignalDispatcher(Type channel, Type signal) : Attribute
{
    public string ChannelType { get; } = channel.FullName!;
    public string SignalType { get; } = signal.FullName!;
}

/// <summary>Tells the reader that a method gives a signal its task.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class AsyncSignalListener(Type channel, Type signal) : Attribute
{
    public string ChannelType { get; } = channel.FullName!;
    public string SignalType { get; } = signal.FullName!;
}
