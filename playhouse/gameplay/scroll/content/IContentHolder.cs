namespace Playhouse.Gameplay;

/// <summary>The objects of a scroll, in the order of their ids.</summary>
public interface IContentHolder
{
    void AddContent(IContentView contentView);

    void RemoveContent(IContentView contentView);

    /// <summary>A copy of the list.</summary>
    IContentView[] GetContentViews();
}
