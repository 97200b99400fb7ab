using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A book on the shelf: its cover in a binding, and all that may lie over it.</summary>
internal static class NookBook
{
    private static readonly Vector2 _cover = (300, 380);

    /// <summary>The way from the middle of the place to that of the cover, beside which the pages show.</summary>
    private static readonly Vector2 _middle = (-10, 0);

    private static readonly Color _glow = Color.Parse("#ffd06a");

    public static SceneObject Make()
    {
        var place = new SceneObject("Book", LayoutRect.At(Alignment.Center, size: _cover), new PointerArea());
        var held = place.Add("Held", LayoutRect.At(Alignment.Center, _middle, _cover));
        var glow = AddPicture(held, "Glow", "book-glow", isShown: false);
        glow.Color = _glow;
        AddPicture(held, "Back", "book-back");

        var front = held.Add("Front", LayoutRect.Fill(), new UiGroup());
        var cover = new RawImage { TakesPointers = false };
        front.Add("Cover", LayoutRect.Fill(), cover);
        AddPicture(front, "Binding", "book-cover");

        var items = held.Add("Items", LayoutRect.Fill(), new UiGroup());
        var cloud = AddPicture(items, "Cloud", "book-cloud", at: (78, -140));
        var ring = AddPicture(items, "Ring", "book-ring", isShown: false);
        ring.TakesPointers = true;
        ring.SceneObject.Add(new DownloadBar());
        var progress = AddPicture(ring.SceneObject, "Progress", "book-ring-fill");
        progress.Fill = ImageFill.Clockwise;

        var present = AddPicture(held, "Present", "book-present", isShown: false);
        var unwrapping = held.Add(Unwrapping.Make(present.SceneObject));

        place.Add(new PressFeedback { _held = held.Transform, _sound = Content.Sound("pick-up") });
        var shine = place.Add(new BookGlow
        {
            glowImage = glow,
            presentImage = present,
            particleTemplate = new Template("Nook sparkles", MakeSparkles),
        });
        place.Add(new NewContentLegacyItem { view = place.Add(new NewContentItemView { _objectsToEnable = [present.SceneObject] }) });
        place.Add(new FairyTailsBook
        {
            bookGlow = shine,
            coverImage = cover,
            coverGroup = front.Get<UiGroup>()!,
            itemsGroup = items.Get<UiGroup>()!,
            allowDownloadGo = cloud.SceneObject,
            downloadProgressBar = ring.SceneObject,
            fillImageRoundBar = progress,
            presentAnimator = unwrapping,
            freeSound = Content.Sound("nook-unwrap"),
        });
        place.Add(new UnreadGlow());
        place.Add(new BookArrival { _held = held.Rect, _stars = AddStars(place), _sound = Content.Sound("sparkle") });
        return place;
    }

    private static Image AddPicture(SceneObject parent, string name, string drawing, Vector2 at = default, bool isShown = true)
    {
        var picture = new Image { Sprite = Content.Art(drawing), TakesPointers = false };
        parent.Add(new SceneObject(name, LayoutRect.At(Alignment.Center, at), picture) { Active = isShown });
        return picture;
    }

    private static SceneObject AddStars(SceneObject place)
    {
        var stars = Bursts.Stars();
        stars.Active = false;
        stars.Transform.Scale = Vector3.One * Screen.PixelsPerUnit;
        return place.Add(stars);
    }

    private static SceneObject MakeSparkles()
    {
        var sparkles = new SceneObject("Sparkles", new ParticleEmitter
        {
            Sprites = [Content.Art("twinkle")],
            Shape = new PictureShape { Sprite = Content.Art("book-cover"), IsHollow = true },
            InWorld = false,
            Rate = 3,
            PrewarmTime = 1,
            Life = (0.8f, 1.4f),
            Size = (0.25f, 0.5f),
            Turn = (-20, 20),
            StartColor = Color.Parse("#fff3b0"),
            SizeOverLife = Curve.Through((0, 0), (0.4f, 1), (1, 0)),
        });
        sparkles.Transform.Scale = Vector3.One * Screen.PixelsPerUnit;
        return sparkles;
    }
}
