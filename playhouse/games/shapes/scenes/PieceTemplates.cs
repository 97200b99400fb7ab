namespace Playhouse.Games.Shapes;

/// <summary>The recipes of shapes, holes and trails, each called after its form.</summary>
internal static class PieceTemplates
{
    // How far past its outline a finger still finds a shape, in units.
    private const float FingerReach = 0.15f;

    // Of a hole, outside of its outline. Without it, it would be cut off wherever it meets the edge of the picture.
    private const float RimWidth = 0.13f;

    // Ten pieces come one after the other, and a child doesn't wait for long.
    private const float AppearDuration = 0.22f;

    // Long enough to see that the shape is glad.
    private const float DisappearDuration = 0.7f;

    public static string[] Forms => ["circle", "square", "triangle", "star", "heart", "flower", "moon", "cloud"];

    public static TemplateContainer Shapes => Each(MakeShape);

    public static TemplateContainer Holes => Each(MakeHole);

    public static TemplateContainer Trails => Each(MakeTrail);

    private static TemplateContainer Each(Func<string, SceneObject> make) =>
        new() { _items = [.. Forms.Select(form => new Template(form, () => make(form)))] };

    private static SceneObject MakeShape(string form)
    {
        var body = new Body { Kind = BodyKind.Kinematic };
        var shape = new Shape { mBody = body, mClip = Content.Sound("slide-back"), _touchedClip = Content.Sound("pick-up") };
        var piece = Make(shape, form, "piece", body, FingerReach);
        (piece.Layer, piece.Tag) = (Layers.Shapes, Shape.Tag);
        piece.Child(0).Add(new Animator(PieceFaceAnimations.MachineOf(form)));
        return piece;
    }

    private static SceneObject MakeHole(string form)
    {
        var hole = new Hole { mClip = Content.Sound("shape-fits") };
        var piece = Make(hole, form, "hole", new Body { Kind = BodyKind.Kinematic }, RimWidth);
        (piece.Layer, piece.Tag) = (Layers.ShapeHoles, Hole.Tag);
        // The moon's middle lies beside its bite: dropped a little to that side, it would still be in its hole.
        var collider = piece.Get<PolygonCollider>()!;
        collider.Points = WithoutHollows(collider.Points);
        return piece;
    }

    /// <summary>Joins the points of an outline that lie farthest out, each in its direction.</summary>
    private static Vector2[] WithoutHollows(Vector2[] outline)
    {
        const int Directions = 48;
        return [.. Enumerable.Range(0, Directions)
            .Select(i => Vector2.Right.Turned(i * MathF.Tau / Directions))
            .Select(way => outline.MaxBy(point => Vector2.Dot(point, way)))
            .Distinct()];
    }

    private static SceneObject Make(DriftingPiece piece, string form, string kind, Body body, float reach)
    {
        var size = SizeOf(form);
        var drawing = Content.Figure($"shapes/{kind}-{form}", size);
        piece.mSprite = drawing.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!;
        piece.mDrawOrderGroup = new SortingGroup();
        (piece.mApearDuration, piece.mDisappearDuration) = (AppearDuration, DisappearDuration);
        var outline = Array.ConvertAll(piece.mSprite.Sprite!.Outline[0], point => point * size + point.Normalized * reach);
        return new SceneObject(piece.GetType().Name, piece.mDrawOrderGroup, body, new PolygonCollider { Points = outline }, piece, drawing);
    }

    /// <summary>The narrow ones are shown larger, so that the smallest of them is no narrower than 130 px.</summary>
    private static float SizeOf(string form) => form switch
    {
        "moon" => 1.12f,
        "flower" => 1.06f,
        _ => 1,
    };

    private static SceneObject MakeTrail(string form)
    {
        var dots = new ParticleEmitter
        {
            Sprites = [Content.Art($"shapes/trail-{form}")],
            Shape = new RoundShape { Size = (0.5f, 0.5f) },
            MaxCount = 24,
            RatePerUnit = 5,
            Life = (1.2f, 2),
            Size = (0.6f, 1.1f),
            Turn = (-30, 30),
            Spin = (-30, 30),
            SizeOverLife = Curve.Through((0, 0.2f), (0.15f, 1), (1, 0.4f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.8f), (1, 0)] },
        };
        return new SceneObject("Trail", new Trail { Particles = dots }, dots, new TrailTint());
    }
}
