namespace Playhouse.Games.ColoringByTask;

/// <summary>Things in a row, for an <see cref="InfiniteScroll"/> to go round with.</summary>
internal sealed class ScrollableItem : Component
{
    /// <summary>Holds them.</summary>
    internal Transform _content = null!;

    /// <summary>In their order from the left.</summary>
    internal Transform[] _children = [];

    /// <summary>From one to the next.</summary>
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
        if (firstToLast)
            _children = [.. _children[1..], _children[0]];
        else
            _children = [_children[^1], .. _children[..^1]];
    }
}
