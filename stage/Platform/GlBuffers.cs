using Silk.NET.OpenGL;

namespace Stage;

/// <summary>The corners and triangles of the picture that is drawn, as the graphics card reads them.</summary>
internal sealed unsafe class GlBuffers
{
    private readonly GL _gl;
    private readonly uint _vertexArray;
    private readonly uint _vertices;
    private readonly uint _layers;
    private readonly uint _indices;

    public GlBuffers(GL gl)
    {
        _gl = gl;
        _vertexArray = gl.GenVertexArray();
        _vertices = gl.GenBuffer();
        _layers = gl.GenBuffer();
        _indices = gl.GenBuffer();

        gl.BindVertexArray(_vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        Describe(0, 3, VertexAttribPointerType.Float, Vertex.Size, 0);
        Describe(1, 2, VertexAttribPointerType.Float, Vertex.Size, 12);
        Describe(2, 2, VertexAttribPointerType.Float, Vertex.Size, 20);
        Describe(3, 4, VertexAttribPointerType.UnsignedByte, Vertex.Size, 28);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _layers);
        Describe(4, 1, VertexAttribPointerType.Float, sizeof(float), 0);
    }

    /// <summary>The next triangles that are drawn are those of this picture.</summary>
    public void Fill(DrawList picture)
    {
        _gl.BindVertexArray(_vertexArray);
        Fill(BufferTargetARB.ArrayBuffer, _vertices, picture.Vertices);
        Fill(BufferTargetARB.ArrayBuffer, _layers, picture.Layers);
        Fill(BufferTargetARB.ElementArrayBuffer, _indices, picture.Solid, picture.Indices);
    }

    /// <param name="place">As the vertex shader numbers it.</param>
    /// <param name="step">Bytes from one corner to the next.</param>
    /// <param name="offset">In these, in bytes.</param>
    private void Describe(uint place, int count, VertexAttribPointerType type, uint step, int offset)
    {
        _gl.EnableVertexAttribArray(place);
        _gl.VertexAttribPointer(place, count, type, type == VertexAttribPointerType.UnsignedByte, step, (void*)offset);
    }

    private void Fill<T>(BufferTargetARB target, uint buffer, ReadOnlySpan<T> content, ReadOnlySpan<T> more = default) where T : unmanaged
    {
        _gl.BindBuffer(target, buffer);
        _gl.BufferData(target, (nuint)((content.Length + more.Length) * sizeof(T)), null, BufferUsageARB.StreamDraw);
        _gl.BufferSubData(target, 0, content);
        _gl.BufferSubData(target, content.Length * sizeof(T), more);
    }
}
