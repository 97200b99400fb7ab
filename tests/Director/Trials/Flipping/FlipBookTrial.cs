using Director.Trials.Flipping;
using Playhouse.Books.FlipBook;
using Stage;

namespace Director.Trials;

/// <summary>
/// The book that lies on a table, without a story: it opens, turns pages both ways and shuts at its end, over and over. A tap changes
/// between the views from above and from the front.
/// </summary>
internal sealed class FlipBookTrial : Trial
{
    protected internal override IReadOnlyList<string> ArtFolders => ["shared/flipbook", "shared/particles", "meadow/places"];

    protected internal override void Build(SceneObject root)
    {
        var template = root.Add(FlipBookTemplate.Make().MakeAsleep());
        var book = template.Get<Book>()!;
        // No player hands it pages.
        book.Enabled = book.cameraControl.SceneObject.Active = false;
        root.Add("Camera", new Camera { IsPerspective = true, FieldOfView = 45, HasDepth = true });
        root.Add("Printer", at: (0, 2000), new PrintedPages());
        root.Add("Play", new OpensAndTurns { _book = book, _pages = root.GetBelow<PrintedPages>(Search.All)! });
    }
}
