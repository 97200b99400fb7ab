namespace Playhouse.Games.ColoringByTask;

/// <summary>Puts a row of things into a scroll view that goes on without end.</summary>
internal sealed class ScrollCustomizer : Component
{
    internal LayoutRect _content = null!;
    internal InfiniteScroll _infiniteScroll = null!;

    /// <param name="row">Object with a <see cref="ScrollableItem"/>.</param>
    public void Customize(SceneObject row)
    {
        var item = row.Get<ScrollableItem>()!;
        _infiniteScroll.SetScrollableItem(item);
        item.Content.SetParent(_content, Keep.Local);
        item.Content.LocalPosition = Vector3.Zero;
    }
}
