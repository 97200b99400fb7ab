using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class JigsawTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_brings_every_piece_home_wins_once_and_may_begin_anew(bool isAround)
    {
        using var game = Open(4, isAround);
        for (var round = 0; round < 2; round++)
        {
            Assert.Equal(
                (4, 0), (BoardOf(game).pieces.Length, BoardOf(game).pieces.Count(piece => piece.placed || piece.OnPanel == isAround)));
            // The last two settle together.
            foreach (var piece in BoardOf(game).pieces[..2])
                Carry(game, piece, HomeOf(piece, (60, -60)));
            foreach (var (finger, piece) in BoardOf(game).pieces[2..].Index())
                Take(game, piece, HomeOf(piece), finger);
            game.Driver.ReleaseAll();
            game.Driver.PlayUntil(() => !game.IsOpen);
            game.Driver.Play(1);
            Assert.Equal("won", game.Book.Heard);
            Assert.Empty(BoardOf(game).board.Children);
            Assert.Empty(BoardOf(game).panelContent.Children);
            game.Show();
        }
        Assert.Empty(game.Book.Host.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_drags_as_the_next_step_is_marked_wins(bool isAround)
    {
        // More than the row shows.
        using var game = Open(12, isAround);
        for (var pieces = 0; pieces < 12; pieces++)
        {
            Assert.Equal(pieces, BoardOf(game).pieces.Count(piece => piece.placed));
            DragAsMarked(game);
        }
        Assert.True(BoardOf(game).IsWon);
    }

    [Fact]
    public void Pieces_that_were_let_go_over_the_finished_part_lie_on_it_and_are_marked_first()
    {
        using var game = Open(4, isAround: false);
        var (placed, loose) = (BoardOf(game).pieces[0], BoardOf(game).pieces[1..3]);
        Carry(game, placed, HomeOf(placed));
        foreach (var piece in loose)
            Carry(game, piece, HomeOf(placed));
        Assert.DoesNotContain(loose, piece => piece.placed);
        foreach (var _ in loose)
            DragAsMarked(game);
        Assert.All(loose, piece => Assert.True(piece.placed));
    }

    [Theory]
    [InlineData(90, 0, true)]
    [InlineData(0, -90, true)]
    [InlineData(95, 0, false)]
    [InlineData(90, 95, false)]
    public void Near_its_place_a_piece_snaps_in(float x, float y, bool isPlaced)
    {
        using var game = Open(4, isAround: false);
        var piece = BoardOf(game).pieces[0];
        Carry(game, piece, HomeOf(piece, (x, y)));
        Assert.Equal((isPlaced, false), (piece.placed, piece.OnPanel));
        AssertNear(new Vector2(piece.x, piece.y) + (isPlaced ? Vector2.Zero : (x, y)), piece);
        Assert.Equal(256, piece.Rect.Size.X * piece.Rect.Scale.X, 0.1f);
    }

    [Fact]
    public void A_piece_goes_back_into_the_row_and_never_leaves_the_board()
    {
        using var game = Open(4, isAround: false);
        var board = BoardOf(game);
        var piece = board.pieces[0];
        Carry(game, piece, board.board.ToWorld((900, 100, 0)));
        AssertNear((630, 100), piece);
        Carry(game, piece, board.board.ToWorld((0, -430, 0)));
        Assert.Equal((true, 4, Vector3.One), (piece.OnPanel, board.panelContent.Children.Count, piece.Rect.Scale));
        Assert.Equal(160, piece.Rect.Size.X);

        // Sideways it only pulls the row.
        Carry(game, piece, piece.Transform.Position + (3, 0, 0));
        Assert.True(piece.OnPanel);
    }

    [Theory]
    [InlineData(400, 200, false)]
    [InlineData(400, 30, true)]
    public void A_slow_computer_tells_a_piece_that_is_taken_from_a_row_that_is_pulled(float x, float y, bool staysInRow)
    {
        using var game = Open(4, isAround: false);
        var piece = BoardOf(game).pieces[0];
        game.Driver.Press(game.PlaceOf(piece));
        game.Driver.Move(game.PlaceOf(piece) + (x, y), seconds: 0);
        Assert.Equal(staysInRow, piece.OnPanel);
    }

    [Fact]
    public void A_long_row_ends_in_the_middle_of_a_piece_and_fingers_find_each_of_120_pixels()
    {
        using var game = Open(12, isAround: false);
        game.Driver.Play(0.1f);
        var (row, pieces) = (BoardOf(game).panelScrollRect.SceneObject.Rect.WorldBounds, BoardOf(game).pieces);
        Assert.Single(pieces, piece => MathF.Abs(piece.Transform.Position.X - row.Max.X) < 0.3f * piece.Rect.WorldBounds.Size.X);

        var middle = pieces.MinBy(piece => MathF.Abs(piece.Transform.Position.X - row.Center.X))!;
        foreach (var corner in (Vector2[])[(-59, -59), (59, 59)])
        {
            game.Driver.Press(game.PlaceOf(middle) + corner);
            game.Driver.Move(game.PlaceOf(middle) + corner + (0, 60));
            Assert.True(middle.dragging);
            game.Driver.Release();
            game.Driver.Play(1);
        }
    }

    [Fact]
    public void Around_the_picture_a_piece_goes_back_to_where_it_lay()
    {
        using var game = Open(4, isAround: true);
        var piece = BoardOf(game).pieces[0];
        var (place, size) = (piece.Rect.LocalPosition, piece.Rect.Size);
        Carry(game, piece, BoardOf(game).board.ToWorld((-piece.x, -piece.y, 0)));
        Assert.Equal((place, size), (piece.Rect.LocalPosition, piece.Rect.Size));
    }

    [Theory]
    [InlineData(4, "0,-476 604,0 0,476 -604,0")]
    [InlineData(3, "0,-476 604,0 0,476")]
    [InlineData(6, "-299,-476 299,-476 604,0 299,476 -299,476 -604,0")]
    public void Around_the_picture_pieces_lie_in_the_middle_of_each_side(int count, string places)
    {
        using var game = Open(count, isAround: true);
        var found = BoardOf(game).pieces.Select(piece => piece.Rect.LocalPosition)
            .Select(at => FormattableString.Invariant($"{at.X:0},{at.Y:0}"));
        Assert.Equal(places.Split(' ').Order(), found.Order());
    }

    [Theory]
    [InlineData("no data")]
    [InlineData("atlas")]
    [InlineData("corners")]
    [InlineData("picture")]
    public void A_damaged_puzzle_is_told_once_and_can_be_closed(string fault)
    {
        using var game = Open(2, isAround: false, fault);
        game.GiveUp();
        game.Show();
        game.GiveUp();
        Assert.Equal("given-up given-up", game.Book.Heard);
        Assert.Single(game.Book.Host.Errors, error => error.Contains("damaged", StringComparison.Ordinal));
    }

    [Fact]
    public void A_piece_whose_finger_lifts_while_pointers_are_off_can_be_taken_again()
    {
        using var game = Open(4, isAround: false);
        var piece = BoardOf(game).pieces[0];
        Take(game, piece, HomeOf(piece, beside: (200, 0)), 0);
        Pointers.Enabled = false;
        game.Driver.Release();
        Pointers.Enabled = true;
        game.Driver.Play(0.6f);
        Carry(game, piece, HomeOf(piece));
        Assert.True(piece.placed);
    }

    [Fact]
    public void Given_up_while_a_finger_has_a_piece_nothing_is_left_of_it()
    {
        using var game = Open(4, isAround: false);
        Take(game, BoardOf(game).pieces[0], HomeOf(BoardOf(game).pieces[0]), 0);
        game.GiveUp();
        game.Driver.ReleaseAll();
        game.Driver.Play(1);
        Assert.Equal("given-up", game.Book.Heard);
        game.Show();
        Assert.DoesNotContain(BoardOf(game).pieces, piece => piece.placed || piece.dragging || !piece.OnPanel);
        Assert.Empty(game.Book.Host.Errors);
    }

    private static void AssertNear(Vector2 expected, Piece piece) =>
        Assert.InRange((expected - (Vector2)piece.Rect.LocalPosition).Length, 0, 3);

    private static Jigsaw BoardOf(GameOverPage game) => game.Player.popupCanvas.jigsaw;

    private static Vector3 HomeOf(Piece piece, Vector2 beside = default) =>
        piece.jigsaw.board.ToWorld((piece.x + beside.X, piece.y + beside.Y, 0));

    /// <summary>In one stroke, as a hand shows it.</summary>
    private static void DragAsMarked(GameOverPage game)
    {
        game.Driver.Play(0.1f);
        var (from, to) = game.NextStep!.Value;
        game.Driver.Drag(from, to, seconds: 1.3f);
        game.Driver.Play(0.7f);
    }

    private static void Carry(GameOverPage game, Piece piece, Vector3 to)
    {
        Take(game, piece, to, 0);
        game.Driver.Release();
        game.Driver.Play(0.6f);
    }

    /// <summary>Drags a piece to a place, first upwards, as children pull it out of the row.</summary>
    private static void Take(GameOverPage game, Piece piece, Vector3 to, int finger)
    {
        var (view, from) = (game.Player.CurrentPopup!.sceneCamera!.renderCamera!, game.PlaceOf(piece));
        game.Driver.Press(from, finger);
        if (piece.OnPanel && MathF.Abs(to.Y - piece.Transform.Position.Y) > 1)
            game.Driver.Move(from + (0, 60), finger);
        game.Driver.Move(view.ToScreen(to), finger);
        game.Driver.Play(0.3f);
    }

    private static GameOverPage Open(int count, bool isAround, string fault = "")
    {
        var pieces = Enumerable.Range(0, count).Select(object? (i) => Record(i, fault)).ToList();
        var cut = BOR.Encode(new Table { ["atlas_count"] = fault == "atlas" ? 2 : 1, ["pieces"] = pieces });
        var record = new Table
        {
            ["popup"] = "jigsaw",
            ["jigsaw_type"] = "small",
            ["jigsaw_atlas_count"] = 1,
            ["image"] = fault == "picture" ? "none" : "picture",
            ["place_around"] = isAround,
        };
        return new GameOverPage(record, folder => folder
            .Add("jigsaw/small/data.bor", fault == "no data" ? "no"u8.ToArray() : cut)
            .Add("jigsaw/small/0.webp", PlayedBookFolder.Picture())
            .Add("picture.webp", PlayedBookFolder.Picture()));
    }

    /// <summary>Pieces of 256 x 256 in rows of four, from the upper left.</summary>
    private static Table Record(int i, string fault)
    {
        Vector2[] corners = [(-1.28f, -1.28f), (1.28f, -1.28f), (1.28f, 1.28f), (-1.28f, 1.28f)];
        return new Table
        {
            ["duplicate_index"] = i == 0 ? -1 : 0,
            ["atlas"] = 0,
            ["x"] = i % 4 * 256 - 384,
            ["y"] = 256 - i / 4 * 256,
            ["w"] = 256,
            ["h"] = 256,
            ["vertices"] = Array.ConvertAll(corners[..(fault == "corners" ? 3 : 4)], corner => (Vector3)corner),
            ["uv0"] = corners,
            ["uv1"] = corners,
        };
    }
}
