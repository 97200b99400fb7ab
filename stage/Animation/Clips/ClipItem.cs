namespace Stage;

/// <summary>One line of a <see cref="Clip"/>: what a part does, or what is called when.</summary>
public abstract class ClipItem : ICopiedByReference
{
    /// <summary>Adds the lines that this one stands for: itself, unless it was made of several.</summary>
    internal virtual void AddTo(List<ClipItem> all) => all.Add(this);
}
