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

    internal int CameraId { get; set; }

    private Thing Paper
    {
        get
        {
            if (field is null)
            {
                field = Place("Paper").InLayer(PaperLayer);
                Stand("Paper-sheet", Whole(IsNight ? "paper-night" : "paper"), (0, PaperY), field);
            }
            return field;
        }
    }

    /// <summary>Moves the page's camera to a point, and closer: at zoom 2 things look twice as large.</summary>
    protected internal Plain LookAt(Spot at, float zoom, float seconds)
    {
        var camera = Eased(new Plain(this, "Camera", "Start", "Complete", "Stop"), Ease.Linear).Set("time", seconds)
            .Set("object", new Later(() => CameraId))
            .Set("target_zoom", 1 / zoom)
            .Set("target_vector", new Later(() => new Vector3(at.OnPage.X * Unit, at.OnPage.Y * Unit, CameraDepth)));
        _closeUps.Add((camera, at, zoom, seconds));
        return camera;
    }

    /// <summary>The camera zooms evenly, so the paper can keep up with it.</summary>
    private void HoldPaperStill()
    {
        if (!Things.Exists(thing => thing.Name == "Paper"))
            return;
        var motions = _closeUps.ConvertAll(closeUp => (Cue[])
            [Move(Paper, closeUp.At, closeUp.Seconds, Ease.Linear), Resize(Paper, 1 / closeUp.Zoom, closeUp.Seconds, Ease.Linear)]);
        Order[] stopAll = [.. motions.SelectMany(pair => pair).Select(motion => motion.Off)];
        foreach (var (closeUp, own) in _closeUps.Zip(motions))
            closeUp.Camera.With([.. stopAll, own[0], own[1]]);
    }
}
