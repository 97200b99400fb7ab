using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The rules of the endless game on a bare host.</summary>
public sealed class ExtraFieldTests : IDisposable
{
    private const float Fast = 20;

    private readonly TestHost _host = new();
    private int _lost;

    public void Dispose() => _host.Dispose();

    private Shape[] Shapes => [.. _host.Root.GetAllBelow<Shape>()];
    private Hole[] Holes => [.. _host.Root.GetAllBelow<Hole>()];

    [Fact]
    public void Each_shape_falls_for_a_hole_of_its_own_and_takes_it_along_when_it_is_lost()
    {
        Begin(new() { StartSpeed = 0.5f, StartHolesCount = 2, StartSpawnPeriod = 1 });
        _host.Play(1.7f);
        Assert.Equal(2, Shapes.Length);
        Assert.All(Shapes, shape => Assert.True(shape.Matches(shape.Hole!) && shape.Hole!.Shape == shape));

        var (lost, hole) = (Shapes[0], Shapes[0].Hole!);
        lost.Speed = Fast;
        _host.Play(0.9f);

        Assert.Equal((1, ShapeMode.Disappear), (_lost, lost.Mode));
        Assert.True(hole.Shape != lost && Holes.Length == 2);
    }

    [Fact]
    public void In_a_hole_that_was_meant_for_another_shape_the_two_change_holes()
    {
        var field = Begin(new() { StartFormCount = 1, StartColorCount = 1, StartSpeed = 0.5f, StartHolesCount = 2, StartSpawnPeriod = 1 });
        _host.Play(1.7f);
        var (first, second) = (Shapes[0], Shapes[1]);
        var (firstHole, secondHole) = (first.Hole!, second.Hole!);
        var fits = 0;
        field.ShapeFixedEvent.Add(_ => fits++);

        FieldRig.Fit(first, secondHole);

        Assert.Equal((1, ShapeMode.Fix), (fits, first.Mode));
        Assert.Equal((secondHole, firstHole), (first.Hole, second.Hole));
        Assert.Equal((first, second), (secondHole.Shape, firstHole.Shape));
    }

    [Fact]
    public void The_game_grows_by_its_steps_as_far_as_its_lists_go()
    {
        var changes = new List<int>();
        var field = Begin(new()
        {
            StartSpeed = 0.1f,
            StartFormCount = 1,
            StartHolesCount = 1,
            StartSpawnPeriod = 1,
            _items =
            [
                new() { Id = 2, FormCountDelta = 1, HoleCountDelta = 1 },
                new() { Id = 3, FormCountDelta = 5, ColorCountDelta = 5, HoleCountDelta = -1, SpawnPeriodDelta = -5 },
            ],
        });
        field.FormCountChangeEvent.Add(changed => changes.Add(changed.ShapeFormCount));

        _host.Play(1);
        Assert.Equal((1, 1), (Shapes.Length, Holes.Length));
        _host.Play(1);
        Assert.Equal((2, 2), (Shapes.Length, Holes.Length));
        _host.Play(2);

        Assert.Equal([2], changes);
        Assert.Equal(2, Holes.Length);
        Assert.InRange(Shapes.Length, 10, 13);
    }

    [Fact]
    public void A_missing_template_costs_only_its_own_pieces()
    {
        var field = Begin(new() { StartSpawnPeriod = 0 }, "nowhere", "nowhere");
        _host.Play(1);
        Assert.Equal((0, 0), (Shapes.Length, Holes.Length));

        field.mFormIds = new() { _items = ["circle"] };
        field.StartGame();
        _host.Play(1);
        Assert.NotEmpty(Shapes);
    }

    [Fact]
    public void However_often_it_is_started_one_game_runs()
    {
        var field = Begin(new() { StartSpeed = 0.1f, StartSpawnPeriod = 1 });
        for (var start = 0; start < 4; start++)
        {
            field.StartGame();
            _host.Play(0.3f);
        }
        _host.Play(2);
        Assert.Equal((3, 2), (Shapes.Length, Holes.Length));
    }

    [Fact]
    public void In_a_pause_nothing_falls_and_nothing_comes()
    {
        var field = Begin(new() { StartSpeed = 0.5f, StartSpawnPeriod = 1 });
        _host.Play(1);
        var shape = Shapes.Single();
        var height = shape.Transform.Position.Y;

        field.Pause();
        _host.Play(5);
        Assert.Equal(shape, Shapes.Single());
        Assert.Equal(height, shape.Transform.Position.Y, 0.02f);

        field.Continue();
        _host.Play(1.5f);
        Assert.True(Shapes.Length > 1 && shape.Transform.Position.Y < height);
    }

    private ExtraGameField Begin(ExtraGameEvolution evolution, params string[] forms)
    {
        Layers.Define();
        var camera = new Camera();
        _host.Root.Add("Camera", camera);
        var field = new ExtraGameField
        {
            mFormIds = new() { _items = forms is [] ? ["circle", "square"] : [.. forms] },
            mColors = new() { _items = [Color.White, Color.Black] },
            mEvolution = evolution,
            SpawnPoints = [(-6, 4), (-3, 4), (0, 4), (3, 4), (6, 4)],
            HolePoints = [(-4, 0), (0, 0), (4, 0)],
        };
        field.ShapeLostEvent.Add(_ => _lost++);
        FieldRig.AddPieces(_host.Root, field);
        _host.Root.AddTouch(camera);
        _host.Root.Add(new SceneObject("Field", field, new BoxCollider { Size = (20, 2), Offset = (0, -5) }) { Layer = Layers.ShapeWalls });
        return field;
    }
}
