using Playhouse.Games.Cars;

namespace Bench.Limits;

/// <summary>The longest frame on the way over three pieces of road, which come and go.</summary>
internal sealed class SwitchedRoad : ILimit
{
    public string Name => "the frame of a race that switches a piece of road";
    public double Max => 8;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = new RacingScene();
        var end = RacingScene.Car.Position.X + 3 * RoadPiece.Length;
        scene.PlayUntil(() => RacingScene.Car.Position.X > end, seconds: 60);
        return scene.LongestFrame;
    }
}
