using System.Diagnostics;
using Playhouse.Games.Cooking;
using Stage;

namespace Bench.Limits;

/// <summary>Four guests watch a cone with as many balls as fit on it, which sways with the hand that carries it.</summary>
internal sealed class CarriedTower : ILimit
{
    private const int Frames = 480;

    public string Name => "a frame of the café with a carried tower";
    public double Max => 1.5;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var cafe = new CafeStage();
        cafe.Tap("trolley-ice-cream");
        cafe.PlayUntil(() => Scenes.Find("Back") is { ActiveInTree: true });
        var cone = Scenes.Find<ConeStand>()!.Cone;
        while (cone._stack.GetObjectsStack().Count < ConeFactory.MaxBalls)
        {
            cafe.Tap("Kiwi");
            cafe.Play(1);
        }

        cafe.Press("Cone");
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            cafe.Move((960 + 600 * MathF.Sin(i * 0.05f), 500), seconds: 0);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
