using Director;
using Director.Books;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>Plays a shipped book as a child does, by pointer alone.</summary>
public abstract class BookPlay(string book) : IDisposable
{
    private protected readonly Show _show = new(BooksScene.Key);
    private protected readonly BookMessages _messages = new();

    private protected static Player Player => Player.instance!;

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
        _show.PlayUntil(() => SoundLog.IsTuneHeard);
    }

    /// <summary>Solves a puzzle. Pieces in the row are pulled up first, from its middle, where none is hidden.</summary>
    private protected void PlacePieces()
    {
        var board = Player.popupCanvas.jigsaw;
        // Each shows a part of its own.
        Assert.Distinct(board.pieces.Select(static piece => piece.uv0[0]));
        while (board.pieces.Where(piece => !piece.placed).MinBy(piece => MathF.Abs(piece.SceneObject.Rect.Position.X)) is { } piece)
        {
            var from = OnScreen(piece.SceneObject.Rect.WorldBounds.Center);
            _show.Press(from);
            _show.Move(from + (0, piece.OnPanel ? 60 : 0));
            _show.Move(OnScreen(board.board.ToWorld((piece.x, piece.y, 0))));
            _show.Release();
            _show.Play(0.6f);
        }
    }

    /// <summary>A place of what lies open over the page.</summary>
    private protected static Vector2 OnScreen(Vector3 place) => Player.CurrentPopup!.sceneCamera!.renderCamera!.ToScreen(place);

    private protected void WaitFor(string page) =>
        _show.PlayUntil(() => Page == page && Scenes.Find<PlayerTest>()!.IsOpen, awaited: $"page \"{page}\"");
}
