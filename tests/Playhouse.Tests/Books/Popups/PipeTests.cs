using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class PipeTests
{
    [Fact]
    public void Taps_turn_tiles_until_the_picture_is_whole()
    {
        using var game = Open(1000, 600, 1, 4);
        var board = game.Player.popupCanvas.pipe;
        Assert.Equal((333, 300), ((RectOf(board.pieces[1]).Size.X, RectOf(board.pieces[1]).Size.Y)));
        Assert.All(board.pieces, piece => Assert.Equal(0, Vector2.Distance(RectOf(piece).AnchoredPosition, PlaceInPicture(piece)), 1f));
        game.Driver.PlayUntil(() => board.interactable);
        Assert.All(board.pieces.Where(piece => piece.isStatic), piece => Assert.True(piece.IsValid()));
        Assert.Contains(board.pieces, piece => !piece.IsValid());

        while (board.pieces.FirstOrDefault(piece => !piece.IsValid()) is { } turned)
        {
            game.Tap(turned);
            game.Driver.Play(0.4f);
        }
        var home = board.pieces.First(piece => piece.valid);
        game.Tap(home);
        Assert.True(home.IsValid());
        Assert.True(game.IsOpen, "The sound of the victory is cut off");
        Assert.All(board.pieces, piece => Assert.Equal(Vector2.Zero, piece.picture.Rect.ExtraSize));
        game.Driver.PlayUntil(() => !game.IsOpen);
        game.Driver.Play(2);
        Assert.Equal("won", game.Book.Heard);

        Vector2 PlaceInPicture(Pipe.Piece piece) => Vector2.Scale(piece.picture.Source.Center - (0.5f, 0.5f), board.board.Size);
    }

    [Fact]
    public void Whoever_taps_where_the_next_step_is_marked_wins()
    {
        using var game = Open(1000, 600, 1, 4);
        game.Driver.Play(1);
        Assert.Null(game.NextStep);
        game.Driver.PlayUntil(() => game.Player.popupCanvas.pipe.interactable);
        for (var taps = 0; taps < 3 * 4 && game.NextStep is var (first, second); taps++)
        {
            game.Driver.Tap(taps % 2 == 0 ? first : second);
            game.Driver.Play(0.4f);
        }
        Assert.True(game.Player.popupCanvas.pipe.IsWon);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1.6f)]
    [InlineData(2.5f)]
    public void Given_up_at_any_moment_it_begins_anew(float seconds)
    {
        using var game = Open(1200, 600);
        var board = game.Player.popupCanvas.pipe;
        Assert.Equal((1024, 768), (board.board.Size.X, board.board.Size.Y));
        game.Driver.Play(seconds);
        game.Tap(board.pieces[0]);
        game.GiveUp();
        game.Driver.Play(3);
        Assert.Equal(("given-up", 0), (game.Book.Heard, board.pieces.Length));

        game.Show();
        Assert.False(board.interactable);
        Assert.All(board.pieces, piece => Assert.True(piece.IsValid()));
        game.Driver.PlayUntil(() => board.interactable);
        Assert.Equal(6, board.board.Children.Count());
    }

    private static LayoutRect RectOf(Component piece) => piece.SceneObject.Rect;

    private static GameOverPage Open(int width, int height, params int[] fixedCells) => new(
        new Table
        {
            ["popup"] = "pipe",
            ["columns"] = 3,
            ["rows"] = 2,
            ["width"] = width,
            ["height"] = height,
            ["empty_cells"] = fixedCells,
            ["victory_audio"] = "won",
        },
        ("won", 1.5f));
}
