using Playhouse.Books;

namespace Playhouse.Shell;

/// <summary>Where the books of the shelves are read. Whoever leads here tells which one.</summary>
internal sealed class BookPlayerScene : SceneDefinition
{
    private static readonly Color _paper = Color.Parse("#d3ebf7");

    protected override string Pack => "shared";

    protected override IReadOnlyList<string> ArtFolders => PlayerObjects.ArtFolders;

    protected override void Build(SceneObject root)
    {
        // It sees as much as the camera of a page, so that the hand finds what it points at.
        root.Add("Camera", new Camera { Background = _paper, Layers = 0, Size = 14.5f });
        root.Add("Beginning", new BookPlayerSetup());
        PenguinsGreeting.AddTo(root, root.AddPlayer());
        root.Add(StickerWall.MakePlace());
        // After the book, whose popups come first.
        root.Add("Back", new BackButton { HookOrder = 1, isPlayerScene = true });
    }
}
