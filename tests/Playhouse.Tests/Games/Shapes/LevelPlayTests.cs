using Playhouse.Gameplay;
using Playhouse.Games.Shapes;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The games with levels in their own scene, by pointer.</summary>
public sealed class LevelPlayTests : GameTests
{
    private static GameField Field => Scenes.Find<GameField>()!;

    private static DriftingPiece[] Pieces => [.. Scenes.FindAll<Shape>(), .. Scenes.FindAll<Hole>()];

    [Theory]
    [InlineData(LevelType.Colors)]
    [InlineData(LevelType.Sizes)]
    [InlineData(LevelType.Names)]
    public void Every_level_can_be_played_to_its_end(LevelType game)
    {
        Open(ShapesScenes.MainGame);
        var completed = 0;
        Field.LevelCompleteEvent.Clear();
        Field.LevelCompleteEvent.Add(field => completed = field.LevelId);
        Field.Load($"{game}");
        Assert.InRange(Field.LevelCount, 12, int.MaxValue);

        for (var level = 1; level <= Field.LevelCount; level++)
        {
            Field.StartLevel(level);
            Assert.Equal(game, Field.Level!.Type);
            while (completed < level)
            {
                FitNext(orUntil: () => completed == level);
                // What belongs together looks alike, and nothing else does.
                foreach (var piece in Pieces)
                    Assert.All(Pieces, other => Assert.Equal(piece.Matches(other), LookOf(piece) == LookOf(other)));
            }
        }

        static (string, Color, float) LookOf(DriftingPiece piece) => (piece.FormId, piece.Color, piece.Scale);
    }

    [Theory]
    [InlineData(LevelType.Colors)]
    [InlineData(LevelType.Sizes)]
    [InlineData(LevelType.Names)]
    public void What_rests_lies_beside_the_figures_of_its_scene(LevelType game)
    {
        Open(ShapesScenes.MainMenu);
        Running.Play(1);
        Running.Tap($"{game}");
        PlayUntil(() => Running.IsIn(ShapesScenes.MainGame));
        var figures = Scenes.FindAll<TouchReaction>().ConvertAll(figure =>
            (figure.SceneObject.Name, Bounds.Around(figure.SceneObject.GetAllBelow<Renderer>().Select(picture => picture.WorldBounds))));

        Assert.InRange(figures.Count, 2, 3);
        var levels = new Levels();
        levels.Load($"levels/{game}.xml".ToLowerInvariant());
        Assert.Equal("", string.Join('\n', levels.SelectMany(level => new LevelRules(level).FaultsBeside(figures))));
    }

    [Fact]
    public void From_the_wheel_a_child_plays_a_level_to_its_end_and_the_next_one_and_goes_home()
    {
        Enter(GamesType.ShapeGame);
        Running.Play(1);
        Running.Tap("Names");
        PlayUntil(() => Running.IsIn(ShapesScenes.MainGame));
        var voice = LogSounds();
        foreach (var way in (string[])["Play next", "Home"])
        {
            while (!IsComplete())
                FitNext(orUntil: IsComplete);
            PlayUntil(() => voice.Said.Last() == "praise-hooray.en" && Pointers.Enabled);
            PlayUntil(static () => Array.TrueForAll(Scenes.Find<StarsView>()!._starAnimators, static star => !star!.IsIn(StarsView.Idle)));
            Running.Tap(way);
        }
        PlayUntil(() => Running.IsIn(ShapesScenes.MainMenu));
        Assert.Equal(3, IoC.Resolve<StatisticManager>()!.GetValue(StatisticKey.NamesLevel));
        GoHome();
        AssertNothingFailed();

        static bool IsComplete() =>
            IoC.Resolve<FormManager>()!.TopForm is MainGameMenuPopup { IsLevelComplete: true, Result: GameMenuResult.None };
    }

    [Fact]
    public void Ten_pieces_have_come_within_two_and_a_half_seconds()
    {
        PlayToFullStep();
        PlayUntil(() => Pieces.Length == 10 && Scenes.FindAll<Shape>().All(shape => shape.Mode == ShapeMode.Fly), seconds: 2.5f);
    }

