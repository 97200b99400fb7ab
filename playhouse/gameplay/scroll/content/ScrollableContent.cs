namespace Playhouse.Gameplay;

public sealed class ScrollableContent(IContentHolder contentHolder, IScrollBehaviour scrollBehaviour) : IScrollableContent
{
    /// <summary>Takes all children of the root that have a view.</summary>
    public void InitContentHolder(Transform rootTransform)
    {
        foreach (var child in rootTransform.Children)
            if (child.Get<IContentView>() is { } view)
                contentHolder.AddContent(view);
    }

    public void AddContent(IContentView contentView)
    {
        contentHolder.AddContent(contentView);
        scrollBehaviour.UpdateContent();
    }

    public void RemoveContent(IContentView contentView)
    {
        contentHolder.RemoveContent(contentView);
        scrollBehaviour.UpdateContent();
    }

    public IContentView[] GetContentViews() => contentHolder.GetContentViews();
}
