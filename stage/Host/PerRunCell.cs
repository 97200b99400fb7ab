using System.Collections;

namespace Stage;

/// <summary>What one host holds for one <see cref="PerRun{T}"/>.</summary>
internal abstract class PerRunCell
{
    /// <summary>Null for a value type.</summary>
    protected abstract object? Held { get; }

    public bool IsGone => Held is IDestroyable { IsGone: true };

    /// <summary>What is gone leaves a list, and leaves its place in an array empty.</summary>
    public void ForgetGoneItems()
    {
        if (Held is not (IList items and IReadOnlyList<object?>) || items.IsReadOnly)
            return;
        for (var i = items.Count - 1; i >= 0; i--)
        {
            if (items[i] is not IDestroyable { IsGone: true })
                continue;
            if (items.IsFixedSize)
                items[i] = null;
            else
                items.RemoveAt(i);
        }
    }
}
