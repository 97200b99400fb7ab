using Playhouse.Games.Cars;

namespace Bench.Limits;

/// <summary>A figure of a whole race.</summary>
internal sealed class RoadLimit(RaceKind race, string what, double max, Func<WholeRoad, double> figure) : ILimit
{
    public string Name => $"{what} of {race.Scene}";
    public double Max => max;
    public string Unit => "ms";

    /// <summary>Each takes long, and is a mean or a maximum of many frames already.</summary>
    public int Rounds => 2;

    public double Measure()
    {
        using var road = new WholeRoad(race);
        return figure(road);
    }
}
