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

    /// <summary>A paper that stands before the book and leans back, so that its text is seen as on every other page.</summary>
    private Thing Banner()
    {
        var feet = ReadersView.TableAt(BannerY * Unit);
        var scale = ReadersView.ScaleAt(Vector3.Dot(feet - ReadersView.Eye, ReadersView.Ahead)) / WorldScale;
        return new Thing(this, "Banner", null, feet / WorldUnit)
        {
            Look = new PictureLook(Load(IsNight ? "banner-night" : "banner", 1).Flat()),
            Scale = scale,
            Lean = ReadersView.Pitch,
        }.InLayer(PaperLayer);
    }

    /// <summary>The banner's own pixels are those of the screen, so all that stays there can stand in its plane.</summary>
    private Thing ScreenBeforeBanner() => new(this, "On-screen", Paper(), (0, -BannerY));

    /// <summary>The banner goes where the camera goes, so that it seems to stay where it is on the screen.</summary>
    private void HoldBannerStill()
    {
        if (Kind != PageKind.Page3D || _paper is null)
            return;
        var feet = new Vector3(_paper.At.X, _paper.At.Y, _paper.Depth) * WorldUnit - ReadersView.Eye;
        var moves = _flights.ConvertAll(flight =>
        {
            // Nearer than the paper that it would sink into.
            var share = flight.Zoom == 1 ? 1 : BannerNearness / flight.Zoom;
            var to = Spot.InSpace((flight.Eye + feet * share) / WorldUnit);
            var (move, size) = (Move(_paper, to, flight.Seconds), Resize(_paper, _paper.Scale * share, flight.Seconds));
            return (Cue[])[Wait(CameraLag).Then(move, size), move, size];
        });
        Order[] stopAll = [.. moves.SelectMany(cues => cues.Select(cue => cue.Off))];
        foreach (var (flight, move) in _flights.Zip(moves))
            flight.Camera.With([.. stopAll, move[0]]);
    }
}
