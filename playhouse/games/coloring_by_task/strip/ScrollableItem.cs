namespace Playhouse.Games.ColoringByTask;

/// <summary>Things in a row, for an <see cref="InfiniteScroll"/> to go round with.</summary>
internal sealed class ScrollableItem : Component
{
    /// <summary>Parent of the things.</summary>
    internal Transform _content = null!;

    /// <summary>The things, from left to right.</summary>
    internal Transform[] _children = [];

    /// <summary>Distance from one thing to the next.</summary>
    internal float itemSpacing;

    public Transform Content => _content;

    public Transform[] Children => _children;

    public float ItemSpacing => itemSpacing;

    public void Initialize()
    {
        for (var i = 0; i < _children.Length; i++)
            _children[i].LocalPosition = _children[i].LocalPosition.WithX(itemSpacing * (i - 0.5f));
    }

    /// <summary>Follows in the order what was moved to the other end.</summary>
    public void SetItemIndex(bool firstToLast)
    {
        var (from, to) = firstToLast ? (0, _children.Length - 1) : (_children.Length - 1, 0);
        var moved = _children[from];
        Array.Copy(_children, firstToLast ? 1 : 0, _children, firstToLast ? 0 : 1, _children.Length - 1);
        _children[to] = moved;
    }
}
