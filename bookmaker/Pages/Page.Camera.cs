namespace Bookmaker;

// The camera, and the paper that stays where it is on the screen while the camera moves.
public abstract partial class Page
{
    /// <summary>Stands before the page, in units of the finished book.</summary>
    internal const float CameraDepth = -20;

    /// <summary>Above everything that pages have of themselves.</summary>
    private const int PaperLayer = 10;

    /// <summary>In units of 100 pixels: half the height of the paper above the lower edge of the page.</summary>
    private const float PaperY = -3.9f;

    private readonly List<(Plain Camera, Spot At, float Zoom, float Seconds)> _closeUps = [];

    /// <summary>Null on pages without text.</summary>
    private Thing? _paper;

    internal int CameraId { get; set; }

    /// <summary>
    /// Moves the page's camera to a point, and closer: at zoom 2 things look twice as large. It never looks past the edges of the page.
    /// </summary>
    protected internal Plain LookAt(Spot at, float zoom, float seconds)
    {
        var room = new Vector2(9.6f, 5.4f) * MathF.Max(0, 1 - 1 / zoom);
        var to = Vector2.Max(-room, Vector2.Min(at.OnPage, room));
        var camera = Eased(new Plain(this, "Camera", "Start", "Complete", "Stop"), Ease.Linear).Set("time", seconds)
            .Set("object", new Reference(_ => CameraId))
            .Set("target_zoom", 1 / zoom)
            .Set("target_vector", new Vector3(to.X * Unit, to.Y * Unit, CameraDepth));
        _closeUps.Add((camera, (to.X, to.Y), zoom, seconds));
        return camera;
    }

    private Thing Paper()
    {
        if (_paper is null)
        {
            _paper = Place("Paper").InLayer(PaperLayer);
            Stand("Paper-sheet", Whole(IsNight ? "paper-night" : "paper"), (0, PaperY), _paper);
        }
        return _paper;
    }

    /// <summary>The camera zooms evenly, so the paper can keep up with it.</summary>
    private void HoldPaperStill()
    {
        if (_paper is null)
            return;
        var motions = _closeUps.ConvertAll(closeUp => (Cue[])
            [Move(_paper, closeUp.At, closeUp.Seconds, Ease.Linear), Resize(_paper, 1 / closeUp.Zoom, closeUp.Seconds, Ease.Linear)]);
        Order[] stopAll = [.. motions.SelectMany(pair => pair).Select(motion => motion.Off)];
        foreach (var (closeUp, own) in _closeUps.Zip(motions))
            closeUp.Camera.With([.. stopAll, own[0], own[1]]);
    }
}
