namespace Playhouse.Games.Boats;

/// <summary>
/// Half of the trampoline's cloth, which sags where the jumper presses it. The rear half is drawn behind him and the front one before him,
/// so that he sinks into it.
/// </summary>
public sealed class TrampolineCloth : Component
{
    /// <summary>The pressed point of the cloth.</summary>
    internal Transform _pressed = null!;
    internal Sprite _picture = null!;
    internal bool _isFront;

    private const int Columns = 24;
    private const int Rows = 5;

    /// <summary>The halves overlap by this share of their depth, or the seam would be seen.</summary>
    private const float Seam = 0.06f;

    // The jumper's feet, under which the cloth is flat.
    private const float FeetHalfWidth = 0.45f;
    private const float Soles = 0.08f;

    /// <summary>The front half is darker when it hangs down so far: then its outer side is seen.</summary>
    private const float HangsDown = 0.3f;

    // The outer side has no star: its colors are from beside the star, where the picture's cloth is less high than in the middle.
    private const float PlainPart = 0.55f;
    private const float PlainHeight = 0.7f;

    private static readonly Color _outerSide = Color.Parse("#b9c6ea");

    private readonly Mesh _mesh = new();
    private readonly Knot[] _knots = new Knot[(Columns + 1) * (Rows + 1)];
    private Vector2 _halfSize;
    private Vector2? _lastPressed;

    /// <summary>A vertex of the cloth.</summary>
    /// <param name="Rest">Its place while nobody presses it.</param>
    /// <param name="Across">0 on the line from the left end to the right one, 1 at the rear edge, -1 at the front edge.</param>
    /// <param name="Uv">Its place in the picture.</param>
    /// <param name="OuterUv">The same for the outer side.</param>
    private readonly record struct Knot(Vector2 Rest, float Across, Vector2 Uv, Vector2 OuterUv);

    protected override void OnWake()
    {
        _halfSize = _picture.Shape.Size / 2;
        // From back to front, so that what hangs down covers what is behind it.
        for (var row = 0; row <= Rows; row++)
            for (var column = 0; column <= Columns; column++)
                AddKnot(row, column);
        for (var row = 0; row < Rows; row++)
            for (var corner = row * (Columns + 1); corner < row * (Columns + 1) + Columns; corner++)
                _mesh.AddQuad(corner, corner + 1, corner + Columns + 2, corner + Columns + 1);
        var renderer = Get<MeshRenderer>()!;
        renderer.Mesh = _mesh;
        renderer.Texture = _picture.Texture;
    }

    protected override void OnLateFrame()
    {
        Vector2 pressed = Transform.ToLocal(_pressed.Position);
        if (pressed == _lastPressed)
            return;
        _lastPressed = pressed;
        Bend(pressed);
    }

    private void AddKnot(int row, int column)
    {
        var across = (_isFront ? Seam : 1) - row / (float)Rows;
        // Denser at the ends, where the edge is round.
        var along = -MathF.Cos(MathF.PI * column / Columns);
        var place = new Vector2(along, across * MathF.Sqrt(MathF.Max(0, 1 - along * along)));
        var knot = new Knot(Vector2.Scale(place, _halfSize), across, UvAt(place), UvAt((PlainPart, PlainHeight * place.Y)));
        _knots[_mesh.VertexCount] = knot;
        _mesh.Add(new MeshVertex(knot.Rest, knot.Uv));
    }

    /// <param name="place">From the middle of the picture to its edges, which are at 1 and -1.</param>
    private Vector2 UvAt(Vector2 place)
    {
        var pixel = _picture.Source.PointAt((place + Vector2.One) / 2);
        return (pixel.X / _picture.Texture.Width, pixel.Y / _picture.Texture.Height);
    }

    private void Bend(Vector2 pressed)
    {
        var edge = _halfSize.X;
        var feet = Calc.Clamp(pressed.X, -edge + 2 * FeetHalfWidth, edge - 2 * FeetHalfWidth);
        var depth = pressed.Y - Soles * Calc.Clamp01(-pressed.Y / HangsDown);
        var shade = Color.Lerp(Color.White, _outerSide, Calc.Clamp01(-depth / HangsDown));
        var showsOuterSide = depth < -_halfSize.Y;
        var vertices = _mesh.Vertices;
        for (var i = 0; i < vertices.Length; i++)
        {
            var (rest, across, uv, outerUv) = _knots[i];
            var slope = edge - FeetHalfWidth + (rest.X < feet ? feet : -feet);
            var nearness = 1 - Calc.Clamp01((MathF.Abs(rest.X - feet) - FeetHalfWidth) / slope);
            var sag = depth * MathF.Sin(nearness * MathF.PI / 2) * (1 - across * across);
            vertices[i].Position = new Vector3(rest.X, rest.Y + sag, 0);
            if (!_isFront)
                continue;
            vertices[i].Uv = showsOuterSide ? outerUv : uv;
            vertices[i].Color = shade;
        }
    }
}
