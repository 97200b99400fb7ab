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

    /// <summary>What fingers reach when they drag a page beyond the book: more than the camera sees from above.</summary>
    private static readonly Vector2 _reach = (12, 8);

    private static Cover AddModel(this SceneObject place, Book book)
    {
        var model = place.Add("Model");
        model.Transform.LocalRotation = Quaternion.About(Vector3.Right, 90);
        var coverShadow = model.AddShadow("Cover shadow", CoverShadowQueue, 0);
        var boards = model.Add("Cover");
        var pages = model.Add("Pages", at: (0, 0, -Gap));
        var shadow = model.AddShadow("Page shadow", 0, AbovePages);
        var turningPage = model.Add("Turning page", at: (0, 0, -2 * Gap));

        book.defaultLeftPage = Paper();
        book.defaultRightPage = Paper();
        book.coverCollider = boards.Add(new MeshCollider { IsTrigger = true, FeelsPointers = false, Mesh = BookMesh.Rectangle(default, _reach) });
        return model.Add(new Cover
        {
            progress = 1,
            coverMaterials = [Solid("#f2645a"), Solid("#f2645a"), Solid("#ffd34e"), Solid("#ffd34e"), Solid("#c9433f")],
            pagesMaterials = [Solid("#ead9b8"), book.defaultLeftPage, book.defaultRightPage],
            flippingPageMaterials = [book.defaultLeftPage, book.defaultRightPage],
            light = new Light((0.35f, -1, -0.3f), Shade: 0.5f),
            coverObject = boards,
            pagesGo = pages,
            flippingPageGo = turningPage,
            leftPageGo = pages.Add("Left page"),
            rightPageGo = pages.Add("Right page"),
            coverShadow = coverShadow.Transform,
            shadow = shadow.Transform,
        });
    }

    private static Material Paper()
    {
        var paper = Material.From("FlipBook/PageText")!;
        paper.WritesDepth = true;
        return paper;
    }

    private static Material Solid(string color)
    {
        var material = new Material(Shaders.Sprite) { WritesDepth = true };
        material.SetColor("_Color", Color.Parse(color));
        return material;
    }

    private static SceneObject AddShadow(this SceneObject model, string name, int queue, float z) => model.Add(name, at: (0, 0, z), new MeshRenderer
    {
        Mesh = BookMesh.Rectangle(default, Vector2.One * ShadowSize),
        Material = new Material(Shaders.Sprite) { Queue = queue },
        Color = Color.Parse("#3b2a33").WithAlpha(0.4f),
    });
}
