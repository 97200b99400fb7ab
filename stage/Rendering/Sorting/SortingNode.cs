using System.Runtime.InteropServices;

namespace Stage;

/// <summary>The direct content of one group in the order of drawing.</summary>
internal sealed class SortingNode
{
    private readonly List<SortKey> _keys = [];

    public ReadOnlySpan<SortKey> Keys => CollectionsMarshal.AsSpan(_keys);

    /// <summary>The places of its first content and behind its last one in the whole order.</summary>
    public int Start { get; set; }
    public int End { get; set; }

    /// <summary>Whether its group lay over everything when the groups were last looked through.</summary>
    public bool IsOverlay { get; set; }

    /// <summary>The one camera that sees it; null for all of them.</summary>
    public Camera? OnlyCamera { get; set; }

    /// <summary>The masks among its content, in no order.</summary>
    public List<Renderer> Masks { get; } = [];

    public void Clear()
    {
        _keys.Clear();
        Masks.Clear();
    }

    public void Add(int item) => _keys.Add(new SortKey(0, 0, item));

    /// <summary>Takes the present keys of its items; true when their order is another one.</summary>
    public bool Sort(Sorting sorting)
    {
        var keys = CollectionsMarshal.AsSpan(_keys);
        var isSorted = true;
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i] = sorting.KeyOf(keys[i].Item);
            isSorted &= i == 0 || keys[i - 1].ComesBefore(keys[i]);
        }
        if (!isSorted)
            keys.Sort();
        return !isSorted;
    }
}
