using Playhouse.Games.Planes;

namespace Bench.Limits;

/// <summary>The longest frame while blocks of land are switched on and off, in the world where that takes longest.</summary>
internal sealed class SwitchedBlock : ILimit
{
    /// <summary>In units a frame: each block is passed within a second.</summary>
    private const float Speed = 4;
    private const int Frames = 320;

    public string Name => "the frame that switches a block of land";
    public double Max => 8;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure() => PlaneTemplates.All.Max(plane => Fly(plane.Name));

    private static double Fly(string plane)
    {
        using var flight = new PlanesScene(plane);
        flight.RollOut();
        flight.LongestFrame = 0;
        for (var i = 0; i < Frames; i++)
        {
            flight.Plane.Position += (Speed, 0, 0);
            flight.Frame();
        }
        return flight.LongestFrame;
    }
}
