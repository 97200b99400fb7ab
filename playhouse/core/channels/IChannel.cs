namespace Playhouse.Core;

/// <summary>A group of signals, which are classes nested inside it.</summary>
public interface IChannel
{
    /// <summary>The full name of its class.</summary>
    string Hash { get; }
}
