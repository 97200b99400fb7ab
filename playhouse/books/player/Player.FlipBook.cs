using Playhouse.Books.FlipBook;

namespace Playhouse.Books;

// The book on the table.
public sealed partial class Player
{
    /// <summary>For books that lie on a table.</summary>
    internal Template? flipBookTemplate;

    /// <summary>Null for books that fill the screen with their pages.</summary>
    internal Book? flipBook;

    /// <summary>The scene changes, the whole book does, or a page turns under a finger: no other change can begin.</summary>
    internal bool IsChanging => loading || busy || flipBook?.processing == true;

    /// <summary>Whose things fingers reach through the camera over the table.</summary>
    public void SetGlobalRaycasterScene(Scene? scene) => flipBook?.cameraControl.raycaster.scene = scene;

    /// <summary>It sleeps until the scenes of the book are there.</summary>
    internal void AddFlipBook()
    {
        if (flipBookTemplate?.MakeAsleep() is not { } table)
            return;
        flipBook = table.Get<Book>();
        flipBook?.player = this;
        table.Active = false;
        table.SetParent(SceneObject, Keep.Local);
    }

    private void RemoveFlipBook()
    {
        flipBook?.SceneObject.Active = false;
        flipBook?.SceneObject.Destroy();
        flipBook = null;
    }
}
