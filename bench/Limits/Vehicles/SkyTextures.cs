using Playhouse.Games.Planes;
using Stage;

namespace Bench.Limits;

/// <summary>All drawings of one flight. The walk through all scenes flies over one world alone, and this limit over each.</summary>
internal sealed class SkyTextures : ILimit
{
    private const double Megabyte = 1 << 20;

    public string Name => "textures of a flight, over the world that needs most";
    public double Max => 160;
    public string Unit => "MB";
    public int Rounds => 1;

    public double Measure() => PlaneTemplates.All.Max(static plane =>
    {
        using var flight = PlanesScene.InFlight(plane.Name);
        return Host.Current.Painter.Graphics.TextureBytes / Megabyte;
    });
}
