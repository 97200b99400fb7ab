namespace Playhouse.Books.FlipBook;

// What stands around the book.
public static partial class FlipBookTemplate
{
    private static void AddRoom(this SceneObject root, Book book)
    {
        book.backgroundMaterial = new Material(Shaders.Sprite);
        book.floorMaterial = new Material(Shaders.Sprite);
        book.tableMaterial = new Material(Shaders.Sprite);
    }
}
