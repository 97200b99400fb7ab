using Director;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PictureStripTests : GameTests
{
    public PictureStripTests()
    {
        Running.Games = [ColoringByTaskGame.Module];
        Open("ColoringByCode");
        PlayUntil(() => Row.IsRunning);
    }

    private static ScrollView Row => Scenes.Find<ScrollView>()!;

    private static IEnumerable<string> Shown =>
        Scenes.FindAll<ColoringMenuItemVisualization>().Select(item => item._spriteRenderer!.Sprite!.Name);

    private static string Ways => string.Concat(Scenes.FindAll<ColoringSelectStrategy>()
        .Select(way => way.SceneObject.Find("Glow")!.Active ? 'x' : '-'));

    [Fact]
    public void A_painted_picture_hangs_colored_where_the_row_was_left()
    {
        Assert.Equal(12, Shown.Count(name => name.EndsWith("-icon", StringComparison.Ordinal)));

        Running.Wheel((960, 500), -4);
        Running.Play(1);
        var left = Row.HorizontalShare;
        Assert.InRange(left, 0.3f, 0.6f);
        Running.Tap("frog");
        var painter = new PaintingChild(Running);
        painter.WaitForPicture();
        painter.Paint();
        Running.Tap(Corner.Button);
        PlayUntil(() => Scenes.Find<ScrollView>() != null);
        Running.Play(0.5f);

        Assert.Equal(left, Row.HorizontalShare, 0.001f);
        Assert.Equal("frog-icon-colored", Assert.Single(Shown, name => name.EndsWith("-colored", StringComparison.Ordinal)));
    }

    [Fact]
    public void Under_a_slow_touchpad_the_row_goes_on_without_jerks_and_does_not_creep_up_to_its_end()
    {
        var ways = new List<float>();
        while (ways.Count < 240)
        {
            var at = Row.Content!.AnchoredPosition.X;
            Running.Enqueue(new PointerInput(PointerInputKind.Wheel, 0, (960, 500), Wheel: (0, -0.1f)));
            Running.Frame();
            ways.Add(at - Row.Content.AnchoredPosition.X);
        }

        Assert.Equal(1, Row.HorizontalShare, 0.001f);
        Assert.InRange(ways.Max(), 50, 100);
        Assert.InRange(ways.Count(static way => way is > 0 and < 3), 0, 5);
    }

    [Fact]
    public void A_screen_that_fails_leads_back_to_the_row()
    {
        ScreenTransition.instance!.LeadTo("nowhere");
        PlayUntil(() => Scenes.Find<ScrollView>() == null);
        PlayUntil(() => Scenes.Find<ScrollView>() != null && ScreenTransition.instance!._cover.Alpha == 0);
        Assert.Contains("nowhere", Assert.Single(Running.Host.Errors), StringComparison.Ordinal);
    }

    [Fact]
    public void A_tap_that_slides_a_little_opens_a_picture_and_a_swipe_does_not()
    {
        Running.Drag((1000, 500), (800, 500));
        Running.Play(1);
        Assert.NotNull(Scenes.Find<ScrollView>());
        // Lifted elsewhere, it is no tap.
        Running.Drag((1000, 500), (990, 60));
        Running.Play(1);
        Assert.NotNull(Scenes.Find<ScrollView>());
        // Nor is it one when the window loses the focus.
        Running.Press((1000, 500));
        Host.Current.Focus(false);
        Host.Current.Focus(true);
        Running.Release();
        Running.Play(1);
        Assert.NotNull(Scenes.Find<ScrollView>());
        Running.Drag((1000, 500), (970, 560));
        new PaintingChild(Running).WaitForPicture();
    }

    [Fact]
    public void Of_two_pictures_that_are_tapped_at_once_the_first_one_opens()
    {
        Running.Press("chick", finger: 1);
        Running.Press("pig", finger: 2);
        Running.ReleaseAll();
        Assert.False(Scenes.Find("pig")!.Get<Button>()!.Enabled);
        new PaintingChild(Running).WaitForPicture();
        Assert.Equal(0, PrefsKeyData.Picture.ReadNumber());
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_follows_the_hand_comes_to_the_last_white_picture()
    {
        var pictures = Scenes.FindAll<ColoringMenuItemVisualization>();
        pictures.Skip(1).ToList().ForEach(picture => picture._prefsFilter.SetCondition(true));
        var white = pictures[0].SceneObject.Name;
        Running.Wheel((960, 500), -8);
        Running.Play(1);

        new Follower(Running).Play(60, until: () => Scenes.Find<ScrollView>() == null);

        new PaintingChild(Running).WaitForPicture();
        Assert.Contains(white, Scenes.Find<LivingPicture>()!.SceneObject.Name, StringComparison.Ordinal);
    }

    [Fact]
    public void Only_the_chosen_way_to_play_shines_and_is_named()
    {
        var voice = LogSounds();
        Assert.Equal("x----", Ways);
        Running.Tap("Way minus");
        Assert.Equal("---x-", Ways);
        Running.Tap("Way letters");
        Assert.Equal(("-x---", 1), (Ways, PrefsKeyData.Strategy.ReadNumber()));
        PlayUntil(() => voice.Said.Contains("choice-letters.en"));
    }

    [Fact]
    public void The_row_nudges_until_a_finger_takes_it_and_there_are_hills_everywhere()
    {
        Running.Play(2);
        Assert.True(Row.HorizontalShare > 0.01f);
        foreach (var (from, to) in ((int, int)[])[(1800, 100), (100, 1800)])
            for (var i = 0; i < 8; i++)
            {
                Running.Drag((from, 300), (to, 300));
                for (var frame = 0; frame < 20; frame++)
                {
                    Running.Frame();
                    AssertHills();
                }
            }
        Running.Play(2);
        Assert.Equal(0, Row.HorizontalShare, 0.001f);
    }

    [Fact]
    public void The_row_is_not_remembered_where_a_nudge_had_moved_it_to()
    {
        for (var visit = 0; visit < 3; visit++)
        {
            Assert.Equal(0, Row.HorizontalShare, 0.001f);
            PlayUntil(() => Row.HorizontalShare > 0.02f);
            Running.Tap("pig");
            new PaintingChild(Running).WaitForPicture();
            Running.Tap(Corner.Button);
            PlayUntil(() => Scenes.Find<ScrollView>() != null);
            Running.Play(0.5f);
        }
    }

    [Theory]
    [InlineData("sheep")]
    [InlineData("windmill")]
    public void What_lives_on_the_hills_answers_a_touch_and_leaves_drags_to_the_row(string thing)
    {
        Running.Press(thing);
        Assert.True(Scenes.Find(thing)!.Get<TouchReaction>()!.Voice.IsPlaying);
        Running.Move((100, 200));
        Running.Release();
        Assert.True(Row.HorizontalShare > 0.05f);
    }

    private static void AssertHills()
    {
        var hills = Scenes.Find<ScrollableItem>()!.Children;
        Assert.InRange(hills[0].Position.X, -100, -6.6f);
        Assert.InRange(hills[^1].Position.X, 6.6f, 100);
    }
}
