using Playhouse.Games.Cars;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What the road of a race is laid of, and the air above it.</summary>
public sealed class RoadTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("-50", "01")]
    [InlineData("4", "01")]
    [InlineData("16", "12")]
    [InlineData("16 24 16", "12")]
    [InlineData("26 14", "01")]
    [InlineData("-300 4", "01")]
    [InlineData("4 36", "34")]           // a long frame that skips a piece
    [InlineData("4 999", "34")]
    public void The_two_pieces_around_the_nearest_seam_are_on(string way, string on)
    {
        var pieces = Enumerable.Range(0, 5).Select(i => _host.Root.Add($"{i}", new TrackPiece())).ToArray();
        var row = new PieceRow(pieces, start: 0, length: 10);

        foreach (var x in way.Split(' '))
            row.Follow(float.Parse(x));

        Assert.Equal(on, string.Concat(pieces.Where(piece => piece.Active).Select(piece => piece.Name)));
    }

    [Fact]
    public void A_piece_tells_once_each_time_it_is_left_behind()
    {
        SceneObject[] pieces = [.. Enumerable.Range(0, 4).Select(i => _host.Root.Add($"{i}", new TrackPiece()))];
        var row = new PieceRow(pieces, start: 0, length: 10);
        row.Follow(8);
        var left = 0;
        pieces[0].Get<TrackPiece>()!.OnDisabledScene += () => left += pieces[0].Active ? 1 : 100;

        foreach (var x in (float[])[16, 17, 28, 36, 8, 16])
            row.Follow(x);

        Assert.Equal(2, left);
    }

    [Fact]
    public void A_laid_piece_gets_one_scenery_and_one_toy_and_nothing_else_is_made()
    {
        var made = new List<string>();
        Template[] Variants(string names) => [.. names.Select(name => new Template($"{name}", () => Make($"{name}")))];
        var piece = new TrackPiece { environmentObjects = Variants("abc"), entertainmentObjects = Variants("de") };
        var laid = _host.Root.Add("Piece", piece);

        piece.Initialize(() => made.Add("done"));
        _host.Play(0.2f);

        Assert.True(made is ["a" or "b" or "c", "d" or "e", "done"], string.Join(' ', made));
        Assert.Equal(2, laid.Transform.Children.Count);

        SceneObject Make(string name)
        {
            made.Add(name);
            return new SceneObject(name);
        }
    }

    [Theory]
    [InlineData("Wheel", TypeCheck.Name, 1)]
    [InlineData("Car", TypeCheck.Tag, 2)]
    [InlineData("Cars", TypeCheck.Layer, 1)]
    [InlineData("Cars", TypeCheck.Tag, 0)]
    public void A_relay_tells_only_of_what_it_asks_for(string target, TypeCheck check, int heard)
    {
        Layers.Define();
        var relay = new TriggerEventController { targetObject = target, typeCheck = check };
        var (entered, left) = (0, 0);
        relay.colliderEnter.Add(() => entered++);
        relay.colliderExit.Add(() => left++);
        _host.Root.Add("Gate", at: (5, 0), new BoxCollider { Size = (1, 9), IsTrigger = true }, relay);
        var body = new Body { GravityFactor = 0 };
        var car = _host.Root.Add("Taxi", new CircleCollider(), body, new SceneObject("RearWheel", new CircleCollider()) { Tag = "Car" });
        (car.Tag, car.Layer) = ("Car", ObjectLayers.Find("Cars"));
        _host.Frame();
        body.Velocity = (20, 0);

        _host.Play(1);

        Assert.Equal((heard, heard), (entered, left));
    }

    [Fact]
    public void Things_in_the_air_keep_their_distance()
    {
        SceneObject[] things = [.. "abc".Select(name => _host.Root.Add(new SceneObject($"{name}") { Active = false }))];
        _host.Root.Add("Air", new FlyingObjectsGenerator
        {
            flyingObjects = things,
            startPositionX = 100,
            spawnPositionY = 20,
            spawnPositionRangeY = 3,
            initializeOnStart = true,
        });

        _host.Frame();

        Assert.Equal([100, 140, 180], things.Select(thing => thing.Transform.Position.X));
        Assert.All(things, thing => Assert.True(thing.Active && thing.Transform.Position is { Y: >= 17 and <= 23, Z: 10 }));
    }

    [Fact]
    public void An_endless_street_lies_before_the_camera_wherever_it_goes()
    {
        var camera = _host.Root.Add("Camera", new Camera());
        SceneObject[] road = [.. Enumerable.Range(0, 2).Select(i => _host.Root.Add($"Road {i}"))];
        SceneObject[] houses = [.. Enumerable.Range(0, 2).Select(i => _host.Root.Add($"Houses {i}", at: (0, 4, 1)))];
        _host.Root.Add("Street", new StartScreenTilling
        {
            cam = camera.Get<Camera>()!,
            road = road,
            houses = houses,
            roadOffset = 100,
            housesOffset = 60,
        });

        foreach (var x in (float[])[0, 90, 180, 270, 200, 110, 20])
        {
            camera.Transform.Position = (x, 0, -10);
            // A step a frame.
            _host.Play(0.1f);
            Assert.Contains(road, tile => MathF.Abs(tile.Transform.Position.X - x) <= 50);
            Assert.Contains(houses, row => MathF.Abs(row.Transform.Position.X - x) <= 30 && row.Transform.Position is { Y: 4, Z: 1 });
        }
    }
}
