namespace Playhouse.Shell;

/// <summary>Bends a straight drawing around a hub, so that a few of them close to a ring.</summary>
internal static class BentPicture
{
    private const float DegreesPerColumn = 1;

    /// <summary>Pixels left out at the upper and lower edge: a picture that repeats would show one of them at the other.</summary>
    private const float Inset = 2;

    /// <summary>Degrees by which each picture overlaps the next, so that no crack opens between them wherever the ring stands.</summary>
    private const float Overlap = 0.05f;

    /// <summary>Makes a mesh that stands upright above the origin, as high as it is drawn and as wide as the angle asks.</summary>
    /// <param name="picture">A drawing that its pack lists as "repeat", since it needs a texture of its own.</param>
    /// <param name="radius">The radius of its lower edge.</param>
    public static MeshRenderer Make(Sprite picture, float radius, float degrees)
    {
        var mesh = new Mesh();
        var columns = (int)MathF.Ceiling(degrees / DegreesPerColumn);
        var inset = Inset / picture.Source.Height;
        for (var column = 0; column <= columns; column++)
        {
            var along = (1 + Overlap / degrees) * column / columns;
            var outwards = Quaternion.AboutZ((0.5f - along) * degrees) * Vector3.Up;
            var foot = mesh.Add(Corner(inset));
            var top = mesh.Add(Corner(1 - inset));
            if (column > 0)
                mesh.AddQuad(foot - 2, top - 2, top, foot);

            MeshVertex Corner(float up) => new(outwards * (radius + up * picture.Shape.Height), (along, up));
        }
        return new MeshRenderer { Mesh = mesh, Texture = picture.Texture };
    }

    /// <summary>Colors that run into each other, in place of a picture: they are drawn several times as fast.</summary>
    /// <param name="colors">From below, each with its height above the radius.</param>
    public static MeshRenderer Blend(float radius, float degrees, (float Height, string Color)[] colors)
    {
        var mesh = new Mesh();
        var columns = (int)MathF.Ceiling(degrees / DegreesPerColumn);
        for (var column = 0; column <= columns; column++)
        {
            var outwards = Quaternion.AboutZ((0.5f - (float)column / columns) * degrees) * Vector3.Up;
            foreach (var (i, (height, color)) in colors.Index())
            {
                var corner = mesh.Add(new MeshVertex(outwards * (radius + height)) { Color = Color.Parse(color) });
                if (column > 0 && i > 0)
                    mesh.AddQuad(corner - colors.Length - 1, corner - colors.Length, corner, corner - 1);
            }
        }
        return new MeshRenderer { Mesh = mesh };
    }
}
