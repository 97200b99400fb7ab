namespace Bench.Limits;

/// <summary>
/// Frames of the snow race while its tracks grow. The least counts, one between two physics steps: the solver makes some garbage for
/// everything that touches while it moves.
/// </summary>
internal sealed class SnowGarbage : ILimit
{
    private const int Frames = 30;

    public string Name => "garbage of a frame near the end of the snow race";
    public double Max => 0;
    public string Unit => "bytes";

    public double Measure()
    {
        using var scene = RacingScene.AtEndOfSnow();
        return Enumerable.Range(0, Frames).Min(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            scene.Frame();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
    }
}
