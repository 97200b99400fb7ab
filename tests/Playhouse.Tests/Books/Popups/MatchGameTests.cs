using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class MatchGameTests
{
    [Theory]
    [InlineData(4, 2, 4, "all", 4)]
    [InlineData(3, 3, 4, "all", 5)]
    [InlineData(3, 2, 3, "one", 1)]
    public void The_game_is_won_with_the_last_card_or_with_the_pair_that_is_looked_for(
        int columns, int rows, int kinds, string condition, int tries)
    {
        using var game = Open(columns, rows, kinds, condition);
        var board = game.Player.popupCanvas.matchGame;
        Await(game, board);
        for (var i = 0; i < tries; i++)
        {
            Assert.False(board.won);
            var pair = board.cards.Where(card => !card.frontSide).GroupBy(card => card.cardIndex)
                .OrderByDescending(group => group.Count()).ThenBy(group => group.Key).First();
            foreach (var card in pair.Take(2))
                game.Tap(card);
            game.Driver.Play(0.6f);
        }
        Assert.True(board.won);
        game.Driver.Play(0.6f);
        Assert.True(game.IsOpen, "The sound of the victory is cut off");
        game.Driver.PlayUntil(() => !game.IsOpen);
        game.Driver.Play(2);
        Assert.Equal("won", game.Book.Heard);
    }

    [Fact]
    public void The_next_step_is_a_pair_and_with_one_open_its_partner()
    {
        using var game = Open(4, 2, 4, "all");
        var board = game.Player.popupCanvas.matchGame;
        game.Driver.Play(1);
        Assert.Null(game.NextStep);
        for (var pairs = 0; pairs < 4; pairs++)
        {
            Await(game, board);
            game.Driver.Play(0.1f);
            var (first, second) = game.NextStep!.Value;
            // Against its order: the other one is marked then.
            game.Driver.Tap(second);
            game.Driver.Play(0.5f);
            Assert.Equal((first, first), game.NextStep);
            game.Driver.Tap(first);
            game.Driver.Play(0.6f);
        }
        Assert.True(board.won);
    }

    [Fact]
    public void Two_that_differ_turn_back_and_a_third_finger_waits()
    {
        using var game = Open(4, 2, 4, "all");
        var board = game.Player.popupCanvas.matchGame;
        Await(game, board);
        var other = board.cards.First(card => card.cardIndex != board.cards[0].cardIndex);
        foreach (var (finger, card) in new[] { board.cards[0], other }.Index())
            game.Driver.Press(game.PlaceOf(card), finger);
        game.Driver.ReleaseAll();
        game.Tap(board.cards.First(card => !card.frontSide));
        game.Driver.Play(0.5f);
        Assert.Equal([board.cards[0], other], board.cards.Where(card => card.frontSide).OrderBy(card => card != board.cards[0]));
        Await(game, board);
        Assert.DoesNotContain(board.cards, card => card.frontSide || card.animationPlaying);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2.2f)]
    [InlineData(3)]
    public void Given_up_at_any_moment_it_begins_anew(float seconds)
    {
        using var game = Open(1, 2, 1, "all");
        var board = game.Player.popupCanvas.matchGame;
        game.Driver.Play(seconds);
        foreach (var card in board.cards)
            game.Tap(card);
        game.GiveUp();
        game.Driver.Play(3);
        Assert.Equal(("given-up", 0, false), (game.Book.Heard, board.cards.Length, board.SceneObject.Active));

        game.Show();
        Assert.Equal((2, false, false), (board.cards.Length, board.won, board.interactable));
        Await(game, board);
        Assert.DoesNotContain(board.cards, card => card.frontSide);
    }

    [Fact]
    public void Without_cards_it_is_told_once_and_closes()
    {
        using var game = Open(4, 2, 0, "all");
        game.Driver.Play(3);
        game.GiveUp();
        game.Show();
        game.GiveUp();
        Assert.Single(game.Book.Host.Errors);
        game.Book.Host.Entries.Clear();
    }

    private static void Await(GameOverPage game, MatchGame board) => game.Driver.PlayUntil(() => board.interactable);

    private static GameOverPage Open(int columns, int rows, int kinds, string condition) => new(
        new Table
        {
            ["popup"] = "match_game",
            ["columns"] = columns,
            ["rows"] = rows,
            ["win_condition"] = condition,
            ["victory_audio"] = "won",
            ["cards"] = Enumerable.Range(0, kinds).Select(kind => (object?)new Table { ["winning"] = kind == 0 }).ToList(),
        },
        ("won", 1.5f));
}
