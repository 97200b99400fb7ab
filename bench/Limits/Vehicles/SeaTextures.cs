using Playhouse.Games.Boats;
using Stage;

namespace Bench.Limits;

/// <summary>All drawings of one trip. The walk through all scenes sails to one port alone, and this limit to each.</summary>
internal sealed class SeaTextures : ILimit
{
    private const double Megabyte = 1 << 20;

    public string Name => "textures of the sea, to the port that needs most";
    public double Max => 160;
    public string Unit => "MB";

    public double Measure() => Ports.All.Max(TexturesTo);

    private static double TexturesTo(Port port)
    {
        using var sea = new BoatsScene(ConstantsBoat.BoatsScene, port.World);
        sea.SetOut();
        return Host.Current.Painter.Graphics.TextureBytes / Megabyte;
    }
}
