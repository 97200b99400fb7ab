using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Triangles in space, in one or several parts with a material each. It may be built anew or rewritten in every frame:
/// it keeps its memory.
/// </summary>
public sealed class Mesh : Asset
{
    private readonly List<MeshVertex> _vertices = [];
    private readonly List<ushort> _triangles = [];
    private readonly List<int> _partStarts = [0];
    private Bounds? _bounds;
    private bool? _isOpaque;

    /// <summary>The vertices, which may be changed in place. Ask for them anew before each change.</summary>
    public Span<MeshVertex> Vertices
    {
        get
        {
            Changed();
            return CollectionsMarshal.AsSpan(_vertices);
        }
    }

    public int VertexCount => _vertices.Count;

    /// <summary>The triangles of all parts together.</summary>
    public int TriangleCount => _triangles.Count / 3;

    public int PartCount => _partStarts.Count;

    /// <summary>The box around all of its vertices, in its own space.</summary>
    public Bounds Bounds => _bounds ??= Measure();

    /// <summary>None of its vertices is see-through.</summary>
    internal bool IsOpaque => _isOpaque ??= !_vertices.Exists(static vertex => vertex.Color.A < byte.MaxValue);

    /// <summary>The vertices, for reading alone.</summary>
    internal ReadOnlySpan<MeshVertex> Corners => CollectionsMarshal.AsSpan(_vertices);

    /// <summary>Three numbers of vertices for each triangle of all parts.</summary>
    internal ReadOnlySpan<ushort> Triangles => CollectionsMarshal.AsSpan(_triangles);

    /// <summary>Three numbers of vertices for each triangle of a part.</summary>
    public ReadOnlySpan<ushort> TrianglesOf(int part)
    {
        var end = part + 1 < PartCount ? _partStarts[part + 1] : _triangles.Count;
        return CollectionsMarshal.AsSpan(_triangles)[_partStarts[part]..end];
    }

    /// <summary>An upright rectangle around the origin, which shows a whole picture.</summary>
    public static Mesh Rectangle(string name, Vector2 size)
    {
        var (x, y) = (size.X / 2, size.Y / 2);
        var mesh = new Mesh { Name = name };
        mesh.AddQuad(
            mesh.Add(new MeshVertex((-x, -y, 0), (0, 0))),
            mesh.Add(new MeshVertex((-x, y, 0), (0, 1))),
            mesh.Add(new MeshVertex((x, y, 0), (1, 1))),
            mesh.Add(new MeshVertex((x, -y, 0), (1, 0))));
        mesh.FindNormals();
        return mesh;
    }

    /// <summary>Another one with the same triangles.</summary>
    public Mesh Copy()
    {
        var copy = new Mesh();
        copy._vertices.AddRange(_vertices);
        copy._triangles.AddRange(_triangles);
        copy._partStarts.Clear();
        copy._partStarts.AddRange(_partStarts);
        return copy;
    }

    public void Clear()
    {
        _vertices.Clear();
        _triangles.Clear();
        _partStarts.Clear();
        _partStarts.Add(0);
        Changed();
    }

    /// <summary>Adds a vertex and gives its number.</summary>
    public int Add(in MeshVertex vertex)
    {
        if (_vertices.Count > ushort.MaxValue)
            throw new InvalidOperationException($"{this} has {_vertices.Count} vertices, and there can't be more: split it");
        _vertices.Add(vertex);
        Changed();
        return _vertices.Count - 1;
    }

    /// <summary>Adds a triangle between three vertices. It is seen from either side.</summary>
    public void AddTriangle(int a, int b, int c)
    {
        _triangles.Add((ushort)a);
        _triangles.Add((ushort)b);
        _triangles.Add((ushort)c);
    }

    /// <summary>Adds two triangles between four vertices, which follow each other around the edge.</summary>
    public void AddQuad(int a, int b, int c, int d)
    {
        AddTriangle(a, b, c);
        AddTriangle(c, d, a);
    }

    /// <summary>Triangles that are added from now on belong to the next part. The first part begins by itself.</summary>
    public void BeginPart() => _partStarts.Add(_triangles.Count);

    /// <summary>
    /// Each vertex gets the mean of its triangles, larger ones counting more. Triangles that run clockwise face the viewer.
    /// </summary>
    public void FindNormals()
    {
        var vertices = CollectionsMarshal.AsSpan(_vertices);
        foreach (ref var vertex in vertices)
            vertex.Normal = default;
        for (var i = 0; i < _triangles.Count; i += 3)
        {
            ref var a = ref vertices[_triangles[i]];
            ref var b = ref vertices[_triangles[i + 1]];
            ref var c = ref vertices[_triangles[i + 2]];
            var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            a.Normal += normal;
            b.Normal += normal;
            c.Normal += normal;
        }
        foreach (ref var vertex in vertices)
            vertex.Normal = vertex.Normal.Normalized;
    }

    private void Changed()
    {
        _bounds = null;
        _isOpaque = null;
    }

    private Bounds Measure()
    {
        if (_vertices.Count == 0)
            return default;
        Vector3 min = _vertices[0].Position, max = min;
        foreach (ref readonly var vertex in Corners)
            (min, max) = (Vector3.Min(min, vertex.Position), Vector3.Max(max, vertex.Position));
        return Bounds.Between(min, max);
    }
}
