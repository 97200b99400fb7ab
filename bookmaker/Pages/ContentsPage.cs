namespace Bookmaker;

/// <summary>Small pictures of the pages, to choose from.</summary>
public abstract class ContentsPage : Page
{
    protected internal sealed override PageKind Kind => PageKind.Contents;
}
