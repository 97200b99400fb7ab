namespace Playhouse.Core;

/// <summary>What all signals of the registry share.</summary>
public abstract class ABaseSignal : ISignal
{
    private string? _hash;

    public virtual string Hash => _hash ??= GetType().FullName!;
}
