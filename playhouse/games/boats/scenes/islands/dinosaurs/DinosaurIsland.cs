namespace Playhouse.Games.Boats;

/// <summary>The dinosaurs' island below its volcano.</summary>
internal static class DinosaurIsland
{
    private const float Ground = 0.75f;

    public static SceneObject Make() => PlayIsland.Make("island-dino",
    [
        (FruitPlant.Make(), (-3.4f, Ground + 2.26f)),
        (EggNest.Make(), (-0.7f, Ground + 0.94f)),
        (BigEgg.Make(), (1.8f, Ground + 0.96f)),
        (EggNest.MakeEgg("dino-egg-a"), (-1.9f, Ground + 0.4f)),
    ]);
}
