using Director;
using Playhouse.Books;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Books;

public sealed class StickerTests : GameTests
{
    private static readonly Place _nextPage = (1815, 125);
    private static readonly Place _previousPage = (105, 125);

    /// <summary>A point of the board, with room on all sides.</summary>
    private static readonly Vector2 _board = (1100, 800);

    private static StickerModel[] Saved => UserPreferences.Instance.PastedStickers;

    private static StickerObject[] Offered =>
        [.. Scenes.FindAll<StickerObject>().Where(static sticker => sticker.stickerState == StickerState.OnChoosingContainer)];

    private static StickerObject Pasted =>
        Scenes.FindAll<StickerObject>().Single(static sticker => sticker.stickerState == StickerState.OnBoard);

    private static CounterAction FinishedToys => Player.instance!.project.hudScene!.allSceneActions.OfType<CounterAction>().First();

    [Fact]
    public void A_finished_toy_earns_a_sticker_which_is_kept_though_the_child_leaves_while_it_flies()
    {
        ReadPip();
        for (var page = 2; page <= 6; page++)
            TurnTo(page);
        Running.Drag((470, 630), (600, 500));
        Running.Drag((600, 500), (470, 370));
        PlayUntil(() => FinishedToys.Value == 1);
        for (var page = 5; page >= 1; page--)
            TurnTo(page);
        TakeOffer();
        Running.Tap(PlaceOf(Offered[1]));
        Running.Play(0.3f);
        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn("Room A") && !Running.IsCovered);

