using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The endless game in its own scene, by pointer.</summary>
public sealed class ExtraPlayTests : GameTests
{
    private const float Width = 1.3f;

    private static FormManager Forms => IoC.Resolve<FormManager>()!;

    private static int Best => IoC.Resolve<StatisticManager>()!.GetValue(StatisticKey.ExtraGameBestScore);

    private static IEnumerable<Shape> Falling => Scenes.FindAll<Shape>().Where(shape => shape.Mode == ShapeMode.Fly);

    [Theory]
    [InlineData(3, 90, 115)]
    [InlineData(1.5f, 180, 400)]
    public void A_player_of_this_pace_lasts(float pace, float from, float to)
    {
        Open(ShapesScenes.ExtraGame);
        for (var game = 0; game < 4; game++)
        {
            var player = new PacedPlayer(Running, pace);
            player.PlayUntil(to);
            Assert.True(PacedPlayer.IsOver, $"Game {game} goes on after {to} s");
            Assert.InRange(player.Seconds, from, to);
            PlayUntil(() => Pointers.Enabled);
            Running.Play(1);
            Running.Tap("Replay");
            PlayUntil(() => !PacedPlayer.IsOver && Pointers.Enabled);
        }
    }

    [Fact]
    public void A_first_shape_takes_eleven_seconds_to_come_down()
    {
        OpenWithoutHand();
        PlayUntil(() => Falling.Any());
        var first = Falling.First();
        Running.Play(10.5f);
        Assert.Equal(ShapeMode.Fly, first.Mode);
        Running.Play(0.6f);
        Assert.Equal(ShapeMode.Disappear, first.Mode);
    }

    [Fact]
    public void Whoever_does_as_the_hand_does_fits_ten_before_the_game_is_over()
    {
        Open(ShapesScenes.ExtraGame);
        var fits = 0;
        Scenes.Find<ExtraGameField>()!._fitted.Add(_ => fits++);

        new Follower(Running).Play(seconds: 200, until: () => fits == 10 || PacedPlayer.IsOver);

        Assert.Equal(10, fits);
    }

    [Fact]
    public void No_heart_is_lost_while_the_hand_explains()
    {
        Open(ShapesScenes.ExtraGame);
        PlayUntil(() => Scenes.Find<HintHand>() is { Alpha: 1 });
        var falling = Falling.ToDictionary(shape => shape, shape => shape.Transform.Position);
        Running.Play(30);
        Assert.Equal(falling, Falling.ToDictionary(shape => shape, shape => shape.Transform.Position));

        Running.Tap((960, 900));
        Running.Play(0.5f);
        Assert.All(falling, shape => Assert.True(shape.Key.Transform.Position.Y < shape.Value.Y));
    }

    [Fact]
    public void While_the_child_keeps_up_every_shape_has_a_hole_and_room()
    {
        Open(ShapesScenes.ExtraGame);
        var player = new PacedPlayer(Running, pace: 1.5f);
        for (var second = 5; second < 120; second++)
        {
            player.PlayUntil(second);
            Assert.All(Falling.Where(shape => shape.Transform.Position.Y < 4), shape => Assert.NotNull(shape.Hole));
            Assert.All(Falling.Where(shape => shape.Hole != null), shape => Assert.Equal(shape.Hole!.Color, shape.Color));
            DriftingPiece[] pieces = [.. Falling, .. Scenes.FindAll<Hole>().Where(hole => hole.Mode == HoleMode.None)];
            foreach (var piece in pieces)
            {
                Assert.True(piece.mSprite!.WorldBounds.Size.X >= Width, $"{piece} is too small for a finger");
                Assert.DoesNotContain(pieces, other => other != piece && Overlap(piece, other));
            }
        }
    }

    [Fact]
    public void Two_last_hearts_that_go_at_once_end_the_game_once()
    {
        OpenWithoutHand();
        new PacedPlayer(Running, pace: 2).PlayUntil(5);
        var score = int.Parse(Scenes.Find("Score")!.GetBelow<Label>()!.Text);
        PlayUntil(() => Falling.Count() == 3);
        foreach (var shape in Falling)
            shape.Transform.Position = shape.Transform.Position.WithY(-3);
        PlayUntil(() => PacedPlayer.IsOver);
        Assert.DoesNotContain(Scenes.Find("Lives")!.GetAllBelow<Image>(Search.All), static heart => heart.Enabled);
        Assert.Equal(score, Best);

        Running.Back();
        PlayUntil(() => Pointers.Enabled, seconds: 3);
        Running.Back();
        Running.Play(1);
        Assert.True(PacedPlayer.IsOver);
        Running.Tap("Replay");
        PlayUntil(() => Forms.TopForm is ExtraGameForm && Pointers.Enabled);
        Running.Play(2);
        Assert.NotEmpty(Falling);
        AssertNothingFailed();
    }

