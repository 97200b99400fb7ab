using Playhouse.Books.FlipBook;

namespace Playhouse.Books;

// The book on the table.
public sealed partial class Player
{
    /// <summary>Null for books that fill the screen with their pages.</summary>
    internal Book? flipBook;

    /// <summary>Whose things fingers reach through the camera over the table.</summary>
    public void SetGlobalRaycasterScene(Scene? scene) => flipBook?.cameraControl.raycaster.scene = scene;
}
