namespace Playhouse.Shell;

/// <summary>What is seen between two scenes: the raccoon waves from a hot-air balloon in the menu's sky.</summary>
internal static class LoadingPicture
{
    private static readonly (Vector2 Place, float Scale, float Alpha)[] _clouds =
    [
        ((-640, 290), 0.9f, 0.85f),
        ((700, 340), 0.6f, 0.6f),
        ((-420, -120), 0.5f, 0.6f),
        ((560, -110), 1, 0.9f),
        ((-720, -380), 1.1f, 1),
    ];

    private static readonly Clip _flight = new("flight", 4,
        Clip.Lift("flight", (0, -0.12f), (2, 0.12f), (4, -0.12f)),
        Clip.Turn("flight", (0, 0), (1, 1.5f), (3, -1.5f), (4, 0)),
        Clip.Turn("arm", (0, 4), (0.5f, -22), (1, 4), (1.5f, -22), (2, 4), (2.5f, -22), (3, 4), (3.5f, -22), (4, 4)),
        Clip.Turn("head", (0, 1), (2, 5), (4, 1)),
        Clip.Show("lids", (0, "open"), (2.6f, "closed"), (2.74f, "open")))
    { Loops = true };

    /// <summary>Needs the "loading" pack. It hides all that lies below it and takes all pointers.</summary>
    public static SceneObject Make()
    {
        var picture = new SceneObject("Loading picture", new Canvas { SortingLayer = "Popup", Order = 1000 });
        // A stretched drawing is see-through at its edges, so these lie outside the picture.
        picture.Add("Sky", LayoutRect.Fill(-120), new Image { Sprite = Content.Art("loading/sky") });

        var cloud = Content.Art("loading/cloud");
        foreach (var (place, scale, alpha) in _clouds)
            picture.Add("Cloud", LayoutRect.At(Alignment.Center, place, cloud.Size * scale),
                new Image { Sprite = cloud, Color = Color.White.WithAlpha(alpha) });

        var balloon = Content.Figure("loading/balloon");
        balloon.Add(new Animator(RealTimeLoop.MachineFor(_flight)));
        balloon.Add(new RealTimeLoop());
        picture.Add("Balloon", LayoutRect.At(Alignment.Center), new FigureFrame { Figure = balloon });
        return picture;
    }
}
