namespace Bookmaker;

// The camera of a stand-up page, and the paper banner with the text, which seems to stay where it is on the screen.
public abstract partial class Page
{
    /// <summary>Where the reader sees the feet of the paper banner, in units of 100 pixels.</summary>
    private const float BannerY = -5.25f;

    /// <summary>The middle of the text above the banner's feet.</summary>
    internal const float BannerTextY = 1.37f;

    /// <summary>How near the banner is to the camera that has flown somewhere, compared with home.</summary>
    private const float BannerNearness = 0.8f;

    /// <summary>Seconds by which the camera follows its way later, as it does so softly.</summary>
    private const float CameraLag = 0.1f;

    private readonly List<(Plain Camera, Vector3 Eye, float Zoom, float Seconds)> _flights = [];

    /// <summary>Holds the paper of a stand-up page, and goes with the camera. Null on pages without text.</summary>
    internal Thing? Banner { get; private set; }

    /// <summary>
    /// Takes the camera to a point of a stand-up page, from where it always looks. What stands there rises in the middle of the picture.
    /// </summary>
    private Plain FlyTo(Spot at, float zoom, float seconds)
    {
        var to = zoom == 1 ? ReadersView.Eye : at.OnPage * WorldUnit + (ReadersView.Eye - ReadersView.Middle) / zoom;
        var flight = Eased(new Plain(this, "Camera", "Start", "Complete", "Stop"), Ease.InOutSine).Set("time", seconds)
            .Set("object", new Reference(_ => CameraId))
            .Set("target_zoom", 1f)
            .Set("target_vector", to)
            .Set("target_rotation", new Vector3(-ReadersView.Pitch, 0, 0));
        _flights.Add((flight, to, zoom, seconds));
        return flight;
    }

    /// <summary>
    /// A paper that stands before the book and leans back, so that its text is seen as on every other page. Figures lie down away from the
    /// reader, where the book would cut through this one: so it stands turned round, and its picture turned back.
    /// </summary>
    private Thing PutBanner()
    {
        var feet = ReadersView.TableAt(BannerY * Unit);
        var scale = ReadersView.ScaleAt(Vector3.Dot(feet - ReadersView.Eye, ReadersView.Ahead)) / WorldScale;
        Banner = new Thing(this, "Banner", null, feet / WorldUnit).InLayer(PaperLayer);
        var fold = new Thing(this, "Banner-fold", Banner, default) { Lean = -ReadersView.Pitch };
        var sheet = new Thing(this, "Banner-sheet", fold, default)
        {
            Look = new PictureLook(Load(IsNight ? "banner-night" : "banner", 1).Flat()),
            Scale = scale,
        };
        Banner.Keys["rotation"] = sheet.Keys["rotation"] = new Vector3(0, 180, 0);
        return sheet;
    }

    /// <summary>The banner's own pixels are those of the screen, so all that stays there can stand in its plane.</summary>
    private Thing ScreenBeforeBanner() => new(this, "On-screen", Paper(), (0, -BannerY));

    /// <summary>The banner goes where the camera goes, so that it seems to stay where it is on the screen.</summary>
    private void HoldBannerStill()
    {
        if (Banner is not { } banner || _paper is not { } sheet)
            return;
        var feet = new Vector3(banner.At.X, banner.At.Y, banner.Depth) * WorldUnit - ReadersView.Eye;
        var moves = _flights.ConvertAll(flight =>
        {
            // Nearer than the paper that it would sink into.
            var share = flight.Zoom == 1 ? 1 : BannerNearness / flight.Zoom;
            var to = Spot.InSpace((flight.Eye + feet * share) / WorldUnit);
            var (move, size) = (Move(banner, to, flight.Seconds), Resize(sheet, sheet.Scale * share, flight.Seconds));
            return (Cue[])[Wait(CameraLag).Then(move, size), move, size];
        });
        Order[] stopAll = [.. moves.SelectMany(cues => cues.Select(cue => cue.Off))];
        foreach (var (flight, move) in _flights.Zip(moves))
            flight.Camera.With([.. stopAll, move[0]]);
    }
}
