/*
 * Lets a test go through a shipped book by taps on a running Show: Open starts the book from the
 * shelf, Turn goes on by a page, and GoHome returns and checks that no errors came up. Each step
 * waits for its result before the next tap.
 */
using Director;
using Director.Books;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>Plays a shipped book as a child does, by pointer alone.</summary>
public abstract class BookPlay(string book) : IDisposable
{
    private protected readonly Show _show = new(BooksScene.Key);

    private protected static Player Player => Player.instance!;

    /// <summary>
    /// Empty while no page is shown or the page has no name.
    /// </summary>
    private protected static string Page => Player.CurrentScene?.data.Get("name", "") ?? "";

    public void Dispose() => _show.Dispose();

    /// <param name="title">The page that opens first.</param>
    private protected void Open(string title, string readMode = "read-to-me")
    {
        _show.Tap(book);
        WaitFor(title);
        _show.Tap(readMode);
    }

    private protected void GoHome()
    {
        _show.Tap(Corner.Button);
        _show.PlayUntil(() => !Player.Loaded && Scenes.Find(book) != null);
        Assert.Empty(_show.Errors);
    }

    private protected void Turn(string to)
    {
        _show.Tap("arrow-next");
        WaitFor(to);
    }

    /// <summary>
    /// The name alone isn't enough: the player must also report that it is open before the next
    /// tap.
    /// </summary>
    private protected void WaitFor(string page) => _show.PlayUntil(() => Page == page && Scenes.Find<PlayerTest>()!.IsOpen);
}
