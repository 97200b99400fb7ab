using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// A whole picture as the graphics card takes it: corners, triangles, and runs of them that share material, texture, clip and masks.
/// Keeps its memory from frame to frame.
/// </summary>
internal sealed class DrawList
{
    private readonly List<DrawPass> _passes = [];
    private readonly List<DrawCall> _calls = [];
    private Vertex[] _vertices = new Vertex[1024];
    private float[] _layers = new float[1024];
    private uint[] _indices = new uint[1536];

    // Filled from its end.
    private uint[] _solid = new uint[384];
    private int _vertexCount;
    private int _indexCount;
    private int _solidCount;

    public ReadOnlySpan<DrawPass> Passes => CollectionsMarshal.AsSpan(_passes);
    public ReadOnlySpan<DrawCall> Calls => CollectionsMarshal.AsSpan(_calls);
    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<uint> Indices => _indices.AsSpan(0, _indexCount);

    /// <summary>For each corner a number that all corners added with it share: the higher, the nearer.</summary>
    public ReadOnlySpan<float> Layers => _layers.AsSpan(0, _vertexCount);

    public int LayerCount { get; private set; }

    /// <summary>The triangles through which nothing shows, the nearest first.</summary>
    public ReadOnlySpan<uint> Solid => _solid.AsSpan(_solid.Length - _solidCount);

    public ReadOnlySpan<DrawCall> CallsOf(in DrawPass pass) => Calls.Slice(pass.FirstCall, pass.CallCount);

    /// <summary>What follows lies at one depth, however it is turned: see <see cref="DrawCall.Layer"/>.</summary>
    public bool KeepsToLayer { get; set; }

    /// <summary>How everything that is added from now on uses masks.</summary>
    public Stencil Stencil { get; set; }

    public void Clear()
    {
        _passes.Clear();
        _calls.Clear();
        _vertexCount = _indexCount = _solidCount = LayerCount = 0;
    }

    /// <summary>Leaves a call out of a list that is complete.</summary>
    public void Skip(int call)
    {
        ref var skipped = ref CollectionsMarshal.AsSpan(_calls)[call];
        skipped.IndexCount = 0;
        skipped.SolidCount = 0;
        skipped.Texture = null;
    }

    /// <summary>What follows is drawn through this view.</summary>
    public void BeginPass(in CameraProjection view, Color? background, bool hasDepth) => _passes.Add(new DrawPass
    {
        View = view.Matrix,
        Area = view.Area,
        Background = background,
        HasDepth = hasDepth,
        FirstCall = _calls.Count,
    });

    /// <summary>Room for the corners lower left, upper left, upper right, lower right.</summary>
    /// <param name="isSolid">Nothing shows through it.</param>
    public Span<Vertex> AddQuad(Material material, Texture? texture, Rect? clip, bool isSolid)
    {
        var corners = AddVertices(4, out var first);
        var triangles = AddIndices(material, texture, clip, 6, isSolid);
        triangles[5] = first + 3;
        triangles[4] = first + 2;
        triangles[3] = first;
        triangles[2] = first + 2;
        triangles[1] = first + 1;
        triangles[0] = first;
        return corners;
    }

    /// <summary>Room for corners, which triangles refer to by their place behind <paramref name="first"/>.</summary>
    public Span<Vertex> AddVertices(int count, out uint first)
    {
        if (_vertexCount + count > _vertices.Length)
        {
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, _vertexCount + count));
            Array.Resize(ref _layers, _vertices.Length);
        }
        _layers.AsSpan(_vertexCount, count).Fill(++LayerCount);
        first = (uint)_vertexCount;
        _vertexCount += count;
        return _vertices.AsSpan((int)first, count);
    }

    /// <param name="isSolid">Nothing shows through them.</param>
    public void AddTriangles(Material material, Texture? texture, Rect? clip, uint first, ReadOnlySpan<ushort> indices, bool isSolid)
    {
        var triangles = AddIndices(material, texture, clip, indices.Length, isSolid);
        for (var i = 0; i < indices.Length; i++)
            triangles[i] = first + indices[i];
    }

    private Span<uint> AddIndices(Material material, Texture? texture, Rect? clip, int count, bool isSolid)
    {
        if (isSolid)
            return AddSolid(ref CallFor(material, texture, clip), count);
        if (_indexCount + count > _indices.Length)
            Array.Resize(ref _indices, Math.Max(_indices.Length * 2, _indexCount + count));
        CallFor(material, texture, clip).IndexCount += count;
        _indexCount += count;
        return _indices.AsSpan(_indexCount - count, count);
    }

    private Span<uint> AddSolid(ref DrawCall call, int count)
    {
        if (_solidCount + count > _solid.Length)
        {
            var larger = new uint[Math.Max(_solid.Length * 2, _solidCount + count)];
            Solid.CopyTo(larger.AsSpan(larger.Length - _solidCount));
            _solid = larger;
        }
        _solidCount += count;
        call.SolidCount += count;
        call.SolidFromEnd = _solidCount;
        return _solid.AsSpan(_solid.Length - _solidCount, count);
    }

    private ref DrawCall CallFor(Material material, Texture? texture, Rect? clip)
    {
        ref var pass = ref CollectionsMarshal.AsSpan(_passes)[^1];
        if (pass.CallCount > 0 && !KeepsToLayer)
        {
            ref var last = ref CollectionsMarshal.AsSpan(_calls)[^1];
            if (last.Texture == texture && last.Material == material && last.Clip == clip && last.Stencil == Stencil
                && last.Layer == null)
                return ref last;
        }
        pass.CallCount++;
        _calls.Add(new DrawCall
        {
            Material = material,
            Texture = texture,
            Clip = clip,
            Stencil = Stencil,
            Layer = KeepsToLayer ? LayerCount : null,
            FirstIndex = _indexCount,
        });
        return ref CollectionsMarshal.AsSpan(_calls)[^1];
    }
}
