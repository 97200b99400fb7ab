using System.Globalization;

namespace Bench.Limits;

/// <summary>Measures every limit, several times, and prints the best of each: what else the machine does only slows.</summary>
internal static class LimitCheck
{
    private const int Rounds = 5;

    private static readonly ILimit[] _all =
    [
        new MovingSprites(), new RunningTweens(), new AnimatedFigures(), new LivingParticles(), new PileOfCircles(), new PaintedStrokes(),
        new RunningUiTweens(), new SignalHits(), new SavedStore(), new SteadyGarbage(), new FirstFrame(),
    ];

    public static int Run()
    {
        var missed = 0;
        foreach (var limit in _all)
        {
            var best = double.MaxValue;
            for (var round = 0; round < Rounds; round++)
                best = Math.Min(best, limit.Measure());
            var holds = best <= limit.Max;
            missed += holds ? 0 : 1;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{(holds ? "held  " : "MISSED")} {limit.Name}: {best:0.###} {limit.Unit}, at most {limit.Max:0.###}"));
        }
        return missed == 0 ? 0 : 1;
    }
}