        ReadPip();
        var saved = Assert.Single(Saved);
        Assert.Equal((saved.localPositionX, saved.localPositionY), (Pasted.Transform.LocalPosition.X, Pasted.Transform.LocalPosition.Y));
        Assert.Equal($"Sticker_{saved.lastUniqueNumber}(copy)", Pasted.SceneObject.Name);
        AssertNothingFailed();
    }

    [Fact]
    public void A_sticker_goes_back_until_it_is_let_go_over_the_board_and_stays_there()
    {
        ReadPip();
        TakeOffer();
        var sticker = Offered[0];
        var home = PlaceOf(sticker);
        Running.Drag(home, (300, 500));
        Running.Play(1);
        Assert.Equal(home.Point.X, PlaceOf(sticker).Point.X, 2f);
        Assert.Empty(Saved);

        Running.Drag(home, _board);
        Running.Play(1);
        Assert.Equal(sticker, Pasted);
        AssertIsAt(_board);
        Assert.Empty(Offered);

        Running.Drag(_board, (100, 800));
        Running.Play(1);
        Assert.InRange(PlaceOf(sticker).Point.X, 550, 700);
        Assert.Equal(1, Player.instance!.GetCurrentPageIndex());
        ReadPip();
        AssertIsAt(_board);
        AssertNothingFailed();

        static void AssertIsAt(Vector2 place) => Assert.Equal(0, Vector2.Distance(place, PlaceOf(Pasted).Point), 3f);
    }

    [Fact]
    public void A_sticker_on_the_board_wobbles_to_both_sides_after_a_short_touch()
    {
        ReadPip();
        TakeOffer();
        Running.Tap(PlaceOf(Offered[0]));
        Running.Play(2);
        Running.Tap(PlaceOf(Pasted));
        Running.Play(1);
        var angles = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            Running.Frame();
            angles.Add(Calc.AngleBetween(0, Pasted.Transform.LocalAngles.Z));
        }
        Assert.Equal(-7, angles.Min(), 0.1f);
        Assert.Equal(7, angles.Max(), 0.1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_two_stickers_under_two_fingers_one_is_kept(bool isDragged)
    {
        ReadPip();
        TakeOffer();
        foreach (var (finger, sticker) in Offered.Take(2).Index())
            if (isDragged)
                Running.Carry(PlaceOf(sticker), _board, finger);
            else
                Running.Press(PlaceOf(sticker), finger);
        Running.ReleaseAll();
        Running.Play(2);

        Assert.Single(Saved);
        Assert.Equal(Pasted, Assert.Single(Scenes.FindAll<StickerObject>()));
        AssertNothingFailed();
    }

    [Fact]
    public void A_reward_waits_until_the_child_has_chosen()
    {
        ReadPip();
        FinishedToys.value = 2;
        TapParcel();
        var offered = Offered;
        TapParcel();
        Assert.Equal(offered, Offered);

        var names = NamesOf(offered);
        TurnTo(2);
        TurnTo(1);
        Assert.Empty(Offered);
        TapParcel();
        Assert.Equal(names, NamesOf(Offered));
        Assert.Equal(2, FinishedToys.Value);
        Running.Tap(PlaceOf(Offered[0]));
        Running.Play(0.5f);
        Assert.Equal((0, 1), (Offered.Length, FinishedToys.Value));
    }

    [Fact]
    public void The_hand_carries_a_new_sticker_to_the_board_until_the_page_turns()
    {
        ReadPip();
        TakeOffer();
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha == 1);
        Assert.Equal(0, Vector2.Distance(hand.Position, PlaceOf(Offered[0]).Point), 60f);
        PlayUntil(() => hand.Position is { X: > 580 and < 1390, Y: > 535 and < 1010 });
        TurnTo(2);
        Assert.Equal(0, hand.Alpha);
        Running.Play(5);
        Assert.Equal(0, hand.Alpha);
    }

    [Theory]
    [InlineData(14, 3, 1)]
    [InlineData(15, 0, 0)]
    public void The_board_has_room_for_fifteen_and_leaves_out_what_it_does_not_know(int count, int offered, int toys)
    {
        Open("Room A");
        UserPreferences.Instance.PastedStickers =
        [
            .. Enumerable.Range(1, count).Select(static i => new StickerModel { id = $"{i}", lastUniqueNumber = $"{i}" }),
            new StickerModel { id = "odd", lastUniqueNumber = "21" },
            new StickerModel(),
        ];
        ReadPip();
        Assert.Equal(count, Scenes.FindAll<StickerObject>().Count);

        TakeOffer();
        Assert.Equal((offered, toys), (Offered.Length, FinishedToys.Value));
        // Those that the board lacks.
        Assert.DoesNotContain(Offered, sticker => Enumerable.Range(1, count).Any(i => sticker.SceneObject.Name == $"Sticker_{i}(copy)"));
        AssertNothingFailed();
    }

    [Fact]
    public void A_tapped_sticker_finds_a_free_place_until_there_are_fifteen()
    {
        ReadPip();
        for (var i = 0; i < 15; i++)
        {
            TakeOffer();
            Running.Tap(PlaceOf(Offered[i % 3]));
            Running.Play(1.5f);
        }
        Vector2[] places = [.. Scenes.FindAll<StickerObject>().Select(static sticker => PlaceOf(sticker).Point)];
        Assert.Equal(15, places.Length);
        foreach (var (i, place) in places.Index())
            Assert.All(places[..i], other => Assert.True(Vector2.Distance(place, other) > 150));
    }

    [Fact]
    public void Other_books_have_no_board()
    {
        Open("Room A");
        Read(ShippedBooks.PostForMole);
        Assert.Null(StickersController.Instance);
    }

    [Fact]
    public void Leaving_amid_an_offer_a_drag_or_a_flight_leaves_nothing()
    {
        ReadPip();
        Leave();
        var before = Census.OfEverything();

        Action[] moments =
        [
            () => { },
            () => Running.Carry(PlaceOf(Offered[0]), _board),
            () => Running.Tap(PlaceOf(Offered[2])),
        ];
        foreach (var moment in moments)
        {
            ReadPip();
            TakeOffer();
            moment();
            Leave();
        }
        UserPreferences.Instance.PastedStickers = [];
        Assert.Equal([], HeldBeyond(before));
        AssertNothingFailed();

        void Leave()
        {
            Running.Back();
            PlayUntil(() => Running.IsIn("Room A") && !Running.IsCovered);
            Running.ReleaseAll();
            Running.Play(1);
        }
    }

    /// <summary>Opens the book at the page with the board, wherever the child is.</summary>
    private void ReadPip()
    {
        if (!Running.IsStarted)
            Open("Room A");
        else if (Running.IsIn(ScenesManagerQ2.PlayerScene))
            Running.JumpTo("Room A");
        Read(ShippedBooks.PipFetchesTheColors);
        TurnTo(1);
    }

    private void Read(int book)
    {
        PlayerManager.instance.Play(GameManagerQ2.Instance.Data!.CurrentLanguageData!.GetGameFromKey(book), "Room A");
        PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !Running.IsCovered);
    }

    private void TurnTo(int page)
    {
        Running.Tap(page > Player.instance!.GetCurrentPageIndex() ? _nextPage : _previousPage);
        PlayUntil(() => Player.instance!.GetCurrentPageIndex() == page && !Player.instance.loading);
        Running.Play(0.5f);
    }

    /// <summary>Asks for the stickers that one finished toy earns.</summary>
    private void TakeOffer()
    {
        FinishedToys.value = 1;
        TapParcel();
    }

    private void TapParcel()
    {
        Running.Tap("parcel");
        Running.Play(1.5f);
    }

    private static string[] NamesOf(StickerObject[] stickers) => [.. stickers.Select(static sticker => sticker.SceneObject.Name)];

    private static Place PlaceOf(StickerObject sticker) => Place.Of(sticker.SceneObject)!.Value;
}
