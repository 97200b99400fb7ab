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

    // The turning page, with 2900, comes after its shadow, with 2800.
    private const int SparklesQueue = 3000;

    /// <summary>What fingers reach when they drag a page beyond the book: more than the camera sees from above.</summary>
    private static readonly Vector2 _reach = (12, 8);

    private static Cover AddModel(this SceneObject place, Book book, FlipBookPictures pictures)
    {
        var model = place.Add("Model");
        model.Transform.LocalRotation = Quaternion.About(Vector3.Right, 90);
        var coverShadow = model.AddShadow("Cover shadow", pictures.Shadow, z: 0);
        coverShadow.Get<Renderer>()!.Material!.Queue = CoverShadowQueue;
        var boards = model.Add("Cover");
        var pages = model.Add("Pages", at: (0, 0, -Gap));
        var shadow = model.AddShadow("Page shadow", pictures.Shadow, AbovePages);
        var turningPage = model.Add("Turning page", at: (0, 0, -2 * Gap));

        book.defaultLeftPage = Paper();
        book.defaultRightPage = Paper();
        book.coverCollider = boards.Add(
            new MeshCollider { IsTrigger = true, TakesPointers = false, Mesh = BookMesh.Rectangle(default, _reach) });
        return model.Add(new Cover
        {
            progress = 1,
            coverMaterials =
            [
                Solid(pictures.Cover), Solid(pictures.Cover), Solid(pictures.Endpaper), Solid(pictures.Endpaper), Solid(pictures.Binding),
            ],
            pagesMaterials = [Solid(pictures.Pages), book.defaultLeftPage, book.defaultRightPage],
            flippingPageMaterials = [book.defaultLeftPage, book.defaultRightPage],
            light = new Light((0.35f, -1, 0.3f), Shade: 0.4f),
            coverObject = boards,
            pagesGo = pages,
            flippingPageGo = turningPage,
            leftPageGo = pages.Add("Left page"),
            rightPageGo = pages.Add("Right page"),
            coverShadow = coverShadow.Transform,
            shadow = shadow.Transform,
        });
    }

    private static Material Paper() => new(PageShaders.Text) { WritesDepth = true };

    private static Material Solid(Texture? picture)
    {
        var material = new Material(Shaders.Sprite) { WritesDepth = true };
        material.SetTexture("_MainTex", picture);
        return material;
    }

    private static SceneObject AddShadow(this SceneObject model, string name, Sprite picture, float z)
    {
        var material = new Material(Shaders.Sprite);
        material.SetSprite("_MainTex", picture);
        var mesh = BookMesh.Rectangle(default, Vector2.One * ShadowSize);
        return model.Add(name, at: (0, 0, z), new MeshRenderer { Mesh = mesh, Material = material });
    }
}