    [Fact]
    public void Whatever_drifts_stays_in_the_picture_and_never_gets_stuck()
    {
        PlayToFullStep();
        Scenes.Find<FieldHints>()!.Enabled = false;
        Running.Play(3);
        Assert.InRange(Pieces.Count(piece => piece.Speed > 0), 5, 10);
        Clock.Scale = 15;
        for (var window = 0; window < 40; window++)
        {
            var ways = Pieces.ToDictionary(piece => piece, piece => Rect.Around(piece.Transform.Position, default));
            for (var frame = 0; frame < 60; frame++)
            {
                Running.Frame();
                foreach (var (piece, way) in ways)
                {
                    Vector2 at = piece.Transform.Position;
                    Assert.True(MathF.Abs(at.X) < 9.6f && MathF.Abs(at.Y) < 5.4f, $"{piece} is at {at}");
                    ways[piece] = Rect.Between(Vector2.Min(way.Min, at), Vector2.Max(way.Max, at));
                }
            }
            Assert.All(ways.Where(way => way.Key.Speed > 0), way =>
                Assert.True(way.Value.Size.Length > 1, $"{way.Key} trembles at {way.Value}"));
        }
    }

    [Fact]
    public void A_shape_that_is_taken_sounds_in_the_same_frame()
    {
        Open(ShapesScenes.MainGame);
        PlayUntil(() => Field.FindPair() is { Shape.Mode: ShapeMode.Fly });
        Running.Press(At(Field.FindPair()!.Value.Shape.Transform.Position));
        Running.Frame();
        Assert.Contains(Scenes.FindAll<AudioPlayer>(), player => player is { IsPlaying: true, AudioClip.Name: "pick-up" });
    }

    [Fact]
    public void The_biggest_shape_snaps_too_once_its_middle_is_over_its_hole()
    {
        Open(ShapesScenes.MainGame);
        Field.Load("Sizes");
        Field.StartLevel(1);
        PlayUntil(() => Pieces.Length == Field.Step!.Count && Scenes.FindAll<Shape>().All(shape => shape.Mode == ShapeMode.Fly));
        var shape = Scenes.FindAll<Shape>().MaxBy(shape => shape.Scale)!;
        var hole = Scenes.FindAll<Hole>().Single(shape.Matches);
        var edge = hole.Transform.Position + (0, hole.mSprite!.WorldBounds.Size.Y / 2 - 0.2f, 0);
        Running.Drag(At(shape.Transform.Position), At(edge));
        Assert.Same(hole, shape.Hole);
    }

    [Fact]
    public void Shapes_that_drift_along_on_each_other_part()
    {
        PlayToFullStep();
        PlayUntil(() => Pieces.Length == 10 && Scenes.FindAll<Shape>().All(shape => shape.Mode == ShapeMode.Fly));
        var (one, other) = (Scenes.FindAll<Shape>()[0], Scenes.FindAll<Shape>()[1]);
        one.Transform.Position = (0, 0, 0);
        other.Transform.Position = (0.3f, 0, 0);
        (one.Direction, one.Speed) = (other.Direction, other.Speed) = ((1, 0), 0.6f);

        Running.Play(1.5f);
        Assert.InRange(Vector2.Distance(one.Transform.Position, other.Transform.Position), 1.5f, 2.5f);
        Assert.Equal(((-1, 0), (1, 0)), (one.Direction, other.Direction));
    }

    [Fact]
    public void While_the_child_does_what_the_hand_has_shown_all_else_waits()
    {
        PlayToFullStep();
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha == 1, seconds: 20);
        Running.Play(2.5f);
        Shape? shown = null;
        PlayUntil(() => (shown = Scenes.FindAll<Shape>().Find(shape => (FieldRig.PixelOf(shape) - hand.Position).Length < 1)) != null);
        var places = Pieces.Where(piece => piece != shown).ToDictionary(piece => piece, piece => piece.Transform.Position);

        Running.Carry(At(shown!.Transform.Position), (960, 60));
        Running.Play(2);
        Assert.All(places, piece => Assert.Equal(piece.Value, piece.Key.Transform.Position));

