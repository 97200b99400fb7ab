namespace Playhouse.Games.Boats;

/// <summary>Places wandering waves along the way, and weaker ones on the water behind.</summary>
public sealed class WavesRandomGeneration : RandomGeneration
{
    internal WaterSurface water = null!;
    internal WaterSurface? water2;

    protected override void Handle(SceneObject copy)
    {
        if (copy.Get<WaterWave>() is not { } wave)
            return;
        wave.water = water;
        if (water2 == null)
            return;
        var second = copy.Copy(copy.Parent).Get<WaterWave>()!;
        second.water = water2;
        second.SetWeaker();
    }
}
