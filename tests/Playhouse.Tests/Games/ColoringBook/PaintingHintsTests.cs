using Playhouse.Gameplay;
using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class PaintingHintsTests : DrawingSceneTests
{
    private static readonly PageConfig _fox = BookSection.All[0].Pages[0];

    private static HintHand Hand => Scenes.Find<HintHand>()!;

    [Theory]
    [InlineData("Brush")]
    [InlineData("Pencil")]
    [InlineData("MagicStick")]
    [InlineData("Stickers")]
    public void Whoever_does_as_the_hand_does_paints_where_it_was(string tool)
    {
        OpenPage(_fox);
        Running.Tap(tool);
        var places = WatchHand();
        Assert.DoesNotContain(places, IsPainted);

        Running.Press(places[0]);
        foreach (var place in places)
            Running.Move(place, seconds: HostClock.SteadyFrame);
        Running.Release();
        Running.Play(0.5f);

        // Without a window there is nothing to see of a sticker.
        Assert.NotEqual(0, Canvas.Sheet!.Version);
        Assert.All(places, place => Assert.True(IsPainted(place) || tool == "Stickers", $"{place} is white"));
    }

    [Fact]
    public void The_hand_comes_back_later_each_time_and_not_to_a_finger_that_is_down()
    {
        OpenPage(_fox);
        Running.Press((600, 900));
        Running.Play(7);
        Assert.Equal(0, Hand.Alpha);
        Running.Release();

        var pauses = new List<float>();
        for (var time = 0; time < 3; time++)
        {
            var rest = Clock.Time;
            PlayUntil(() => Hand.Alpha > 0, seconds: 60);
            pauses.Add(Clock.Time - rest);
            PlayUntil(() => Hand.Alpha == 0);
        }

        Assert.InRange(pauses[0], 5, 8);
        Assert.Equal(pauses.Order(), pauses);
    }

    [Theory]
    [InlineData("dabs", true)]
    [InlineData("rests", true)]
    [InlineData("draws", false)]
    [InlineData("chooses", false)]
    public void Whoever_goes_on_without_drawing_is_shown_how_and_nobody_else(string deed, bool isHelped)
    {
        OpenPage(_fox);
        var wasSeen = false;
        Vector2 place = deed.StartsWith("chooses") ? (1850, 780) : (600, 900);
        for (var time = 0; time < 10; time++)
        {
            Running.Press(place);
            Running.Move(place + (deed == "draws" ? 200 : 20, 0), seconds: deed == "rests" ? 10 : 0.3f);
            Running.Release();
            Running.Play(1);
            wasSeen |= Hand.Alpha > 0;
        }
        Assert.Equal(isHelped, wasSeen);
    }

    [Fact]
    public void Whoever_has_seen_the_hand_in_pauses_is_shown_after_a_few_dabs_all_the_same()
    {
        OpenPage(_fox);
        for (var time = 0; time < 3; time++)
            WatchHand();
        PlayUntil(() => Hand.Alpha == 0);
        for (var dab = 0; dab < 5; dab++)
        {
            Running.Tap((600, 900));
            Running.Play(0.8f);
        }
        Assert.NotEqual(0, Hand.Alpha);
    }

    [Fact]
    public void The_fox_is_painted_before_the_sky()
    {
        OpenPage(_fox);
        var sheet = Canvas.Sheet!;
        var spot = WhiteSpot.Find(sheet)!.Value;
        var area = sheet.Areas[(int)spot.Middle.X, (int)spot.Middle.Y];
        Assert.DoesNotContain(Enumerable.Range(0, sheet.Paint.Height), y => sheet.Areas[0, y] == area);
    }

    [Fact]
    public void When_nothing_is_white_any_more_it_shows_the_way_out()
    {
        OpenPage(BlankPage);
        Running.Tap("MagicStick");
        Running.Tap((900, 500));

        Assert.Contains(Scenes.Find("Done")!.Rect.WorldBounds.Center, WatchHand().Select(place => (Vector3)place));
    }

    /// <summary>Waits for the hand, and tells where it points in each frame until it fades.</summary>
    private List<Vector2> WatchHand()
    {
        PlayUntil(() => Hand.Alpha == 1);
        var places = new List<Vector2>();
        for (; Hand.Alpha == 1; Running.Frame())
            places.Add(Hand.Position);
        return places;
    }
}
