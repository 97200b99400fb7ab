namespace Playhouse.Books.FlipBook;

// The book itself. Its own y runs along the spine, and its z downwards.
public static partial class FlipBookTemplate
{
    /// <summary>Between things that lie on each other, so that none shines through.</summary>
    private const float Gap = 0.004f;

    /// <summary>Side of the square of which both shadows are made.</summary>
    private const float ShadowSize = 7.9f;

    /// <summary>Higher than the open pages bulge: the page's shadow falls on them.</summary>
    private const float AbovePages = -0.31f;

    private static Cover AddModel(this SceneObject place, Book book)
    {
        var model = place.Add("Model");
        model.Transform.LocalRotation = Quaternion.About(Vector3.Right, 90);
        var coverShadow = model.AddShadow("Cover shadow", 0.02f);
        var boards = model.Add("Cover");
        var pages = model.Add("Pages", at: (0, 0, -Gap));
        var shadow = model.AddShadow("Page shadow", AbovePages);
        var turningPage = model.Add("Turning page", at: (0, 0, -2 * Gap));

        book.defaultLeftPage = new Material(Shaders.Sprite);
        book.defaultRightPage = new Material(Shaders.Sprite);
        book.coverCollider = boards.Add(new MeshCollider { IsTrigger = true, FeelsPointers = false, Mesh = BookMesh.Rectangle(default, _reach) });
        return model.Add(new Cover
        {
            progress = 1,
            coverMaterials = [.. Enumerable.Range(0, 5).Select(static _ => new Material(Shaders.Sprite))],
            pagesMaterials = [new Material(Shaders.Sprite), book.defaultLeftPage, book.defaultRightPage],
            flippingPageMaterials = [book.defaultLeftPage, book.defaultRightPage],
            coverObject = boards,
            pagesGo = pages,
            flippingPageGo = turningPage,
            leftPageGo = pages.Add("Left page"),
            rightPageGo = pages.Add("Right page"),
            coverShadow = coverShadow.Transform,
            shadow = shadow.Transform,
        });
    }

    /// <summary>What fingers reach when they drag a page beyond the book: all that the camera sees from above.</summary>
    private static readonly Vector2 _reach = (24, 14);

    private static SceneObject AddShadow(this SceneObject model, string name, float z) =>
        model.Add(name, at: (0, 0, z), new MeshRenderer { Mesh = BookMesh.Rectangle(default, Vector2.One * ShadowSize) });
}
