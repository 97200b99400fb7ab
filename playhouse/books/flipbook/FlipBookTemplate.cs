namespace Playhouse.Books.FlipBook;

/// <summary>The book on its table, with camera, sparkles and sound, as the player makes it for each book of this kind.</summary>
public static partial class FlipBookTemplate
{
    public const string Key = "FlipBook";

    /// <summary>Units of the world for one of the book's own.</summary>
    private const float BookScale = 11;

    /// <summary>Puts the book in the middle of the view from above.</summary>
    private const float BookZ = -2.9f;

    public static Template Make()
    {
        // Taken now, the drawings stay at hand for as long as the scene in which it is made.
        var pictures = new FlipBookPictures();
        return new Template(Key, () => Build(pictures));
    }

    private static SceneObject Build(FlipBookPictures pictures)
    {
        var root = new SceneObject(Key);
        var book = new Book
        {
            defaultBackground = pictures.Background,
            defaultFloor = pictures.Floor,
            defaultTable = pictures.Table,
            pageFlipSound = Content.Sound("page-turn"),
        };
        root.AddRoom(book);
        var place = root.Add("Book", at: (0, 0, BookZ));
        place.Transform.Scale = Vector3.One * BookScale;
        book.cover = place.AddModel(book, pictures);
        book.flipParticles = place.Add("Sparkles").Add(Sparkles(pictures.Sparkles));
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

    /// <summary>Stars along the outer edge of the turning page, which stay behind as it moves on.</summary>
    private static ParticleEmitter Sparkles(IReadOnlyList<Sprite> sprites) => new()
    {
        Sprites = sprites,
        FacesCamera = true,
        Material = new Material(Shaders.Sprite) { Queue = SparklesQueue },
        PlayOnEnable = false,
        InWorld = true,
        Shape = new BoxShape { Size = (0.1f, 0.1f, Cover.PAGE_HEIGHT) },
        Rate = 70,
        Life = (0.3f, 0.8f),
        Size = (0.12f, 0.34f),
        Turn = (0, 360),
        StartColor = (Color.White, Color.Parse("#ffe680")),
        Spin = (-90, 90),
        SizeOverLife = Curve.Through((0, 0), (0.25f, 1), (1, 0)),
        Force = (0, -0.4f),
    };
}
