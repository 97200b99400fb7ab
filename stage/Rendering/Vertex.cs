using System.Runtime.InteropServices;

namespace Stage;

/// <summary>A corner of a triangle, as the graphics card reads it.</summary>
/// <param name="position">In world space.</param>
/// <param name="uv">Share of the texture, (0, 0) being its upper left.</param>
/// <param name="color">Premultiplied; alpha 0 with color left adds light.</param>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, Vector2 uv, Color32 color)
{
    internal const int Size = 32;

    public Vector3 Position = position;
    public Vector2 Uv = uv;

    /// <summary>
    /// Share of the drawn shape, (0, 0) being its lower left, wherever its picture lies in an atlas. Gradients follow it.
    /// </summary>
    public Vector2 Share;

    public Color32 Color = color;
}
