/*
 * Plays the main menu of the shapes games: opening a game by its picture, the sound switches, the
 * gated link to the makers' page and the count towards a rating. Most tests drive a running game
 * through the helpers of GameTests, with taps and frames as a child would cause them. The rating
 * test needs no scene and puts the form into a host of its own.
 */
using Playhouse.Games.Shapes;
using Playhouse.Services;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The menu of the four games.</summary>
public sealed class MainMenuTests : GameTests
{
    /// <summary>
    /// Names is left after level 3 is completed, so it opens at 3 again, with 4 as the last opened
    /// level. Colors was not played and begins at 1.
    /// </summary>
    [Theory]
    [InlineData("Colors", 1, 1)]
    [InlineData("Names", 3, 4)]
    public void After_a_restart_a_picture_opens_its_game_at_the_level_that_was_played_last(string game, int level, int opened)
    {
        Open(ShapesScenes.MainGame);
        var field = Scenes.Find<GameField>()!;
        field.Load("Names");
        field.StartLevel(3);
        // Raising the event by hand stands for playing the level to its end.
        field.LevelCompleteEvent.Raise(field);

        Open(ShapesScenes.MainMenu);
        Running.Play(0.8f);
        Running.Tap(game);
        PlayUntil(() => Running.IsIn(ShapesScenes.MainGame));
        // The field found earlier belongs to the scene that was left, so it has to be looked up
        // again.
        field = Scenes.Find<GameField>()!;
        Assert.Equal((game, level), (field.GameType, field.LevelId));
        Assert.Equal(opened, IoC.Resolve<FormManager>()!.Get<MainGameForm>()!.GetLastOpenedLevelId());
    }

    [Fact]
    public void Of_two_pictures_at_once_the_first_opens()
    {
        Open(ShapesScenes.MainMenu);
        Running.Play(0.8f);
        // Both fingers go down before the next frame, so the menu meets the two presses together.
        Running.Press("Sizes");
        Running.Press(GameManager.Extra, finger: 1);
        Running.Frame();
        Running.Release();
        Running.Release(finger: 1);
        PlayUntil(() => !Running.IsIn(ShapesScenes.MainMenu));
        // Goes on for a while after the menu is left, so that a second opening would show in the
        // active scene.
        Running.Play(1);
        Assert.Equal((ShapesScenes.MainGame, "Sizes"), (Scenes.Active.Entry.Key, Scenes.Find<GameField>()!.GameType));
    }

    [Fact]
    public void What_is_switched_off_stays_silent_for_the_whole_run()
    {
        Open(ShapesScenes.MainMenu);
        Assert.Equal("Sound: -1 True, Music: -12 True", Switches());
        Running.Tap("Sound");
        Running.Tap("Music");
        Assert.Equal("Sound: -80 False, Music: -80 False", Switches());

        // Leaving the game and entering it again must not bring the sound back; the tests of the
        // switches compare the mixer's volume as well as the toggle.
        GoHome();
        Running.Enter(GamesType.ShapeGame);
        Assert.Equal("Sound: -80 False, Music: -80 False", Switches());
        Running.Tap("Sound");
        Running.Tap("Music");
        Assert.Equal("Sound: -1 True, Music: -12 True", Switches());

        static string Switches() => FormattableString.Invariant(
            $"Sound: {ShapesMixer.Voice.Volume} {IsOn("Sound")}, Music: {ShapesMixer.Music.Volume} {IsOn("Music")}");

        static bool IsOn(string name) => Scenes.Find(name)!.Get<Toggle>()!.IsOn;
    }

    [Fact]
    public void The_makers_page_opens_only_behind_the_gate()
    {
        Open(ShapesScenes.MainMenu);
        Assert.Null(Scenes.Find("Company"));
        AppSettings.Set("company-page", "https://example.org/maker");
        // The registry refuses a second instance of a class, so the old Config has to go before
        // one that knows the page can be added.
        IoC.RemoveInstance(typeof(Config));
        IoC.AddInstance(new Config());
        var forms = IoC.Resolve<FormManager>()!;
        forms.DeactivateAll();
        // A pooled form would come back as it was built, without the Company button; an empty pool
        // makes the menu be built anew.
        forms.ClearPool();
        forms.Activate(MainMenuForm.TypeName);
        Running.Play(0.1f);

        Running.Tap("Company");
        Running.Play(0.6f);
        var gate = Assert.IsType<ParentalGatePopup>(forms.TopForm);
        Assert.DoesNotContain(Running.Host.Entries, TellsOfPage);
        gate.CompleteQuiz();
        Assert.Contains(Running.Host.Entries, TellsOfPage);

        static bool TellsOfPage(LogEntry entry) => entry.Text.Contains("example.org/maker");
    }

    /// <summary>
    /// The milestones lie at 3, 8 and 16 starts, and each counts once. A call reaches one at most,
    /// the lowest still open first: 16 starts without any mark give ThirdRating. A rating given,
    /// one already asked for, no game played or no network rules them all out.
    /// </summary>
    [Theory]
    [InlineData(2, "", null)]
    [InlineData(3, "", StatisticKey.ThirdRating)]
    [InlineData(16, "", StatisticKey.ThirdRating)]
    [InlineData(7, "ThirdRating", null)]
    [InlineData(8, "ThirdRating", StatisticKey.EightRating)]
    [InlineData(15, "ThirdRating EightRating", null)]
    [InlineData(16, "ThirdRating EightRating", StatisticKey.SixteenRating)]
    [InlineData(99, "ThirdRating EightRating SixteenRating", null)]
    [InlineData(3, "Rate", null)]
    [InlineData(3, "not played", null)]
    [InlineData(3, "asked", null)]
    [InlineData(3, "offline", null)]
    public void Starts_count_towards_a_rating(int starts, string before, StatisticKey? milestone)
    {
        using var host = new TestHost(new HostOptions { Device = new DeviceOptions { HasNetwork = before != "offline" } });
        var statistics = new StatisticManager { IsMiniGameWasRun = before != "not played" };
        statistics.SetValue(StatisticKey.Start, starts);
        // "before" holds either marks or a condition. Words such as "asked" or "offline" are no
        // statistic keys and are passed over here.
        foreach (var mark in before.Split(' '))
            if (Enum.TryParse<StatisticKey>(mark, out var key))
                statistics.SetValue(key, 1);
        IoC.AddInstance(statistics);
        IoC.AddInstance(new RatingManager(statistics, null) { WasRatingRequested = before == "asked" });
        var menu = host.Root.Add("Menu", new Canvas()).Add(new MainMenuForm());

        Assert.Equal(milestone != null, menu.UpdateRatingStatistic());
        // The milestone is marked as reached, which is what keeps it from counting again.
        if (milestone is { } reached)
            Assert.Equal(1, statistics.GetValue(reached));
    }
}
