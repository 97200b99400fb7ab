/*
 * Finds the largest texture memory, in MB, that a page or one of its popup games takes. Measure
 * runs Most for the book numbers from 1 up, and Most opens a book with a window and host of its
 * own, so that no textures of an earlier book are counted. The driver turns the pages, and Drawn
 * is asked after a turn and again once a game is open.
 */
using Director;
using Playhouse.Books;
using Stage;

namespace Bench.Limits;

/// <summary>All pictures that a page of any shipped picture book and its games have on the graphics card.</summary>
internal sealed class BookTextures : ILimit
{
    private const double Megabyte = 1 << 20;

    public string Name => "textures of a picture book, on the page that needs most";
    public double Max => 160;
    public string Unit => "MB";
    public int Rounds => 1;

    /// <summary>
    /// The count of folders serves as the highest book number, so the folders must match the
    /// numbers 1 to Books without a gap.
    /// </summary>
    private static int Books => Directory.GetDirectories(Path.Combine(AppContext.BaseDirectory, "shipped", "files")).Length;

    public double Measure() => Enumerable.Range(1, Books).Max(Most);

    private static double Most(int book)
    {
        using var window = new SdlWindow(new WindowOptions { Offscreen = true });
        using var host = OpenedBook.Begin(window);
        var reader = new Driver();
        var player = OpenedBook.Open(reader, book);
        var most = 0.0;
        for (var page = 0; page < player.project.pages.Length; page++)
        {
            reader.TurnTo(page);
            most = Math.Max(most, Drawn(host));
            // Copied to an array first, because frames are played inside the loop.
            foreach (var game in player.CurrentScene!.allSceneActions.OfType<PopupAction>().ToArray())
            {
                game.Start();
                reader.PlayUntil(() => player is { CurrentPopup: not null, loading: false });
                most = Math.Max(most, Drawn(host));
                player.HidePopup(null, complete: false);
                // The next game starts, or the page turns, only when this popup is gone.
                reader.PlayUntil(() => player is { CurrentPopup: null, loading: false });
            }
        }
        return most;
    }

    /// <summary>Only what was drawn has come to the card.</summary>
    private static double Drawn(Host host)
    {
        host.Painter.TakeShot();
        return host.Painter.Graphics.TextureBytes / Megabyte;
    }
}
