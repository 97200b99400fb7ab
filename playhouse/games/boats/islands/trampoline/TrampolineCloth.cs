namespace Playhouse.Games.Boats;

/// <summary>
/// A half of the trampoline's cloth, which gives way where it is pressed. The rear half lies behind the jumper, the front one before him:
/// so he sinks into it.
/// </summary>
public sealed class TrampolineCloth : Component
{
    /// <summary>Goes with the cloth.</summary>
    internal Transform _pressed = null!;
    internal Sprite _picture = null!;
    internal bool _isFront;

    /// <summary>Seen from the outside it is darker, as soon as it hangs so far down.</summary>
    internal Color _outside = Color.Parse("#b9c6ea");
    internal float _hangsDown = 0.3f;

    /// <summary>Half of the width of his feet, under which it is flat, and their thickness.</summary>
    internal float _feet = 0.45f;
    internal float _soles = 0.08f;

    private const int Columns = 24;
    private const int Rows = 5;
    private const float Seam = 0.06f;

    // Beside the star there's only cloth, which is less high there than in the middle.
    private const float PlainPart = 0.55f;
    private const float PlainHeight = 0.7f;

    private readonly Mesh _mesh = new();

    /// <summary>Of each vertex: x, and how far it is from the middle line to the edge.</summary>
    private readonly Vector2[] _places = new Vector2[(Columns + 1) * (Rows + 1)];

    /// <summary>Of each vertex, where its colour is in the picture: seen from above, and from the outside, where no star is.</summary>
    private readonly (Vector2 Above, Vector2 Outside)[] _colors = new (Vector2, Vector2)[(Columns + 1) * (Rows + 1)];
    private Vector2 _halfSize;
    private Vector2? _shown;

    protected override void OnWake()
    {
        _halfSize = _picture.Shape.Size / 2;
        for (var row = 0; row <= Rows; row++)
            for (var column = 0; column <= Columns; column++)
                AddVertex(row, column);
        for (var row = 0; row < Rows; row++)
            for (var corner = row * (Columns + 1); corner < row * (Columns + 1) + Columns; corner++)
                _mesh.AddQuad(corner, corner + 1, corner + Columns + 2, corner + Columns + 1);
        Get<MeshRenderer>()!.Mesh = _mesh;
        Get<MeshRenderer>()!.Texture = _picture.Texture;
    }

    protected override void OnLateFrame()
    {
        Vector2 pressed = Transform.ToLocal(_pressed.Position);
        if (pressed == _shown)
            return;
        _shown = pressed;
        Bend(pressed);
    }

    /// <summary>From back to front, so that what hangs down covers what is behind it.</summary>
    private void AddVertex(int row, int column)
    {
        // The halves overlap a little, or the seam would be seen.
        var across = (_isFront ? Seam : 1) - row / (float)Rows;
        // Denser at the ends, where the edge is round.
        var along = -MathF.Cos(MathF.PI * column / Columns);
        var rest = new Vector2(along, across * MathF.Sqrt(MathF.Max(0, 1 - along * along)));
        _places[_mesh.VertexCount] = (along * _halfSize.X, across);
        var color = ColorAt(rest);
        _colors[_mesh.VertexCount] = (color, ColorAt((PlainPart, PlainHeight * rest.Y)));
        _mesh.Add(new MeshVertex(Vector2.Scale(rest, _halfSize), color));
    }

    /// <param name="place">From the middle of the picture to its edges.</param>
    private Vector2 ColorAt(Vector2 place)
    {
        var pixel = _picture.Source.PointAt((place + Vector2.One) / 2);
        return (pixel.X / _picture.Texture.Width, pixel.Y / _picture.Texture.Height);
    }

    private void Bend(Vector2 pressed)
    {
        var (edge, depth) = (_halfSize.X, pressed.Y - _soles * Calc.Clamp01(-pressed.Y / _hangsDown));
        var middle = Calc.Clamp(pressed.X, -edge + 2 * _feet, edge - 2 * _feet);
        var vertices = _mesh.Vertices;
        for (var i = 0; i < vertices.Length; i++)
        {
            var (x, across) = _places[i];
            var room = edge - _feet + (x < middle ? middle : -middle);
            var nearness = 1 - Calc.Clamp01((MathF.Abs(x - middle) - _feet) / room);
            var share = x / edge;
            var y = across * _halfSize.Y * MathF.Sqrt(MathF.Max(0, 1 - share * share));
            vertices[i].Position = new Vector3(x, y + depth * MathF.Sin(nearness * MathF.PI / 2) * (1 - across * across), 0);
            if (!_isFront)
                continue;
            vertices[i].Uv = depth < -_halfSize.Y ? _colors[i].Outside : _colors[i].Above;
            vertices[i].Color = Color.Lerp(Color.White, _outside, Calc.Clamp01(-depth / _hangsDown));
        }
    }
}
