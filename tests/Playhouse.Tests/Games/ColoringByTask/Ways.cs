using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

internal static class Ways
{
    /// <summary>Ways to play that are known by their indices and have no values.</summary>
    public static ColoringStrategyCollection Make(int count) =>
        new([.. Enumerable.Range(0, count).Select(static way => new ColoringStrategyData(way, null!, null!))]);
}
