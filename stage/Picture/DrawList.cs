/*
 * Gathers a frame's corners and indices in two growing arrays, cut into steps, which are grouped
 * into passes by view. Clear starts a frame, and BeginPass must come before the first quad or
 * triangles, as additions go to the last pass. Both ways of adding reserve room through Add, where
 * StepFor either extends the last step or opens a new one.
 */
using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// A whole picture as the graphics card takes it: corners, triangles, and runs of them that share material, texture and clip.
/// Keeps its memory from frame to frame.
/// </summary>
internal sealed class DrawList
{
    private readonly List<DrawPass> _passes = [];
    private readonly List<DrawStep> _steps = [];
    private Vertex[] _vertices = new Vertex[1024];
    private uint[] _indices = new uint[1536];
    private int _vertexCount;
    private int _indexCount;

    /// <summary>
    /// These spans look straight into the lists and arrays, so read them only once everything is
    /// added: growth moves the memory.
    /// </summary>
    public ReadOnlySpan<DrawPass> Passes => CollectionsMarshal.AsSpan(_passes);
    public ReadOnlySpan<DrawStep> Steps => CollectionsMarshal.AsSpan(_steps);
    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _vertexCount);
    public ReadOnlySpan<uint> Indices => _indices.AsSpan(0, _indexCount);

    /// <summary>What follows shows as one shape, however its triangles lie.</summary>
    public bool MakesShape { get; set; }

    public void Clear()
    {
        _passes.Clear();
        _steps.Clear();
        _vertexCount = _indexCount = 0;
    }

    /// <summary>What follows is drawn through this view.</summary>
    public void BeginPass(in CameraView view, Color? background) =>
        _passes.Add(new DrawPass { View = view.Matrix, Area = view.Area, Background = background, FirstStep = _steps.Count });

    /// <summary>Room for the corners lower left, upper left, upper right, lower right.</summary>
    public Span<Vertex> AddQuad(Material material, Texture? texture, Rect? clip)
    {
        var first = (uint)_vertexCount;
        var corners = Add(material, texture, clip, 4, 6, out var triangles);
        // With 8 corners already there, the triangles are 8, 9, 10 and 8, 10, 11.
        triangles[5] = first + 3;
        triangles[4] = first + 2;
        triangles[3] = first;
        triangles[2] = first + 2;
        triangles[1] = first + 1;
        triangles[0] = first;
        // May still hold an earlier frame's corners, so the caller fills all four, and does so
        // before the next addition, which may replace the array.
        return corners;
    }

    public void AddTriangles(
        Material material, Texture? texture, Rect? clip, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
    {
        var first = (uint)_vertexCount;
        vertices.CopyTo(Add(material, texture, clip, vertices.Length, indices.Length, out var triangles));
        // The given indices count from this call's own first corner: after 100 others, 2 becomes
        // 102.
        for (var i = 0; i < indices.Length; i++)
            triangles[i] = first + indices[i];
    }

    private Span<Vertex> Add(
        Material material, Texture? texture, Rect? clip, int vertexCount, int indexCount, out Span<uint> triangles)
    {
        if (_vertexCount + vertexCount > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, _vertexCount + vertexCount));
        if (_indexCount + indexCount > _indices.Length)
            Array.Resize(ref _indices, Math.Max(_indices.Length * 2, _indexCount + indexCount));

        // Must run before the counts move on, as a new step takes its FirstIndex from _indexCount.
        StepFor(material, texture, clip).IndexCount += indexCount;
        var vertices = _vertices.AsSpan(_vertexCount, vertexCount);
        triangles = _indices.AsSpan(_indexCount, indexCount);
        _vertexCount += vertexCount;
        _indexCount += indexCount;
        return vertices;
    }

    private ref DrawStep StepFor(Material material, Texture? texture, Rect? clip)
    {
        ref var pass = ref CollectionsMarshal.AsSpan(_passes)[^1];
        // A new pass has no steps yet, so it can't extend the last step of the pass before it.
        if (pass.StepCount > 0 && !MakesShape)
        {
            ref var last = ref CollectionsMarshal.AsSpan(_steps)[^1];
            if (last.Texture == texture && last.Material == material && last.Clip == clip && !last.IsOneShape)
                return ref last;
        }
        pass.StepCount++;
        _steps.Add(new DrawStep { Material = material, Texture = texture, Clip = clip, FirstIndex = _indexCount, IsOneShape = MakesShape });
        return ref CollectionsMarshal.AsSpan(_steps)[^1];
    }
}
