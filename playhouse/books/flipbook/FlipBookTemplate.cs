namespace Playhouse.Books.FlipBook;

/// <summary>The book on its table, with camera, sparkles and sound, as the player makes it for each book of this kind.</summary>
public static partial class FlipBookTemplate
{
    public const string Key = "FlipBook";

    /// <summary>Units of the world for one of the book's own.</summary>
    private const float BookScale = 11;

    public static Template Make() => new(Key, Build);

    private static SceneObject Build()
    {
        var root = new SceneObject(Key);
        var book = new Book();
        root.AddRoom(book);

        var place = root.Add("Book");
        place.Transform.Scale = Vector3.One * BookScale;
        book.cover = place.AddModel(book);
        book.flipParticles = place.Add("Sparkles").Add(new ParticleEmitter());
        book.pageFlipSound = Content.Sound("page-turn");

        book.cameraControl = root.AddCamera(book.cover);
        root.Add(book);
        return root;
    }

    /// <summary>A rig that turns about the book and flies from view to view.</summary>
    private static CameraControl AddCamera(this SceneObject root, Cover cover)
    {
        var rotator = root.Add("Rotator");
        var wrapper = rotator.Add("Wrapper");
        var camera = wrapper.Add("Camera").Add(new Camera
        {
            IsPerspective = true,
            FieldOfView = 45,
            HasDepth = true,
            Depth = 1,
            Layers = 1 << Layers.Default,
        });
        return rotator.Add(new CameraControl
        {
            cover = cover,
            rotator = rotator.Transform,
            cameraWrapper = wrapper.Transform,
            cameraTransform = camera.Transform,
            rayCamera = camera,
        });
    }
}
