namespace Playhouse.Games.Cars;

/// <summary>A loop of ice, from which icicles fall as the car drives round. Its lowest point is its origin.</summary>
internal static class IceLoop
{
    // Of the edge from which they hang.
    private const float Radius = 10.7f;
    private const float Middle = 11.9f;

    // In degrees from the top to the left.
    private static readonly (float Angle, float Size)[] _icicles =
        [(-52, 0.8f), (-38, 1.1f), (-24, 0.9f), (-9, 1.2f), (6, 0.85f), (20, 1.15f), (35, 0.9f), (50, 1)];

    public static SceneObject Make()
    {
        var loop = LoopRide.Make("cars_winter/ice-loop");
        foreach (var (angle, size) in _icicles)
        {
            var (sin, cos) = MathF.SinCos(angle * Calc.ToRadians);
            loop.Add(Icicle.Make(size), at: (-sin * Radius, Middle + cos * Radius));
        }
        // They hang there again for a car that comes back.
        var icicles = loop.GetAllBelow<IceloopIcicleFallAndBreak>();
        loop.Add(CarTriggerZone.Make(-60, 60, () =>
        {
            foreach (var icicle in icicles)
                icicle.ResetIce();
        }));
        return loop;
    }
}
