using Director;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Fair;

public sealed class FairTests : GameTests
{
    private static Attraction[] Rides => MainMenuController.instance!.menuItems;

    private static Attraction? Middle => Rides.SingleOrDefault(ride => ride.isInFocus);

    [Fact]
    public void The_first_visit_shows_all_rides_and_then_answers_within_three_seconds()
    {
        Enter(GamesType.FairyTailsGame);
        var seen = new HashSet<Attraction?>();
        var start = Clock.Time;
        while (MainMenuController.instance!.blocker.Active)
        {
            Running.Tap(new Place((1850, 400)));
            seen.Add(MainMenuManager.currentAttraction);
        }

        Assert.InRange(Clock.Time - start, 2, 3.2f);
        Assert.Superset(Rides.ToHashSet<Attraction?>(), seen);
        Assert.Equal(1, UserPreferences.Instance.TutorialStepsComplete);
        AssertRests(on: Rides[0]);
    }

    [Fact]
    public void The_way_home_is_open_while_all_rides_are_shown()
    {
        Enter(GamesType.FairyTailsGame);
        PlayUntil(() => !Running.IsCovered);
        Assert.True(MainMenuController.instance!.blocker.Active);
        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu), seconds: 2);
    }

    [Fact]
    public void A_ride_at_a_side_comes_to_the_middle_a_drag_opens_nothing_and_the_one_in_the_middle_opens()
    {
        OpenAgain();
        Running.Tap(new Place((1850, 400)));
        Running.Play(1);
        AssertRests(on: Rides[1]);

        Running.Drag(new Place((1200, 600)), new Place((700, 600)));
        Running.Play(2);
        Assert.Equal(PictureBooks.Fair, Scenes.Active.Name);
        AssertRests(on: Middle!);

        while (Middle != Rides[2])
        {
            Running.Wheel(new Place((960, 600)), 1);
            Running.Play(1.5f);
        }
        Running.Tap(new Place((960, 600)));
        PlayUntil(() => Running.IsIn(PictureBooks.Valley) && !Running.IsCovered);
        Running.Tap("Fair");
        PlayUntil(() => Running.IsIn(PictureBooks.Fair) && !Running.IsCovered);
        Running.Play(0.1f);
        Assert.Equal(Rides[2], Middle);
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void The_row_does_not_stop_at_each_notch()
    {
        OpenAgain();
        for (var notch = 0; notch < 3; notch++)
        {
            Running.Wheel(new Place((960, 600)), -1);
            for (var frame = 0; frame < 12; frame++)
            {
                var at = Rides[1].Transform.Position.X;
                Running.Frame();
                Assert.True(at - Rides[1].Transform.Position.X > 0.2f);
            }
        }
    }

    [Fact]
    public void A_ride_that_is_tapped_on_its_way_out_comes_back_to_the_middle()
    {
        OpenAgain();
        Running.Wheel(new Place((960, 600)), -1);
        Running.Play(0.2f);
        Running.Tap(Rides[0].SceneObject.Name);
        Running.Play(1);
        AssertRests(on: Rides[0]);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void After_ten_rounds_the_ring_has_no_gap_and_rests(int notch)
    {
        OpenAgain();
        for (var i = 0; i < 50; i++)
        {
            Running.Wheel(new Place((960, 600)), notch);
            Running.Play(0.25f);
            AssertNoGap();
        }
        Running.Play(2);
        AssertRests(on: Rides[0]);
    }

    [Fact]
    public void Only_the_ride_in_the_middle_runs_and_a_child_who_comes_back_is_led_on_to_the_next()
    {
        OpenAgain();
        Running.Play(3);
        Assert.Equal([Rides[0]], Rides.Where(static ride => ride.Get<SoundSource>()!.IsPlaying));
        Assert.Equal([Rides[0]], Rides.Where(static ride => ride.Get<AttractionAnimator>()!.animations.Any(static part => part!.Enabled)));

        MainMenuManager.lastPosition = 3;
        OpenAgain();
        PlayUntil(() => MainMenuController.instance!.blocker.Active, 30);
        PlayUntil(() => !MainMenuController.instance!.blocker.Active);
        Running.Play(1);
        AssertRests(on: Rides[4]);
    }

    [Fact]
    public void A_finger_keeps_the_row_when_another_taps_and_the_row_rests_once_both_have_left()
    {
        OpenAgain();
        Running.Press(new Place((1100, 600)));
        Running.Move(new Place((1000, 600)));
        Running.Tap(new Place((1850, 400)), finger: 1);
        Running.Play(1);
        Assert.InRange(Rides[0].Transform.Position.X, -2, -0.5f);
        Running.Release();
        Running.Play(1.5f);
        AssertRests(on: Rides[0]);
    }

    [Fact]
    public void The_row_comes_to_rest_though_a_thumb_holds_the_tablet()
    {
        OpenAgain();
        Running.Drag(new Place((1200, 600)), new Place((700, 600)));
        Running.Press(new Place((12, 420)));
        Running.Play(4);
        AssertRests(on: Middle!);
    }

    [Fact]
    public void The_row_is_not_led_on_under_a_finger()
    {
        OpenAgain();
        OpenAgain();
        Running.Press(new Place((960, 600)));
        Watch(MainMenuController.waitTime + 1, () => Assert.False(MainMenuController.instance!.blocker.Active));
    }

    [Fact]
    public void Only_another_language_of_the_app_builds_the_fair_anew_and_a_book_in_another_language_opens()
    {
        OpenAgain();
        var fair = Scenes.Active;
        LocaleManager.instance.LanguageCode = "de";
        Running.Play(1);
        Assert.Equal(fair, Scenes.Active);

        Languages.Code = "de";
        PlayUntil(() => Scenes.Active != fair && !Running.IsCovered);
        Assert.Equal(PictureBooks.Fair, Scenes.Active.Name);

        Running.Play(1);
        Running.Wheel(new Place((960, 600)), -1);
        Running.Play(1.5f);
        Running.Tap(new Place((960, 600)));
        PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !Running.IsCovered);
        Assert.Equal($"{ShippedBooks.PipFetchesTheColors}", Player.instance!.projectId);
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_while_it_moves_by_itself_leaves_nothing() => AssertLeavesNothing(PictureBooks.Fair,
        () => MainMenuController.instance!.StartCoroutine(MainMenuController.instance!.Presentation()),
        () => PlayUntil(() => MainMenuController.instance!.blocker.Active, 30),
        () =>
        {
            Running.Carry(new Place((1300, 600)), new Place((700, 600)));
            NightModeController.instance!.Toggle();
        });

    [Theory]
    [InlineData(-1, "0 1 2")]
    [InlineData(0, "0 1 2")]
    [InlineData(2, "2 0 1")]
    [InlineData(3, "0 1 2")]
    public void The_ring_begins_with_the_ride_that_was_chosen_last(int last, string order)
    {
        Open("Room A");
        Attraction[] rides = [.. Enumerable.Range(0, 3).Select(index => new Attraction { index = index })];
        MainMenuManager.lastPosition = last;
        Assert.Equal(order, string.Join(' ', MainMenuController.ResettleMenuItems(rides).Select(ride => ride.index)));
    }

    /// <summary>Opens the fair as on every visit but the very first.</summary>
    private void OpenAgain()
    {
        if (!Running.IsStarted)
            Open("Room A");
        Running.JumpTo("Room A");
        Running.JumpTo(PictureBooks.Fair);
        PlayUntil(() => !Running.IsCovered);
        Running.Play(0.5f);
    }

    private static void AssertNoGap()
    {
        var places = Rides.Select(ride => ride.Transform.Position.X).Order().ToArray();
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(12, pair.Second - pair.First, 0.1f));
        Assert.True(places[0] < -12 && places[^1] > 12);
    }

    private void AssertRests(Attraction on)
    {
        AssertNoGap();
        Assert.Equal(on, Middle);
        Watch(1, () => Assert.Equal(0, on.Transform.Position.X, 0.005f));
    }
}
