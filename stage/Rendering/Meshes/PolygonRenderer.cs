namespace Stage;

/// <summary>
/// An area of any shape in plain color, or cut out of a picture: grounds, hills, lakes. It may have several closed lines;
/// one inside of another cuts a hole. No line may cross itself or another one.
/// </summary>
public sealed class PolygonRenderer : Renderer
{
    private readonly Mesh _mesh = new();
    private bool _isStale = true;

    /// <summary>The closed lines, in the object's own units. Set them again after writing into one.</summary>
    public Vector2[][] Paths { get; set { field = value; _isStale = true; } } = [];

    /// <summary>The one line of a simple shape, or the first of several.</summary>
    [NotCopied]
    public Vector2[] Points
    {
        get => Paths is [var first, ..] ? first : [];
        set => Paths = [value];
    }

    /// <summary>
    /// The picture that the area is cut out of, null for plain color. It lies with its pivot on the object's origin, in its own size;
    /// beyond its edges only a picture that repeats goes on.
    /// </summary>
    public Sprite? Sprite { get; set { field = value; _isStale = true; } }

    public override Bounds WorldBounds => Transform.World.Box(Mesh.Bounds);

    internal Mesh Mesh
    {
        get
        {
            if (_isStale)
            {
                _isStale = false;
                Build();
            }
            return _mesh;
        }
    }

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (tint != default)
            painter.Mesh(Mesh, [], Material, Sprite?.Texture, Transform.World, tint);
    }

    private void Build()
    {
        _mesh.Clear();
        foreach (var path in Paths)
            foreach (var point in path)
                _mesh.Add(new MeshVertex(point, UvOf(point)));
        var area = Rect.Between(_mesh.Bounds.Min, _mesh.Bounds.Max);
        foreach (ref var vertex in _mesh.Vertices)
            vertex.SecondUv = area.ShareOf(vertex.Position);
        foreach (var (a, b, c) in new Triangulation(Paths).Triangles)
            _mesh.AddTriangle(c, b, a);
    }

    private Vector2 UvOf(Vector2 point)
    {
        if (Sprite == null)
            return default;
        var pixel = Sprite.Source.Min + Sprite.Pivot + point * Sprite.PixelsPerUnit;
        return new Vector2(pixel.X / Sprite.Texture.Width, pixel.Y / Sprite.Texture.Height);
    }
}
