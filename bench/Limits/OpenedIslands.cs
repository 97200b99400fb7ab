using Playhouse.Games.Boats;

namespace Bench.Limits;

/// <summary>The longest frame behind the veil that opens an island with a game.</summary>
internal sealed class OpenedIslands : ILimit
{
    public string Name => "the frame that opens an island";
    public double Max => 30;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure() => IslandGames.Worst(static (sea, island) =>
    {
        sea.LongestFrame = 0;
        island.Open();
        sea.PlayUntil(() => Island.opened == island && !Island.IsChanging);
        sea.Play(0.2f);
        return sea.LongestFrame;
    });
}
