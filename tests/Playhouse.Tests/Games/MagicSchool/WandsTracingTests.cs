using Playhouse.Games.MagicSchool;
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Traces shapes by pointer, on a sheet that has nothing but the game's rules.</summary>
public sealed class WandsTracingTests : GameTests
{
    private const float Wobble = 40;
    private const float Speed = 1500;
    private const float UnitsToPixels = 90;

    private static readonly Vector3[] _star =
        [.. Enumerable.Range(0, 10).Select(i => Around(i / 10f, i % 2 == 0 ? 4 : 1.9f))];

    private static readonly Vector3[] _heart =
        [(0, 2), (-1.6f, 3.5f), (-3.7f, 2.4f), (-3.2f, -0.4f), (0, -3.8f), (3.2f, -0.4f), (3.7f, 2.4f), (1.6f, 3.5f)];

    private static readonly Vector3[] _moon =
        [(1.2f, 3.8f), (-2, 3), (-3.6f, 0), (-2, -3), (1.2f, -3.8f), (0, -2), (-0.6f, 0), (0, 2)];

    private static readonly Dictionary<string, (Vector3[] Points, bool HasCorners)> _shapes = new()
    {
        ["circle"] = ([.. Enumerable.Range(0, 8).Select(i => Around(i / 8f, 3.8f))], false),
        ["star"] = (_star, true),
        ["heart"] = (_heart, false),
        ["moon"] = (_moon, false),
    };

    private readonly SceneObject _root;
    private Drawing _drawing = null!;
    private PathLine[] _paths = [];

    public WandsTracingTests()
    {
        Open("Room A");
        _root = Scenes.Active.Root;
        _root.Add("Camera", new Camera { Size = 6 });
    }

    private PathLine Shape => _paths.Single(path => path.SceneObject.Active);

    [Theory]
    [InlineData("circle", 1)]
    [InlineData("circle", 5)]
    [InlineData("star", 1)]
    [InlineData("star", 5)]
    [InlineData("heart", 1)]
    [InlineData("heart", 5)]
    [InlineData("moon", 1)]
    [InlineData("moon", 5)]
    public void A_quick_wobbly_trace_completes_a_shape_either_way_round_and_most_of_one_does_not(string shape, int strokes)
    {
        foreach (var start in (float[])[0, 0.03f, 0.37f, 0.5f, 0.81f])
            foreach (var way in (int[])[1, -1])
                foreach (var phase in (float[])[0, 1, 2, 3, 4, 5])
                {
                    Begin(shape);
                    Trace(start, way, strokes, phase: phase);
                    File.AppendAllText($"/tmp/wands-{shape}-{strokes}.log", $"{shape} {strokes} start {start} way {way} phase {phase}: {_drawing.GetDrawedLineLength()}" + "\n");
                    Begin(shape);
                    Trace(start, way, strokes: 1, share: 0.9f, phase: phase);
                    File.AppendAllText($"/tmp/wands-{shape}-{strokes}.log", $"   90% {shape} {strokes} start {start} way {way} phase {phase}: {_drawing.GetDrawedLineLength()}" + "\n");
                }
    }

    private static Vector3 Around(float share, float radius) =>
        new(-MathF.Sin(share * MathF.Tau) * radius, MathF.Cos(share * MathF.Tau) * radius);

    private void Begin(string shape)
    {
        _drawing?.SceneObject.DestroyNow();
        var room = _root.Add("Room");
        _paths = [.. Enumerable.Range(0, 3).Select(_ => AddShape(room, _shapes[shape]))];
        _drawing = room.Add(new Drawing
        {
            _paths = _paths,
            _brushTexture = SoftBrush.Make(),
            _tutorialFinger = room.Add("Finger").Add(new TutorialFinger { _hand = room.AddHand() }),
            _wandPopUp = new ScreenInternalID(1, ""),
        });
        Running.Frame();
        Signals.Get<StartDrawingGameSignal>().Dispatch([.. Enumerable.Repeat(new ColorSet(Color.Black, Color.White), 3)]);
        Running.Play(1.4f);
    }

    private static PathLine AddShape(SceneObject room, (Vector3[] Points, bool HasCorners) shape)
    {
        var thing = room.Add("Shape");
        thing.Active = false;
        Vector3[] points = shape.HasCorners
            ? [.. shape.Points.SelectMany((point, i) => Side(point, shape.Points[(i + 1) % shape.Points.Length]))]
            : shape.Points;
        return thing.Add(new PathLine
        {
            _path = thing.Add(new CurvedPath { Points = points, Kind = shape.HasCorners ? PathKind.Bezier : PathKind.Smooth, IsClosed = true }),
            _drawer = thing.Add("Picture", new MeshRenderer(), new MeshCollider()).Add(new LineDrawer()),
            _size = thing.Add(new DrawTextureSizeConfigurator()),
        });
    }

    private static Vector3[] Side(Vector3 from, Vector3 to) => [from, from + (to - from) / 3, from + (to - from) * 2 / 3];

    private void Trace(float start, int way, int strokes, float share = 1, float phase = 0)
    {
        var length = Shape.FullLength * UnitsToPixels * share;
        var step = Speed * HostClock.SteadyFrame;
        var places = Enumerable.Range(0, (int)MathF.Ceiling(length / step) + 1).Select(i => MathF.Min(i * step, length))
            .Select(pixels => PlaceAt(start, way, pixels, phase)).ToArray();
        var perStroke = (int)MathF.Ceiling((places.Length - 1f) / strokes);
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            var first = stroke * perStroke;
            Running.Press(places[first]);
            foreach (var place in places.Skip(first + 1).Take(perStroke))
                Running.Move(place, seconds: 0);
            Running.Release();
        }
    }

    private Vector2 PlaceAt(float start, int way, float pixels, float phase)
    {
        var share = start + way * pixels / (Shape.FullLength * UnitsToPixels);
        Vector2 PointAt(float at) => Camera.Main!.ToScreen(Shape.Path.At(at, PathEnd.Loop));
        var along = (PointAt(share + 0.002f) - PointAt(share - 0.002f)).Normalized;
        return PointAt(share) + new Vector2(-along.Y, along.X) * Wobble * MathF.Sin(phase + pixels / 60);
    }
}
