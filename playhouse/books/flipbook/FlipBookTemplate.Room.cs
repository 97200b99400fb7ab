namespace Playhouse.Books.FlipBook;

// What stands around the book.
public static partial class FlipBookTemplate
{
    // All of it is drawn before the book, and the book's shadow on it.
    private const int RoomQueue = 1000;
    private const int CoverShadowQueue = 1500;

    private static void AddRoom(this SceneObject root, Book book)
    {
        book.backgroundMaterial = OfRoom("#d3ebf7");
        book.floorMaterial = OfRoom("#f6dfa4");
        book.tableMaterial = OfRoom("#e6bc8e");
        root.AddPicture("Background", book.backgroundMaterial, at: (0, 60, 130), size: (480, 270), turn: 0);
        root.AddPicture("Floor", book.floorMaterial, at: (0, -60, 0), size: (480, 270), turn: 90);
        root.AddPicture("Table", book.tableMaterial, at: (0, -0.4f, -2.9f), size: (128, 72), turn: 90);
    }

    private static Material OfRoom(string color)
    {
        var material = Solid(color);
        material.Queue = RoomQueue;
        return material;
    }

    /// <param name="turn">0 stands, 90 lies.</param>
    private static void AddPicture(this SceneObject root, string name, Material material, Vector3 at, Vector2 size, float turn)
    {
        var picture = root.Add(name, at, new MeshRenderer { Mesh = BookMesh.Rectangle(default, size), Material = material });
        picture.Transform.LocalRotation = Quaternion.About(Vector3.Right, turn);
    }
}