        Running.Release();
        Running.Play(1);
        Assert.Contains(places, piece => piece.Value != piece.Key.Transform.Position);
    }

    [Fact]
    public void The_hand_leaves_a_shape_on_which_another_has_come_to_lie()
    {
        PlayToFullStep();
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha == 1, seconds: 20);
        var shapes = Scenes.FindAll<Shape>();
        Shape? shown = null;
        PlayUntil(() => (shown = shapes.Find(IsUnderHand)) != null);
        var other = shapes.Find(shape => shape != shown)!;
        (other.Transform.Position, other.RenderOrder) = (shown!.Transform.Position + (0.3f, 0, 0), 40);

        PlayUntil(() => shapes.Exists(shape => shape != shown && IsUnderHand(shape)));

        bool IsUnderHand(Shape shape) => (FieldRig.PixelOf(shape) - hand.Position).Length < 1;
    }

    [Fact]
    public void Drifting_pieces_make_no_garbage()
    {
        PlayToFullStep();
        Running.Play(8);
        AssertNoSteadyGarbage(5);
    }

    /// <summary>The last one of the last level, with ten pieces that drift.</summary>
    private void PlayToFullStep()
    {
        Open(ShapesScenes.MainGame);
        Field.StartLevel(Field.LevelCount);
        while (Field.Step!.Count < 10)
            FitNext(orUntil: () => Field.Step!.Count == 10);
    }

    [Fact]
    public void Two_shapes_are_described_at_once_and_end_the_narrators_line()
    {
        Open(ShapesScenes.MainGame);
        var narrator = Scenes.Find<Narrator>()!;
        PlayUntil(() => narrator.IsSpeaking && Scenes.FindAll<Shape>().Count > 1);
        var (audio, shapes, isStillTalking) = (Scenes.Find<ShapeAudio>()!, Scenes.FindAll<Shape>(), new List<bool>());

        audio.PlayShapeSound(shapes[0], Tell);
        Running.Play(0.2f);
        Assert.False(narrator.IsSpeaking);
        audio.PlayShapeSound(shapes[1], Tell);
        Running.Play(0.1f);
        var voice = IoC.Resolve<AudioManager>(AudioManager.Voice)!.SceneObject;
        Assert.Equal([$"{shapes[0].ColorId}-en", $"{shapes[1].ColorId}-en"],
            voice.GetAllBelow<AudioPlayer>().Where(player => player.IsPlaying).Select(player => player.AudioClip!.Name));

        PlayUntil(() => !audio.IsPlay);
        Assert.Equal([true, false], isStillTalking);

        void Tell() => isStillTalking.Add(audio.IsPlay);
    }

    [Theory]
    [InlineData("Close")]
    [InlineData("Replay")]
    public void A_pause_at_any_moment_keeps_no_level_from_its_end(string wayOn)
    {
        foreach (var play in Moments)
        {
            Open(ShapesScenes.MainGame);
            var completions = 0;
            Field.LevelCompleteEvent.Add(_ => completions++);
            play();
            Running.Back();
            PlayUntil(() => Pointers.Enabled);
            Running.ReleaseAll();
            Running.Play(1.5f);
            Running.Tap(wayOn);
            PlayUntil(() => Pointers.Enabled);
            while (completions == 0)
                FitNext(orUntil: () => completions > 0);
            Running.Play(2);
            Assert.Equal(1, completions);
        }
    }

    [Fact]
    public void Leaving_at_any_moment_leaves_nothing() => AssertLeavesNothing(ShapesScenes.MainGame, Moments);

    /// <summary>Pieces appear; one is held; one snaps in and is described.</summary>
    private Action[] Moments =>
    [
        () => PlayUntil(() => Scenes.FindAll<Shape>().Any(shape => shape.Mode == ShapeMode.Appear)),
        () =>
        {
            PlayUntil(() => Field.FindPair() is { Shape.Mode: ShapeMode.Fly });
            Running.Carry(At(Field.FindPair()!.Value.Shape.Transform.Position), (960, 300));
        },
        () => FitNext(orUntil: () => false),
    ];

    private void FitNext(Func<bool> orUntil)
    {
        PlayUntil(() => orUntil() || Field.FindPair() is { Shape.Mode: ShapeMode.Fly });
        if (orUntil())
            return;
        var (shape, hole) = Field.FindPair()!.Value;
        Running.Carry(At(shape.Transform.Position), At(hole.Transform.Position));
        Running.Move(At(hole.Transform.Position), seconds: 0.1f);
        Running.Release();
        PlayUntil(() => shape.Mode != ShapeMode.Drag);
    }
}
