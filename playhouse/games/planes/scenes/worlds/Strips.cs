namespace Playhouse.Games.Planes;

/// <summary>Plain colored surfaces that are wider than any view: ground and haze.</summary>
internal static class Strips
{
    /// <summary>Half of the width of a strip, in units.</summary>
    private const float HalfWidth = 400;

    /// <summary>Goes through all these lines, each from left to right, and blends their colors.</summary>
    public static MeshRenderer Through(params ReadOnlySpan<(float Height, float Depth, Color Color)> lines)
    {
        var mesh = new Mesh();
        foreach (var (height, depth, color) in lines)
        {
            mesh.Add(new MeshVertex((-HalfWidth, height, depth)) { Color = color });
            mesh.Add(new MeshVertex((HalfWidth, height, depth)) { Color = color });
        }
        for (var i = 0; i < lines.Length - 1; i++)
            mesh.AddQuad(2 * i, 2 * i + 2, 2 * i + 3, 2 * i + 1);
        return new MeshRenderer { Mesh = mesh };
    }
}
