namespace Bench.Limits;

/// <summary>The longest frame behind the veil that opens an island with a game.</summary>
internal sealed class IslandOpening(string name) : ILimit
{
    public string Name => $"the frame that opens an island, {name}";
    public double Max => 30;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var visit = new VisitedIsland(name);
        visit.Sea.LongestFrame = 0;
        visit.Open();
        visit.Sea.Play(0.2f);
        return visit.Sea.LongestFrame;
    }
}
