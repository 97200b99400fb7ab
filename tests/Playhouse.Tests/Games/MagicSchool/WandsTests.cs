using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Has the rules of the wands on an empty sheet, and a finger that traces shapes.</summary>
public abstract class WandsTests : GameTests
{
    private static readonly Dictionary<string, CurvedPath> _shapes = new()
    {
        ["circle"] = new() { Points = Ring(8, 3.8f, 3.8f) },
        ["star"] = new() { Points = WithCorners(Ring(10, 4, 1.9f)), Kind = PathKind.Bezier },
        ["heart"] = new()
        {
            Points = [(0, 2), (-1.6f, 3.5f), (-3.7f, 2.4f), (-3.2f, -0.4f), (0, -3.8f), (3.2f, -0.4f), (3.7f, 2.4f), (1.6f, 3.5f)],
        },
        ["moon"] = new() { Points = [(1.2f, 3.8f), (-2, 3), (-3.6f, 0), (-2, -3), (1.2f, -3.8f), (0, -2), (-0.6f, 0), (0, 2)] },
    };

    protected WandsTests()
    {
        Open("Room A");
        Scenes.Active.Root.Add("Camera", new Camera { Size = 6 });
    }

    private protected static ColorSet[] Colors { get; } =
        [.. Enumerable.Repeat(new ColorSet(LineColor: new Color32(200, 100, 50), DotsColor: Color.White), 3)];

    private protected Drawing Drawing { get; private set; } = null!;

    private protected PathLine Shape => Drawing._paths.Single(path => path.SceneObject.Active);

    private protected Bitmap Picture => (Bitmap)Shape.Drawer.Get<MeshRenderer>()!.Material!.GetTexture("_MainTex")!;

    private protected int PaintedPixels => Picture.Pixels.ToArray().Count(pixel => pixel.A > 0);

    private protected void MakeSheet(string shape = "circle", float tutorialBegin = 0.1f)
    {
        var sheet = Scenes.Active.Root.Add("Sheet");
        Drawing = sheet.Add(new Drawing
        {
            _paths = [.. Enumerable.Range(0, 4).Select(_ => AddShape(sheet, _shapes[shape], tutorialBegin))],
            _brushTexture = SoftBrush.Make(),
            _tutorialFinger = sheet.Add("Finger").Add(new TutorialFinger { _hand = sheet.AddHand() }),
            _wandPopUp = new ScreenInternalID(7, "Wands"),
            _showUpStartPosition = sheet.Add("Start").Transform,
            _showUpPositions = [.. Enumerable.Range(-1, 3).Select(x => sheet.Add("Place", at: (x * 5, 2)).Transform)],
        });
        Running.Frame();
    }

    /// <summary>Picks as the wand's button does, and waits for the shape.</summary>
    private protected void Pick(MagicWandType wand, float seconds = 1.4f)
    {
        Signals.Get<StartDrawingGameSignal>().Dispatch(Colors);
        Signals.Get<SetupMagicWandFinalAnimationSignal>().Dispatch(wand);
        Running.Play(seconds);
    }

    /// <param name="way">1 or -1.</param>
    /// <param name="share">Of the whole path.</param>
    /// <param name="wobble">In pixels, to both sides.</param>
    private protected void Trace(float start = 0, int way = 1, int strokes = 1, float share = 1, float wobble = 0)
    {
        var places = TracingFinger.Trace(Shape.Path, start, way * share, wobble);
        foreach (var stroke in places.Chunk((places.Length - 1) / strokes + 1))
        {
            Running.Press(stroke[0]);
            foreach (var place in stroke.Skip(1))
                Running.Move(place, seconds: 0);
            Running.Release();
        }
    }

    /// <param name="aside">In pixels.</param>
    private protected Vector2 PlaceAt(float share, float aside = 0) => TracingFinger.PlaceAt(Shape.Path, share, aside);

    private static Vector3[] Ring(int count, float even, float odd) =>
        [.. Enumerable.Range(0, count).Select(i => (Vector3)Around(i * MathF.Tau / count, i % 2 == 0 ? even : odd))];

    private static Vector2 Around(float angle, float radius) => new Vector2(-MathF.Sin(angle), MathF.Cos(angle)) * radius;

    private static Vector3[] WithCorners(Vector3[] points) =>
        [.. points.SelectMany((from, i) => Side(from, points[(i + 1) % points.Length]))];

    private static Vector3[] Side(Vector3 from, Vector3 to) => [from, Calc.Lerp(from, to, 1 / 3f), Calc.Lerp(from, to, 2 / 3f)];

    private static PathLine AddShape(SceneObject sheet, CurvedPath path, float tutorialBegin)
    {
        var shape = sheet.Add("Shape");
        shape.Active = false;
        return shape.Add(new PathLine
        {
            _path = shape.Add(new CurvedPath { Points = path.Points, Kind = path.Kind, IsClosed = true }),
            _drawer = shape.Add("Picture", new MeshRenderer(), new MeshCollider()).Add(new LineDrawer()),
            _size = shape.Add(new DrawTextureSizeConfigurator { _width = 900, _height = 900 }),
            _tutorialBeginPoint = tutorialBegin,
        });
    }
}
