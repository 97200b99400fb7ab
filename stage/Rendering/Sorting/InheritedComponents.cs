using System.Runtime.InteropServices;

namespace Stage;

/// <summary>Components that hold for everything on and below their object, the nearest one counting.</summary>
internal sealed class InheritedComponents<T>(TreeOrder tree) where T : Component
{
    private readonly List<T> _all = [];
    private T?[] _nearest = [];

    /// <summary>Outer ones before inner ones.</summary>
    public ReadOnlySpan<T> All => CollectionsMarshal.AsSpan(_all);

    /// <summary>The one that holds for this object.</summary>
    public T? this[Transform at] => _nearest[at.TreeIndex];

    public T? Outside(T component) => component.Transform.Parent is { } parent ? this[parent] : null;

    /// <summary>True when one came or went since the last <see cref="Refresh"/>.</summary>
    public bool IsStale { get; private set; }

    public void Add(T component)
    {
        _all.Add(component);
        IsStale = true;
    }

    public void Remove(T component)
    {
        _all.Remove(component);
        IsStale = true;
    }

    public void Refresh()
    {
        IsStale = false;
        if (_nearest.Length < tree.Count)
            _nearest = new T?[tree.Count * 2];
        else
            Array.Clear(_nearest);
        _all.Sort(static (a, b) => a.Transform.TreeIndex.CompareTo(b.Transform.TreeIndex));
        foreach (var component in _all)
        {
            var start = component.Transform.TreeIndex;
            _nearest.AsSpan(start, tree.LastBelow(component.Transform) - start + 1).Fill(component);
        }
    }
}