    [Fact]
    public void Hearts_that_go_on_the_way_home_bring_no_menu_over_the_next_scene()
    {
        OpenWithoutHand();
        PlayUntil(() => Falling.Count() == 3);
        Shape[] last = [.. Falling];
        Running.Tap(Corner.Button);
        Running.Play(1);
        var opened = new List<string>();
        Forms.ActivateEvent.Add((_, form) => opened.Add(form.SceneObject.Name));

        Running.Tap("Home");
        PlayUntil(() => Forms.TopForm is ExtraGameForm);
        foreach (var shape in last)
            shape.Transform.Position = shape.Transform.Position.WithY(-4);
        PlayUntil(() => Running.IsIn(ShapesScenes.MainMenu));
        Assert.Equal([MainMenuForm.TypeName], opened);
    }

    [Fact]
    public void A_shape_in_the_hand_waits_for_the_end_of_a_pause_and_goes_with_a_new_game()
    {
        OpenWithoutHand();
        PlayUntil(() => Falling.Any(shape => shape.Transform.Position.Y < 3));
        var held = Falling.First();
        Running.Carry(At(held.Transform.Position), (960, 300));
        Running.Back();
        PlayUntil(() => Pointers.Enabled);
        Running.Release();
        Running.Play(1);
        Assert.Equal(ShapeMode.Drag, held.Mode);

        Running.Tap("Continue");
        PlayUntil(() => held.Mode == ShapeMode.Fly, seconds: 2);
        Running.Carry(At(held.Transform.Position), (960, 300));
        Running.Tap(Corner.Button, finger: 1);
        Running.Play(1);
        Running.Tap("Replay", finger: 1);
        PlayUntil(() => Forms.TopForm is ExtraGameForm && Pointers.Enabled);
        Running.Move((960, 500));
        Running.Release();
        Running.Play(4);
        Assert.All(Scenes.FindAll<Shape>(), shape => Assert.Equal(ShapeMode.Fly, shape.Mode));
    }

    [Fact]
    public void The_way_out_of_a_pause_swells_though_a_thumb_holds_the_tablet()
    {
        OpenWithoutHand();
        Running.Back();
        PlayUntil(() => Scenes.Find("Close") != null && Pointers.Enabled);
        Running.Press((12, 420));
        PlayUntil(() => Scenes.Find("Close")!.Transform.Scale.X > 1.1f);
    }

    [Fact]
    public void Leaving_at_any_moment_leaves_nothing() => AssertLeavesNothing(ShapesScenes.ExtraGame,
        () => new PacedPlayer(Running, pace: 1.5f).PlayUntil(12),
        () =>
        {
            HideHand();
            PlayUntil(() => Falling.Any(shape => shape.Transform.Position.Y < 3));
            Running.Carry(At(Falling.First().Transform.Position), (960, 300));
        },
        () =>
        {
            HideHand();
            PlayUntil(() => Scenes.FindAll<Shape>().Any(shape => shape.Mode == ShapeMode.Disappear));
            Running.Play(0.5f);
        },
        () =>
        {
            HideHand();
            PlayUntil(() => PacedPlayer.IsOver, seconds: 60);
        },
        () =>
        {
            HideHand();
            PlayUntil(() => PacedPlayer.IsOver, seconds: 60);
            Running.Play(2.5f);
        });

    /// <summary>Whoever rests sees shapes come down all the same.</summary>
    private void OpenWithoutHand()
    {
        Open(ShapesScenes.ExtraGame);
        HideHand();
    }

    private static void HideHand() => Scenes.Find<FieldHints>()!.Enabled = false;

    private static bool Overlap(DriftingPiece one, DriftingPiece other) =>
        Vector2.Distance(one.Transform.Position, other.Transform.Position) < Width;
}
