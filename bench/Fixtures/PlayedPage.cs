/*
 * Opens a written book folder in a host without a window, and lets the caller play frames and send
 * pointer input. The constructor returns only once the player has reported the page as shown.
 */
using Playhouse;
using Playhouse.Books;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Fixtures;

/// <summary>The only page of a picture book, open. Nothing is drawn.</summary>
internal sealed class PlayedPage : IDisposable
{
    private readonly PlayedBookFolder _folder;
    private readonly Host _host = new(new HostOptions { Seed = 1 });

    /// <param name="folder">Goes with the page.</param>
    public PlayedPage(PlayedBookFolder folder)
    {
        _folder = folder;
        Layers.Define();
        var (art, sounds) = (Content.Load([.. PlayerObjects.ArtFolders]), Content.LoadPacks("shared"));
        // Loading moves on while frames run, and the player is added only when both loads are
        // done.
        while (!art.Done || !sounds.Done)
            Frame();
        Player = Scenes.Active.Root.AddPlayer();
        var isShown = false;
        Player.Load("page", folder.Path, () => isShown = true,
            error => throw new InvalidOperationException($"The page doesn't open: {error}"));
        // A failed load throws from the callback, which ends this wait.
        while (!isShown)
            Frame();
    }

    public Player Player { get; }

    public void Frame() => _host.Frame();

    public void Play(float seconds) => _host.Play(seconds);

    public void Send(PointerInputKind kind, Vector2 place) => _host.Pointers.Enqueue(new PointerInput(kind, 0, place));

    /// <summary>
    /// The folder belongs to this page and is removed after the host that reads from it.
    /// </summary>
    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }
}
