using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>What the menu of the games with levels offers, and where it leads.</summary>
public sealed class LevelMenuTests : GameTests
{
    private static GameField Field => Scenes.Find<GameField>()!;
    private static MainGameMenuPopup? Menu => IoC.Resolve<FormManager>()!.TopForm as MainGameMenuPopup;
    private static StatisticManager Statistics => IoC.Resolve<StatisticManager>()!;

    [Theory]
    [InlineData(1, 1, false, "", "1: Continue, Replay, Close")]
    [InlineData(2, 3, false, "", "2: Previous, Next, Continue, Replay, Close")]
    [InlineData(2, 3, false, "Next", "3: Previous, Play, Close")]
    [InlineData(2, 3, false, "Next Previous", "2: Previous, Next, Continue, Replay, Close")]
    [InlineData(1, 2, true, "", "1: Next, Play next")]
    [InlineData(1, 2, true, "Next", "2: Previous, Play")]
    [InlineData(1, 2, true, "Next Previous", "1: Next, Replay")]
    [InlineData(12, 13, true, "", "12: Previous, Replay")]
    public void It_offers(int level, int opened, bool isComplete, string taps, string offer)
    {
        Open(ShapesScenes.MainGame);
        Field.StartLevel(level);
        Statistics.SetValue(StatisticKey.ColorsLevel, opened);
        if (isComplete)
            Field.LevelCompleteEvent.Raise(Field);
        else
            Running.Tap("Pause");
        Rest();
        foreach (var tap in taps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Running.Tap(tap);
        Running.Frame();

        string[] buttons = ["Previous", "Next", "Continue", "Replay", "Play", "Play next", "Close"];
        var open = buttons.Where(name => Menu!.SceneObject.Find(name) is { ActiveInTree: true } button
            && button.Get<Button>()!.IsInteractable);
        Assert.Equal(offer, $"{Menu!.mLevelText!.Text}: {string.Join(", ", open)}");
    }

    [Theory]
    [InlineData(1, "Play next")]
    [InlineData(12, "Home")]
    public void After_a_level_the_hand_leads_to_what_is_new(int level, string button)
    {
        Open(ShapesScenes.MainGame);
        Field.StartLevel(level);
        Field.LevelCompleteEvent.Raise(Field);
        for (var time = 0; time < 2; time++)
        {
            PlayUntil(() => Scenes.Find<HintHand>() is { Alpha: 1 });
            var pointsAt = ((HandTarget)Menu!.SceneObject.Find(button)!).OnScreen!.Value;
            Assert.Equal(0, Vector2.Distance(pointsAt, Scenes.Find<HintHand>()!.Position), 1f);
            Running.Tap((100, 500));
            Rest();
        }
    }

    [Fact]
    public void The_back_key_brings_it_and_only_after_a_look_takes_it_away()
    {
        Open(ShapesScenes.MainGame);
        Running.Play(1);
        foreach (var (pause, isPaused) in ((float, bool)[])[(0.6f, true), (0.6f, true), (1, true), (1, false)])
        {
            Running.Back();
            Running.Play(pause);
            Assert.Equal(isPaused, Field.Paused);
        }
    }

    [Fact]
    public void Whoever_taps_on_where_a_button_comes_chooses_nothing()
    {
        Open(ShapesScenes.MainGame);
        Running.Play(1);
        Field.LevelCompleteEvent.Raise(Field);
        Rest();
        var place = Place.Of(Menu!.SceneObject.Find("Play next")!)!.Value;
        Choose("Play next");
        Running.Play(1);
        Running.Tap(place);
        Field.LevelCompleteEvent.Raise(Field);
        Rest();
        Running.Tap(place);
        Rest();
        Assert.NotNull(Menu);
        Running.Play(1);
        Choose("Play next");
    }

    [Fact]
    public void Each_way_out_of_it_is_taken()
    {
        Open(ShapesScenes.MainGame);
        Assert.Equal((1, 1, true), (Field.LevelId, Statistics.GetValue(StatisticKey.IsPlayedGame), Statistics.IsMiniGameWasRun));

        Field.LevelCompleteEvent.Raise(Field);
        Rest();
        Assert.True(Field.Paused);
        Running.Back();
        Rest();
        Choose("Play next");
        Assert.Equal((2, 2, false), (Field.LevelId, Statistics.GetValue(StatisticKey.ColorsLevel), Field.Paused));

        Running.Back();
        Rest();
        Running.Tap("Previous");
        Choose("Close");
        Assert.Equal((2, false), (Field.LevelId, Field.Paused));

        Running.Tap("Pause");
        Rest();
        Running.Tap("Previous");
        Choose("Play");
        Assert.Equal(1, Field.LevelId);

        Field.StepId = 2;
        Running.Tap("Pause");
        Rest();
        Choose("Continue");
        Assert.Equal((1, 2, false), (Field.LevelId, Field.StepId, Field.Paused));

        Running.Tap("Pause");
        Rest();
        Choose("Replay");
        Assert.Equal((1, 1), (Field.LevelId, Field.StepId));

        Running.Tap("Pause");
        Rest();
        Running.Tap("Home");
        PlayUntil(() => Running.IsIn(ShapesScenes.MainMenu));
    }

    [Fact]
    public void Two_fingers_on_it_lead_one_level_on()
    {
        Open(ShapesScenes.MainGame);
        Field.LevelCompleteEvent.Raise(Field);
        Rest();
        Menu!.OnPlayNextButton();
        Menu.OnPlayNextButton();
        Menu.OnHomeButton();
        Rest();
        Assert.Equal((2, ShapesScenes.MainGame), (Field.LevelId, Scenes.Active.Entry.Key));
    }

    [Fact]
    public void A_level_that_ends_while_the_child_leaves_counts_and_brings_no_menu()
    {
        Open(ShapesScenes.MainGame);
        var field = Field;
        Running.Tap("Pause");
        Rest();
        Running.Tap("Home");
        PlayUntil(() => !field.Paused);
        field.LevelCompleteEvent.Raise(field);

        Assert.Null(Menu);
        Assert.Equal((2, true), (Statistics.GetValue(StatisticKey.ColorsLevel), TouchManager.instance!.isPause));
    }

    private void Choose(string button)
    {
        Running.Tap(button);
        Rest();
        Assert.Null(Menu);
    }

    /// <summary>A popup has slid in or out.</summary>
    private void Rest() => Running.Play(0.6f);
}
