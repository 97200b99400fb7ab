namespace Playhouse.Gameplay;

/// <summary>Changes what a scroll holds, and has it laid out anew.</summary>
public interface IScrollableContent
{
    void AddContent(IContentView contentView);

    void RemoveContent(IContentView contentView);
}
