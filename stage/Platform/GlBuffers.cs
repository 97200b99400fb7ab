using Silk.NET.OpenGL;

namespace Stage;

/// <summary>The corners and triangles of the picture that is drawn, as the graphics card reads them.</summary>
internal sealed unsafe class GlBuffers
{
    private readonly GL _gl;
    private readonly uint _vertexArray;
    private readonly uint _vertices;
    private readonly uint _indices;

    public GlBuffers(GL gl)
    {
        _gl = gl;
        _vertexArray = gl.GenVertexArray();
        _vertices = gl.GenBuffer();
        _indices = gl.GenBuffer();

        gl.BindVertexArray(_vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        Describe(0, 3, VertexAttribPointerType.Float, 0);
        Describe(1, 2, VertexAttribPointerType.Float, 12);
        Describe(2, 2, VertexAttribPointerType.Float, 20);
        Describe(3, 4, VertexAttribPointerType.UnsignedByte, 28);
    }

    /// <summary>The next triangles that are drawn are those of this picture.</summary>
    public void Fill(DrawList picture)
    {
        _gl.BindVertexArray(_vertexArray);
        Fill(BufferTargetARB.ArrayBuffer, _vertices, picture.Vertices);
        Fill(BufferTargetARB.ElementArrayBuffer, _indices, picture.Indices);
    }

    /// <param name="place">As the vertex shader numbers it.</param>
    /// <param name="offset">In a <see cref="Vertex"/>, in bytes.</param>
    private void Describe(uint place, int count, VertexAttribPointerType type, int offset)
    {
        _gl.EnableVertexAttribArray(place);
        _gl.VertexAttribPointer(place, count, type, type == VertexAttribPointerType.UnsignedByte, Vertex.Size, (void*)offset);
    }

    private void Fill<T>(BufferTargetARB target, uint buffer, ReadOnlySpan<T> content) where T : unmanaged
    {
        _gl.BindBuffer(target, buffer);
        fixed (T* first = content)
            _gl.BufferData(target, (nuint)(content.Length * sizeof(T)), first, BufferUsageARB.StreamDraw);
    }
}
