/*
 * Megabytes of textures after setting out, for the port that needs most. Each port gets a scene of
 * its own, disposed before the next one opens.
 */
using Playhouse.Games.Boats;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>The drawings of the way to each port. The walk only takes one.</summary>
internal sealed class SeaTextures : ILimit
{
    private const double Megabyte = 1 << 20;

    private static readonly IslandType[] _ports =
        [IslandType.BoatStandart, IslandType.BoatIndustrial, IslandType.BoatPirate, IslandType.BoatMorphing, IslandType.BoatSuperhero];

    public string Name => "textures of the sea, to the port that needs most";
    public double Max => 160;
    public string Unit => "MB";

    public double Measure() => _ports.Max(TexturesTo);

    private static double TexturesTo(IslandType port)
    {
        using var sea = new BoatsScene(ConstantsBoat.BoatsScene, port);
        sea.SetOut();
        // Read before the scene is disposed. The limit of 160 is 167,772,160 bytes.
        return Host.Current.Painter.Graphics.TextureBytes / Megabyte;
    }
}
