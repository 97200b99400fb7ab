/*
 * Megabytes of textures after RollOut, for the entry of PlaneTemplates.All that needs most.
 */
using Playhouse.Games.Planes;
using Stage;

namespace Bench.Limits;

/// <summary>All drawings of one flight.</summary>
internal sealed class SkyTextures : ILimit
{
    private const double Megabyte = 1 << 20;

    public string Name => "textures of a flight, in the world that needs most";
    public double Max => 160;
    public string Unit => "MB";

    public double Measure() => PlaneTemplates.All.Max(plane => TexturesOf(plane.Name));

    private static double TexturesOf(string plane)
    {
        // The template's name is passed as the scene's name; the plane itself stays the default.
        using var flight = new PlanesScene(plane);
        flight.RollOut();
        return Host.Current.Painter.Graphics.TextureBytes / Megabyte;
    }
}
