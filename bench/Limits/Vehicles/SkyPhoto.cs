using System.Diagnostics;
using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Stage;

namespace Bench.Limits;

/// <summary>A camera in the sky photographs the plane as sharply as the screen shows it, while the child steers.</summary>
internal sealed class SkyPhoto : ILimit
{
    public string Name => "the picture that a camera in the sky takes";
    public double Max => 30;
    public string Unit => "ms";

    public double Measure()
    {
        using var flight = PlanesScene.InFlight();
        flight.Play(3);
        // Each frame of a real flight is drawn: the card is warm, and has all drawings.
        using var screen = new Texture(Photo.Width, Photo.Height);
        Camera.Main!.DrawInto(screen);
        Host.Current.Painter.Graphics.Finish();
        var camera = Scenes.Find<PolaroidPhotoNew>(Search.All)!;
        var start = Stopwatch.GetTimestamp();
        camera.TakePolaroidPhoto();
        Host.Current.Painter.Graphics.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
