namespace Stage;

// How it looks: a body of water that darkens downwards, below a bright line.
public partial class WaterSurface
{
    // Long waters are drawn only where a camera looks.
    private const int ColumnsAPiece = 32;

    private readonly Vertex[] _vertices = new Vertex[(ColumnsAPiece + 1) * 2];
    private readonly ushort[] _indices = Strip(ColumnsAPiece);

    /// <summary>The color at the bottom; <see cref="Renderer.Color"/> is that of the surface.</summary>
    public Color DeepColor { get; set; } = Color.Parse("#2b7fb0");

    /// <summary>The color of the line along the surface.</summary>
    public Color LineColor { get; set; } = Color.Parse("#d6f1fc");

    /// <summary>The width of the line along the surface; 0 draws none.</summary>
    public float LineWidth { get; set; } = 0.08f;

    public override Bounds WorldBounds => new(Transform.Position - new Vector3(0, Size.Y / 2), new Vector3(Size.X, Size.Y + 4));

    protected internal override void Paint(Painter painter)
    {
        var texture = Material?.GetTexture("_MainTex") ?? SceneObject.Host.Ui.Plain;
        var (surface, deep, line) = (Premultiply(Color), Premultiply(DeepColor), Premultiply(LineColor));
        for (var first = 0; first < Columns.Count - 1; first += ColumnsAPiece)
        {
            var count = Math.Min(ColumnsAPiece, Columns.Count - 1 - first);
            var middle = new Vector3(Left + (first + count / 2f) * ColumnWidth, Line - Size.Y / 2, Transform.Position.Z);
            if (!painter.Sees(new Bounds(middle, (count * ColumnWidth, Size.Y + 4, 0))))
                continue;
            PaintPiece(painter, texture, first, count, -Size.Y, surface, deep);
            if (LineWidth > 0)
                PaintPiece(painter, texture, first, count, null, line, line);
        }
    }

    /// <param name="bottom">Below the resting surface; null follows the waves, as wide as the line.</param>
    private void PaintPiece(Painter painter, Texture texture, int first, int count, float? bottom, Color32 top, Color32 low)
    {
        var share = SceneObject.Host.Clock.StepShare;
        var time = _time - (1 - share) * HostClock.StepTime;
        var z = Transform.Position.Z;
        for (var i = 0; i <= count; i++)
        {
            var x = Left + (first + i) * ColumnWidth;
            var height = Columns.Shown(first + i, share) + SwellAt(x, time);
            var depth = bottom ?? height - LineWidth;
            _vertices[i * 2] = Corner(x, height, z, top);
            _vertices[i * 2 + 1] = Corner(x, depth, z, low);
        }
        painter.Triangles(Material, texture, _vertices.AsSpan(0, (count + 1) * 2), _indices.AsSpan(0, count * 6));
    }

    /// <summary>Pictures on it are as high as the water is deep, and lie still while the surface moves.</summary>
    private Vertex Corner(float x, float height, float z, Color32 color) =>
        new((x, Line + height, z), ((x - Left) / Size.Y, -height / Size.Y), color) { Share = ((x - Left) / Size.X, 1 + height / Size.Y) };

    private static ushort[] Strip(int columns)
    {
        // Two triangles between each two neighbors, whose upper and lower corners follow each other.
        ReadOnlySpan<int> corners = [0, 1, 2, 1, 3, 2];
        var indices = new ushort[columns * corners.Length];
        for (var i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / corners.Length * 2 + corners[i % corners.Length]);
        return indices;
    }
}
