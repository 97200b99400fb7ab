using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class TheEggThatRolledAwayTests() : BookPlay("the-egg-that-rolled-away")
{
    [Fact]
    public void The_river_flows_again_and_the_twins_come_out_when_their_games_are_won()
    {
        Open("title");
        WaitFor("river");
        UntieRiver();
        // The narrator was interrupted, and lets the friend speak first.
        _show.PlayUntil(() => IsRead("river") || IsRead("river-won"));
        Assert.False(IsRead("river"));
        _show.PlayUntil(() => IsRead("river"));
        Assert.False(IsRead("river-won"));
        _show.Tap((60, 515));
        WaitForGame();
        CloseByDoubleTap();

        Turn("twins");
        var memory = Player.popupCanvas.matchGame;
        _show.Tap("bush-red");
        WaitForHand();
        foreach (var card in memory.cards!.OrderBy(card => card.cardIndex).ToArray())
        {
            TapOnBoard(card, seconds: 2);
            Assert.Same(card.frontImage, card.Texture);
        }
        WaitForPage();

        _show.Tap("bush-violet");
        _show.PlayUntil(() => memory.interactable);
        foreach (var card in memory.cards!.Where(card => card.winning).ToArray())
            TapOnBoard(card, seconds: 1);
        _show.PlayUntil(() => IsRead("twins-won"));
        Assert.Equal(["method=Brahio", "method=Stego"], _messages.All);
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void Pictures_are_mended_Ovi_comes_home_and_the_egg_hatches()
    {
        Open("title");
        WaitFor("river");
        Turn("twins");
        Turn("picture");
        MendPicture();
        // Until the egg has rolled through the next one.
        _show.Play(14);
        MendPicture();

        Turn("home");
        _show.Tap("arch");
        WaitForGame();
        LeadHome();
        _show.PlayUntil(() => IsRead("home-won"));

        Turn("hatching");
        _show.Tap("big-egg");
        WaitForGame();
        for (var knocks = 0; knocks < 4; knocks++)
            _show.Tap((960, 300));
        _show.PlayUntil(() => IsRead("hatching-won"));
        Assert.Equal(["method=Igua", "method=Ovi"], _messages.All);
        GoHome();
    }

    [Theory]
    [InlineData("read-to-me", true)]
    [InlineData("read-myself", false)]
    public void A_friends_bubble_goes_though_the_child_touches_the_words_meanwhile_or_reads_alone(string readMode, bool touchesWords)
    {
        Open("title", readMode);
        WaitFor("river");
        UntieRiver();
        var bubble = Scenes.Find("Remark")!.Get<Node>()!;
        _show.PlayUntil(() => bubble.Opacity == 1);
        if (touchesWords)
            _show.Tap("Words");
        _show.PlayUntil(() => bubble.Opacity == 0);
    }

    [Fact]
    public void Whoever_taps_on_where_a_game_was_closed_stays_in_the_book()
    {
        OpenRiverGame();
        for (var press = 0; press < 6; press++)
        {
            _show.Tap(Corner.Button);
            _show.Play(0.4f);
        }
        _show.Play(2);
        Assert.Equal("river", Page);
        GoHome();
    }

    [Fact]
    public void Whoever_closes_a_game_and_taps_on_at_the_arrow_turns_the_page()
    {
        OpenRiverGame();
        _show.Tap(Corner.Button);
        for (var press = 0; press < 4; press++)
        {
            _show.Play(0.4f);
            _show.Tap("arrow-next");
        }
        Assert.NotEqual("river", Page);
    }

    private void OpenRiverGame()
    {
        Open("title");
        WaitFor("river");
        _show.Tap(new Vector2(750, 560));
        WaitForGame();
    }

    private void UntieRiver()
    {
        _show.Tap(new Vector2(750, 560));
        var tiles = Player.popupCanvas.pipe;
        WaitForHand();
        while (tiles.pieces.FirstOrDefault(tile => !tile.IsValid()) is { } turned)
            TapOnBoard(turned, seconds: 0.4f);
    }

    private void MendPicture()
    {
        _show.Tap("canvas");
        WaitForGame();
        WaitForHand();
        PlacePieces();
        WaitForPage();
    }

    /// <summary>By the three warm things, past the sleepwalker while he is far away, and through the gate.</summary>
    private void LeadHome()
    {
        WaitForHand();
        Trace((2, 1), (1, 1), (1, 10));
        Trace((1, 10), (1, 1), (3, 1), (3, 3), (5, 3), (5, 10));
        Trace((5, 10), (5, 6), (7, 6));
        var sleepwalker = Player.popupCanvas.maze.entities.Single(piece => piece.type == MazeComponent.Type.Enemy);
        _show.PlayUntil(() => sleepwalker.row < 2, 30);
        Trace((7, 6), (14, 6), (14, 1));
        WaitForHand();
        Trace((14, 1), (14, 10));
        WaitForPage();
    }

    private void Trace(params (int Column, int Row)[] cells)
    {
        var maze = Player.popupCanvas.maze;
        _show.Press(OnScreen(maze.MazeToWorldPosition(cells[0].Column, cells[0].Row)));
        foreach (var (column, row) in cells[1..])
            _show.Move(OnScreen(maze.MazeToWorldPosition(column, row)), seconds: 0.6f);
        _show.Release();
        _show.PlayUntil(() => maze.heroComponent is not { } ovi || (ovi.column, ovi.row) == cells[^1]);
    }

    /// <summary>The button that leaves the book comes into the same corner.</summary>
    private void CloseByDoubleTap()
    {
        _show.Tap(Corner.Button);
        WaitForPage();
        _show.Play(0.3f);
        _show.Tap(Corner.Button);
        _show.Play(1);
        Assert.Equal("river", Page);
    }

    /// <summary>It comes after a rest, and shows the next step of the game.</summary>
    private void WaitForHand()
    {
        WaitForGame();
        var popup = Player.CurrentPopup!;
        // Figures have hands too, further below.
        var hand = popup.ChildrenEnumerator.OfType<Node>().Last(node => node.SceneObject.Name == "hand");
        _show.PlayUntil(() => hand.Opacity == 1 && IsHandAt(popup.popup!.NextStep?.From));
        _show.PlayUntil(() => IsHandAt(popup.popup!.NextStep?.To));

        bool IsHandAt(Vector3? place) => place is { } there && Vector2.Distance(hand.Transform.Position, there) < 0.1f;
    }

    private void WaitForPage() => _show.PlayUntil(() => Player is { CurrentPopup: null, loading: false });

    private void WaitForGame()
    {
        _show.PlayUntil(() => Player is { CurrentPopup: not null, loading: false });
        _show.Play(0.5f);
    }

    private void TapOnBoard(Component piece, float seconds)
    {
        _show.Tap(OnScreen(piece.SceneObject.Rect.WorldBounds.Center));
        _show.Play(seconds);
    }

    private static bool IsRead(string line) => Scenes.Find(line + "-text")?.Get<AudioComponent>() is { IsPlaying: true, IsPaused: false };
}
