using Playhouse.Games.MagicSchool;
using Playhouse.Services;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Plays the wands' room with a finger that wobbles and hurries.</summary>
public sealed class WandsRoomTests : RoomTests
{
    private const string Room = "MagicWands";

    private static PathLine? Shape => Scenes.Find<PathLine>();

    private static bool IsAgainShown => Scenes.Find("Again") is { ActiveInTree: true };

    [Fact]
    public void Three_wands_in_a_row_are_earned_from_the_wheel_and_back()
    {
        Running.Start();
        GameDataPrefs.HasShownStartScene = true;
        Enter(GamesType.MagicSchool);
        Running.Press("Arrow right");
        PlayUntil(() => CameraX > 15.5f);
        Running.Release();
        Running.Tap("hall-door-wands");

        foreach (var wand in (string[])["green", "red-wand", "green"])
        {
            Pick($"magic-wand-{wand}");
            for (var shape = 0; shape < 3; shape++)
                Draw();
            Assert.Equal($"magic-wand-{wand}", Scenes.Find<HeldWand>()!._picture.Sprite?.Name);
            PlayUntil(() => IsAgainShown, seconds: 25);
            Running.Play(1.5f);
            Running.Tap("Again");
        }

        PlayUntil(() => Scenes.Find("magic-wand-green") is { ActiveInTree: true });
        Assert.Equal((2, 1), (CountOf("MagicWandGreen"), CountOf("MagicWandRedWand")));
        GoHome();
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("cloud")]
    [InlineData("drop")]
    [InlineData("fish")]
    [InlineData("flower")]
    [InlineData("heart")]
    [InlineData("moon")]
    [InlineData("mushroom")]
    [InlineData("star")]
    public void A_shape_is_completed_either_way_round_in_one_stroke_or_five(string name)
    {
        Open(Room);
        var drawing = Scenes.Find<Drawing>()!;
        var shape = drawing._paths.Single(path => path.SceneObject.Name == $"Shape {name}");
        drawing._paths = [shape, shape, shape];
        var completed = 0;
        drawing.CompleteShape.Add(() => completed++);

        Pick("magic-wand-blue");
        Draw(way: 1, strokes: 1);
        Draw(way: -1, strokes: 1);
        Draw(way: -1, strokes: 5);

        Assert.Equal(3, completed);
    }

    [Fact]
    public void Leaving_in_a_stroke_in_the_demonstration_or_in_the_ending_leaves_nothing() => AssertLeavesNothing(Room,
        () =>
        {
            Pick("magic-wand-pink");
            Trace(share: 0.4f);
        },
        () =>
        {
            Pick("magic-wand-cyan");
            Running.Play(1.5f);
            Running.Tap("Hint");
            Running.Play(2.5f);
        },
        () => PlayEnding(seconds: 2),
        () => PlayEnding(seconds: 5),
        () => PlayEnding(seconds: 8),
        () => PlayEnding(seconds: 12.5f));

    [Fact]
    public void Left_at_any_moment_it_opens_with_a_fresh_round_and_a_stored_wand_counts_once()
    {
        Open(Room);
        Pick("magic-wand-orange");
        PlayUntil(() => Shape != null);
        Running.Play(1.4f);
        Trace(share: 0.4f);
        LeaveAndReturn(earned: 0);

        foreach (var (seconds, earned) in ((float, int)[])[(3, 0), (9, 1), (12.3f, 2), (13.1f, 3)])
        {
            PlayEnding(seconds);
            LeaveAndReturn(earned);
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(2)]
    public void The_hint_button_brings_the_hand_also_early_and_when_the_finger_slips(float seconds)
    {
        Open(Room);
        Pick("magic-wand-green");
        PlayUntil(() => Shape != null);
        Running.Play(1.4f);
        Draw();
        PlayUntil(() => Shape != null);
        Running.Play(seconds);

        Running.Drag((1800, 975), (1830, 975));
        Running.Play(2);

        Assert.True(Scenes.Find<Drawing>()!._tutorialFinger._hand.Alpha > 0);
    }

    [Fact]
    public void A_long_stroke_makes_no_garbage()
    {
        Open(Room);
        Pick("magic-wand-green");
        PlayUntil(() => Shape != null);
        Running.Play(1.4f);
        Trace(share: 0.2f);
        var (path, share) = (Shape!._path, 0.2f);
        AssertNoSteadyGarbage(2, () => Running.Move(TracingFinger.PlaceAt(path, share += 0.003f), seconds: 0));
    }

    private void LeaveAndReturn(int earned)
    {
        ComeAgain();
        Assert.Equal(earned, CountOf("MagicWandOrange"));
        Assert.Null(Shape);
    }

    private void PlayEnding(float seconds)
    {
        Pick("magic-wand-orange");
        for (var shape = 0; shape < 3; shape++)
            Draw();
        Running.Play(seconds);
    }

    /// <summary>Waits for the next shape, draws it whole, and waits until it has gone.</summary>
    private void Draw(int way = 1, int strokes = 1)
    {
        PlayUntil(() => Shape != null);
        Running.Play(1.4f);
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            Trace((float)way / strokes, start: way * stroke / (float)strokes);
            Running.Release();
        }
        PlayUntil(() => Shape is null or { Transform.Scale.X: < 0.5f }, seconds: 4);
    }

    /// <summary>Leaves the finger down.</summary>
    private void Trace(float share, float start = 0)
    {
        var places = TracingFinger.Trace(Shape!._path, start, share);
        Running.Press(places[0]);
        foreach (var place in places[1..])
            Running.Move(place, seconds: 0);
    }
}
