namespace Stage;

/// <summary>Draws what the cameras see, from back to front, in as few batches as the pictures allow.</summary>
public sealed class Painter : IDisposable
{
    private readonly Host _host;

    internal Painter(Host host) => _host = host;

    internal void Draw() { }

    /// <summary>
    /// A rectangle of a texture, with <paramref name="shape"/> in the local space of <paramref name="world"/> and
    /// <paramref name="source"/> in the texture's pixels, y up from its lower edge.
    /// </summary>
    public void Quad(Material? material, Texture texture, in Matrix world, Rect shape, Rect source, Color32 tint) { }

    /// <summary>Any triangles of one texture, in world space.</summary>
    public void Triangles(Material? material, Texture texture, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices) { }

    /// <summary>Negative when <paramref name="a"/> is drawn before, so lies below, <paramref name="b"/>. An object without a picture counts as its topmost part below it.</summary>
    internal int CompareDrawing(SceneObject a, SceneObject b) => 0;

    public void Dispose() => _ = _host;
}
