using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>A field with round and square pieces on a bare host, and levels of the test's own.</summary>
internal sealed class FieldRig : IDisposable
{
    private readonly TestHost _host = new();

    /// <param name="levels">Each with its steps, and these with their pieces, as <see cref="Piece"/> writes them.</param>
    public FieldRig(params string[][] levels)
    {
        Layers.Define();
        Camera = new Camera();
        Root.Add("Camera", Camera);
        Field = new GameField { mShapeSpeeds = ShapeTables.Speeds, _corner = Root.AddWalls(Camera) };
        AddPieces(Root, Field);
        Root.Add("Field", Field);
        Root.AddTouch(Camera);
        Field.LevelCompleteEvent.Add(_ => Completions++);

        var folder = Directory.CreateDirectory(Path.Combine(Folders.Data, LevelDownloader.LevelsDir));
        File.WriteAllText(Path.Combine(folder.FullName, "colors.xml"), $"<Levels>{string.Concat(levels.Select(Level))}</Levels>");
        Field.Load("Colors");
    }

    public SceneObject Root => _host.Root;
    public Camera Camera { get; }
    public GameField Field { get; }
    public int Completions { get; private set; }

    public Shape[] Shapes => [.. Root.GetAllBelow<Shape>()];
    public Hole[] Holes => [.. Root.GetAllBelow<Hole>()];

    public void Dispose() => _host.Dispose();

    public void Play(float seconds) => _host.Play(seconds);

    public static string Piece(
        string form, Vector2 at, bool isHole = false, int speed = 0, EntityDirection direction = EntityDirection.None) =>
        FormattableString.Invariant(
            $"<Shape Form=\"{form}\" Position=\"{at.X};{at.Y}\" IsHole=\"{isHole}\" Speed=\"{speed}\" MoveDirection=\"{direction}\"/>");

    public static string Pair(string form) => Piece(form, (3, 0), isHole: true) + Piece(form, (-3, 0));

    /// <summary>Straight into its hole, as a finger would.</summary>
    public static void Fit(Shape shape, Hole hole)
    {
        shape.OnPointerDown(PixelOf(shape));
        shape.OnPointerDrag(PixelOf(hole));
    }

    public static Vector2 PixelOf(DriftingPiece piece) => Camera.Main!.ToScreen(piece.Transform.Position);

    private static string Level(string[] steps, int index) =>
        $"<Level Id=\"{index + 1}\">{string.Concat(steps.Select((pieces, i) => $"<Step Id=\"{i + 1}\">{pieces}</Step>"))}</Level>";

    /// <summary>Fills the pools of a field.</summary>
    public static void AddPieces(SceneObject root, PieceField field)
    {
        field.mShapePool = AddPool(root, "Shapes", MakeShape);
        field.mHolePool = AddPool(root, "Holes", MakeHole);
        field.mSnapRange = 1;
    }

    private static ObjectPool AddPool(SceneObject root, string name, Func<SceneObject> make)
    {
        var pool = new ObjectPool { mTemplates = new() { _items = [new("circle", make), new("square", make)] } };
        root.Add(name, pool);
        return pool;
    }

    private static SceneObject MakeShape()
    {
        var body = new Body { Kind = BodyKind.Kinematic };
        return new("Shape", body, new CircleCollider { Radius = 0.8f }, new Shape { mBody = body, mApearDuration = 0.1f })
        { Layer = Layers.Shapes };
    }

    private static SceneObject MakeHole() =>
        new("Hole", new Body { Kind = BodyKind.Kinematic }, new CircleCollider { Radius = 0.8f }, new Hole { mApearDuration = 0.1f })
        { Layer = Layers.ShapeHoles, Tag = Hole.Tag };
}
