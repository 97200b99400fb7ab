using Playhouse.Games.Planes;

namespace Bench.Limits;

/// <summary>The plane flies low over island after island, each of which is switched on before it comes into view.</summary>
internal sealed class SwitchedBlock : ILimit
{
    private const int Switches = 8;

    public string Name => "the frame that switches a block of the planes' land";
    public double Max => 8;
    public string Unit => "ms";
    public int Rounds => 2;

    /// <summary>A bit for each block that is switched on.</summary>
    private static int Shown
    {
        get
        {
            var blocks = BlockManagerNew.instance!._blockContainer.Transform.Children;
            var shown = 0;
            for (var i = 0; i < blocks.Count; i++)
                shown |= blocks[i].SceneObject.Active ? 1 << i : 0;
            return shown;
        }
    }

    public double Measure()
    {
        using var flight = PlanesScene.InFlight();
        PlanesScene.Plane.TurboVelocity = 60;
        PlanesScene.Plane.SetMode(PlaneMode.Turbo);
        double longest = 0;
        for (var i = 0; i < Switches;)
        {
            var before = Shown;
            flight.LongestFrame = 0;
            flight.Frame();
            if (Shown == before)
                continue;
            longest = Math.Max(longest, flight.LongestFrame);
            i++;
        }
        return longest;
    }
}
