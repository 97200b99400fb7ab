namespace Bookmaker;

// The camera, and what stays where it is on the screen while the camera moves.
public abstract partial class Page
{
    /// <summary>Stands before the page, in units of the finished book.</summary>
    internal const float CameraDepth = -20;

    /// <summary>Above everything that pages have of themselves.</summary>
    private const int PaperLayer = 10;

    private const float ScreenWidth = 19.2f;

    /// <summary>In units of 100 pixels: half the height of the paper above the lower edge of the page.</summary>
    private const float PaperY = -3.9f;

    private readonly List<(Plain Camera, float Zoom, float Seconds)> _closeUps = [];

    /// <summary>Null on pages without text.</summary>
    private Thing? _paper;

    /// <summary>A place in the middle of the screen, whose things stay where they are, wherever the camera goes.</summary>
    protected internal Thing OnScreen => Screen ??= Kind == PageKind.Page3D ? ScreenBeforeBanner() : Place("On-screen");

    /// <summary>Null when nothing stands there.</summary>
    internal Thing? Screen { get; private set; }

    internal int CameraId { get; set; }

    /// <summary>A picture that is wider than the screen goes on at its right.</summary>
    protected internal virtual float PictureWidth => ScreenWidth;

    /// <summary>
    /// Moves the page's camera to a point, and closer: at zoom 2 things look twice as large. It never looks past the edges of the page.
    /// </summary>
    protected internal Plain LookAt(Spot at, float zoom, float seconds)
    {
        if (Kind == PageKind.Page3D)
            return FlyTo(at, zoom, seconds);
        var room = new Vector2(9.6f, 5.4f) * MathF.Max(0, 1 - 1 / zoom);
        var to = Vector2.Max(-room, Vector2.Min((Vector2)at.OnPage, room + (PictureWidth - ScreenWidth, 0)));
        var camera = Eased(new Plain(this, "Camera", "Start", "Complete", "Stop"), Ease.Linear).Set("time", seconds)
            .Set("object", new Reference(_ => CameraId))
            .Set("target_zoom", 1 / zoom)
            .Set("target_vector", new Vector3(to.X * Unit, to.Y * Unit, CameraDepth));
        _closeUps.Add((camera, zoom, seconds));
        return camera;
    }

    /// <summary>A finger on this zone pulls the page along under the camera, which never looks past its edges.</summary>
    /// <param name="zone">From <see cref="TapZone(string, Spot, float, float, Thing?)"/>, as large as the picture.</param>
    protected internal Plain Pan(Thing zone) =>
        new Plain(this, "CameraZone", "Start", "Stop").Set("object", Reference.ToShown(Zone(zone)));

    private Thing Paper()
    {
        if (Kind == PageKind.Page3D)
            return _paper ??= PutBanner();
        if (_paper is null)
        {
            _paper = Place("Paper", inside: OnScreen).InLayer(PaperLayer);
            Stand("Paper-sheet", Whole(IsNight ? "paper-night" : "paper"), (0, PaperY), _paper);
        }
        return _paper;
    }

    /// <summary>The camera zooms evenly, so that what goes with it can keep its size.</summary>
    private void HoldScreenStill()
    {
        if (Screen is null)
            return;
        var sizes = _closeUps.ConvertAll(closeUp => Resize(Screen, 1 / closeUp.Zoom, closeUp.Seconds, Ease.Linear));
        Order[] stopAll = [.. sizes.Select(size => size.Off)];
        foreach (var (closeUp, size) in _closeUps.Zip(sizes))
            closeUp.Camera.With([.. stopAll, size]);
    }
}
