using Playhouse.Core;
using Playhouse.Games.Planes;

namespace Bench.Limits;

/// <summary>The plane flies low over island after island, each of which is switched on before it comes into view.</summary>
internal sealed class SwitchedBlock : ILimit
{
    private const int Blocks = 4;

    public string Name => "the frame that switches a block of the planes' land";
    public double Max => 8;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var flight = PlanesScene.InFlight();
        PlanesScene.Plane.Transform.SetPositionY(4);
        double longest = 0;
        for (var i = 0; i < Blocks; i++)
        {
            var block = BlockManagerNew.GetCurrentBlock();
            // Up to where the next one is about to begin.
            var from = PlanesScene.Plane.Transform.Position.X;
            PlanesScene.Plane.Transform.SetPositionX(from + 60);
            flight.Play(2);
            flight.LongestFrame = 0;
            flight.PlayUntil(() => BlockManagerNew.GetCurrentBlock() != block, seconds: 60);
            flight.Play(0.2f);
            longest = Math.Max(longest, flight.LongestFrame);
        }
        return longest;
    }
}
