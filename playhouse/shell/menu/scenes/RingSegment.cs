namespace Playhouse.Shell;

/// <summary>Makes meshes that stand upright above a hub and are bent around it, so that a few of them close to a ring.</summary>
internal static class RingSegment
{
    private const float DegreesPerColumn = 1;

    /// <summary>Pixels left out at the upper and lower edge: a picture that repeats would show one of them at the other.</summary>
    private const float Inset = 2;

    /// <summary>Degrees by which each picture overlaps the next, so that no crack opens between them wherever the ring stands.</summary>
    private const float Overlap = 0.05f;

    /// <summary>Shows a straight drawing, as high as it is drawn and as wide as the angle asks.</summary>
    /// <param name="picture">A drawing that its pack lists as "repeat", since it needs a texture of its own.</param>
    /// <param name="radius">The radius of its lower edge.</param>
    public static MeshRenderer Of(Sprite picture, float radius, float degrees)
    {
        var inset = Inset / picture.Source.Height;
        var mesh = Bend(radius, degrees, width: 1 + Overlap / degrees, [CornerAt(inset), CornerAt(1 - inset)]);
        return new MeshRenderer { Mesh = mesh, Texture = picture.Texture };

        MeshVertex CornerAt(float up) => new((0, up * picture.Shape.Height), (0, up));
    }

    /// <summary>Shows colors that run into each other, which are drawn several times as fast as a picture.</summary>
    /// <param name="colors">From below, each with its height above the radius.</param>
    public static MeshRenderer Of((float Height, string Color)[] colors, float radius, float degrees)
    {
        var corners = Array.ConvertAll(colors, at => new MeshVertex((0, at.Height)) { Color = Color.Parse(at.Color) });
        return new MeshRenderer { Mesh = Bend(radius, degrees, width: 1, corners) };
    }

    /// <param name="width">As a share of the angle.</param>
    /// <param name="edge">The corners of the left edge from below, at their heights above the radius.</param>
    private static Mesh Bend(float radius, float degrees, float width, ReadOnlySpan<MeshVertex> edge)
    {
        var mesh = new Mesh();
        var columns = (int)MathF.Ceiling(degrees / DegreesPerColumn);
        for (var column = 0; column <= columns; column++)
        {
            var along = width * column / columns;
            var outwards = Quaternion.AboutZ((0.5f - along) * degrees) * Vector3.Up;
            for (var row = 0; row < edge.Length; row++)
            {
                var (height, up) = (edge[row].Position.Y, edge[row].Uv.Y);
                var corner = mesh.Add(edge[row] with { Position = outwards * (radius + height), Uv = (along, up) });
                if (column > 0 && row > 0)
                    mesh.AddQuad(corner - edge.Length - 1, corner - edge.Length, corner, corner - 1);
            }
        }
        return mesh;
    }
}
