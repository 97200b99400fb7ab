using Playhouse.Core;
using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Stage;

namespace Bench.Limits;

/// <summary>The plane has landed, and the photo is taken.</summary>
internal sealed class FlightPhoto : ILimit
{
    public string Name => "the frame that takes the photo of a flight";
    public double Max => 30;
    public string Unit => "ms";

    public double Measure()
    {
        using var flight = PlanesScene.InFlight();
        PlanesScene.Plane.Transform.SetPositionY(PlanesScene.Plane.MinY + 1);
        flight.Release();
        flight.PlayUntil(static () => !PlanesScene.Plane.Enabled, seconds: 60);
        using var screen = new Texture(Photo.Width, Photo.Height);
        flight.LongestFrame = 0;
        flight.PlayUntil(() =>
        {
            // Each frame of a real flight is drawn: the card is warm, and has all drawings.
            Camera.Main!.DrawInto(screen);
            return Playhouse.Games.Vehicles.Photograph.instance!._image.Texture != null;
        }, seconds: 60);
        return flight.LongestFrame;
    }
}
