namespace Playhouse.Books.FlipBook;

// What stands around the book.
public static partial class FlipBookTemplate
{
    // All of it is drawn before the book, and the book's shadow on it.
    private const int RoomQueue = 1000;
    private const int CoverShadowQueue = 1500;

    /// <summary>Below the book's shadow.</summary>
    private const float TableTop = -0.4f;

    private const float FloorHeight = -25;
    private const float WallDepth = 172;

    /// <summary>What the camera sees of the wall when it looks straight on. Beyond, the picture goes on as it does at its edges.</summary>
    private static readonly Vector2 _wall = (356, 200);

    /// <summary>From above its whole width is seen, and from the front its far edge.</summary>
    private static readonly Vector2 _table = (112, 84);

    private static readonly Quaternion _lying = Quaternion.About(Vector3.Right, 90);

    private static void AddRoom(this SceneObject root, Book book)
    {
        book.backgroundMaterial = OfRoom();
        book.floorMaterial = OfRoom();
        book.tableMaterial = OfRoom();
        root.AddFlat("Background", book.backgroundMaterial, at: (0, FloorHeight + _wall.Y / 2, WallDepth), Wide(_wall));
        root.AddFlat("Floor", book.floorMaterial, at: (0, FloorHeight, WallDepth - _wall.Y / 2), Wide(_wall))
            .Transform.LocalRotation = _lying;
        root.AddFlat("Table", book.tableMaterial, at: (0, TableTop, -9), Rounded(_table, 7)).Transform.LocalRotation = _lying;
    }

    private static Material OfRoom()
    {
        var material = Solid(null);
        material.Queue = RoomQueue;
        return material;
    }

    private static SceneObject AddFlat(this SceneObject root, string name, Material material, Vector3 at, Mesh mesh) =>
        root.Add(name, at, new MeshRenderer { Mesh = mesh, Material = material });

    /// <summary>A rectangle three times as wide as its picture, which lies in the middle.</summary>
    private static Mesh Wide(Vector2 size)
    {
        var mesh = BookMesh.Rectangle(default, (size.X * 3, size.Y));
        foreach (ref var vertex in mesh.Vertices)
            vertex.Uv.X = vertex.Uv.X * 3 - 1;
        return mesh;
    }

    private static Mesh Rounded(Vector2 size, float radius)
    {
        const int Steps = 8;
        var mesh = new Mesh();
        for (var corner = 0; corner < 4; corner++)
            for (var step = 0; step <= Steps; step++)
            {
                var angle = (corner + step / (float)Steps) * MathF.PI / 2;
                var (sin, cos) = MathF.SinCos(angle);
                var middle = new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
                var point = Vector2.Scale(middle, size / 2 - Vector2.One * radius) + new Vector2(cos, sin) * radius;
                mesh.Add(new MeshVertex(point, (point.X / size.X + 0.5f, point.Y / size.Y + 0.5f)));
            }
        for (var i = 2; i < mesh.VertexCount; i++)
            mesh.AddTriangle(0, i, i - 1);
        return mesh;
    }
}
