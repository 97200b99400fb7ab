namespace Playhouse.Core;

/// <summary>A message that anyone may send and anyone may hear; its class is its identity.</summary>
public interface ISignal
{
    /// <summary>The full name of its class.</summary>
    string Hash { get; }
}
