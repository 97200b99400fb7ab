namespace Stage;

/// <summary>The triangles of a ribbon: pieces between cuts, and arcs around the middle of a cut.</summary>
internal sealed class RibbonMesh
{
    private const float ArcStep = 7.5f;

    // The longest piece that follows its curve and colors well enough, as a share of the ribbon.
    private const float LongestPiece = 1 / 24f;

    // Leaves room for what one cut adds before its indices overflow.
    private const int MaxVertices = ushort.MaxValue - 64;

    private Vertex[] _vertices = new Vertex[256];
    private ushort[] _indices = new ushort[1024];
    private int _vertexCount;
    private int _indexCount;

    private Stroke _stroke = null!;
    private Painter _painter = null!;
    private Matrix _space;
    private RibbonUv _uv;
    private RibbonSection _section;
    private Color32 _tint;
    private bool _isSeeThrough;

    // The left corner of the present cut; its middle and right ones follow.
    private int _first;

    public void Begin(Stroke stroke, Painter painter, in Matrix space, float length, float shift)
    {
        _stroke = stroke;
        _painter = painter;
        _space = space;
        _uv = new RibbonUv(stroke, length, shift);
        _vertexCount = _indexCount = 0;
        _isSeeThrough = false;
    }

    public void End() => _stroke = null!;

    /// <summary>A cut that nothing joins to the one before.</summary>
    public void Start(in RibbonSection section)
    {
        if (_vertexCount > MaxVertices)
            Flush();
        _section = section;
        _tint = _stroke.TintAt(section.Middle.Share);
        _isSeeThrough |= _tint.A < byte.MaxValue;
        _first = _vertexCount;
        AddVertex(section.Left, 0.5f + section.LeftShare / 2, 0);
        AddVertex(Vector2.Zero, 0.5f, 0);
        AddVertex(section.Right, 0.5f - section.RightShare / 2, 0);
    }

    /// <summary>The piece from the cut before to this one.</summary>
    public void Join(in RibbonSection section)
    {
        var from = _section;
        var pieces = _stroke.IsEven ? 1 : (int)MathF.Ceiling((section.Middle.Share - from.Middle.Share) / LongestPiece);
        for (var i = 1; i < pieces; i++)
        {
            var share = i / (float)pieces;
            var middle = RibbonPoint.Between(from.Middle, section.Middle, share);
            JoinStraight(new RibbonSection(
                middle, _stroke.HalfWidthAt(middle.Share), Calc.Lerp(from.Left, section.Left, share),
                Calc.Lerp(from.Right, section.Right, share)));
        }
        JoinStraight(section);
    }

    /// <summary>A part of a circle around the middle of the present cut.</summary>
    /// <param name="from">The direction in which it begins.</param>
    /// <param name="way">Where the picture goes on; zero where it stands still.</param>
    public void AddArc(Vector2 from, float degrees, Vector2 way, bool isLeft)
    {
        var steps = (int)MathF.Ceiling(MathF.Abs(degrees) / ArcStep);
        var (sin, cos) = MathF.SinCos(degrees / steps * Calc.ToRadians);
        for (var i = 0; i <= steps; i++)
        {
            AddVertex(from, isLeft ? 1 : 0, Vector2.Dot(from, way) * _section.Half);
            if (i > 0)
                AddTriangle(_first + 1, _vertexCount - 2, _vertexCount - 1);
            from = new Vector2(from.X * cos - from.Y * sin, from.X * sin + from.Y * cos);
        }
    }

    public void Flush()
    {
        var vertices = _vertices.AsSpan(0, _vertexCount);
        var indices = _indices.AsSpan(0, _indexCount);
        // A picture may have soft edges, which belong over what lies below them.
        if (_isSeeThrough && _stroke is { Sprite: null, Material: null })
            _painter.Shape(vertices, indices);
        else
            _painter.Triangles(_stroke.Material, _stroke.Sprite?.Texture, vertices, indices);
        _vertexCount = _indexCount = 0;
    }

    private void JoinStraight(in RibbonSection section)
    {
        if (_vertexCount > MaxVertices)
            Start(_section);
        var before = _first;
        Start(section);
        for (var side = 0; side < 2; side++)
        {
            AddTriangle(before + side, before + side + 1, _first + side + 1);
            AddTriangle(before + side, _first + side + 1, _first + side);
        }
    }

    /// <param name="side">In halves of the width, from the middle of the cut.</param>
    /// <param name="height">In the picture: 1 at the left edge of the ribbon, 0 at the right one.</param>
    private void AddVertex(Vector2 side, float height, float ahead)
    {
        if (_vertexCount == _vertices.Length)
            Array.Resize(ref _vertices, _vertexCount * 2);
        var (middle, share, way) = _section.Middle;
        var place = _space.Point(new Vector3(middle.X + side.X * _section.Half, middle.Y + side.Y * _section.Half, middle.Z));
        _vertices[_vertexCount++] = new Vertex(place, _uv.At(way + ahead, height), _tint) { Share = new Vector2(share, height) };
    }

    private void AddTriangle(int a, int b, int c)
    {
        if (_indexCount + 3 > _indices.Length)
            Array.Resize(ref _indices, _indexCount * 2);
        _indices[_indexCount++] = (ushort)a;
        _indices[_indexCount++] = (ushort)b;
        _indices[_indexCount++] = (ushort)c;
    }
}
