namespace Playhouse.Shell;

/// <summary>Lets the book beside it glow until it was read.</summary>
internal sealed class UnreadGlow : Component
{
    protected override void OnStart()
    {
        if (Get<BaseBook>()!.bookData is { IsReadBook: false })
            Get<BookGlow>()!.StartAll();
    }
}
