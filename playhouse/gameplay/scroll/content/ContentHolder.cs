namespace Playhouse.Gameplay;

/// <summary>Holds the objects that the scene lists; where it lists none, the scroll fills it with the children of its root.</summary>
public sealed class ContentHolder : Component, IContentHolder
{
    internal Transform[]? _contents;

    private readonly List<IContentView> _contentViewList = [];
    private bool _hasTakenContents;

    protected override void OnWake() => TakeContents();

    public void AddContent(IContentView contentView) => _contentViewList.Add(contentView);

    public void RemoveContent(IContentView contentView) => _contentViewList.Remove(contentView);

    public IContentView[] GetContentViews()
    {
        // The scroll may wake first.
        TakeContents();
        return [.. _contentViewList];
    }

    /// <summary>Collects the contents once: what was removed stays away.</summary>
    private void TakeContents()
    {
        if (_hasTakenContents || _contents == null || _contentViewList.Count >= _contents.Length)
            return;
        _hasTakenContents = true;
        _contentViewList.AddRange(_contents.Select(content =>
            content.Get<IContentView>()
                ?? throw new InvalidOperationException($"\"{content.SceneObject.Path}\" needs a content view to be scrolled")));
    }
}
