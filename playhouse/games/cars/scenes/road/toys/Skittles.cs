namespace Playhouse.Games.Cars;

/// <summary>A row of skittles, which fly off when the car comes. The first stands on its origin.</summary>
internal static class Skittles
{
    private const int Count = 6;
    private const float Gap = 1.9f;

    public static SceneObject Make()
    {
        var row = new SceneObject("Skittles", CarArea.Between(-1, 0),
            new SoundSource { Clip = Content.Sound("cars/skittles") }, new SoundOnTrigger());
        // The farther one is lighter, and flies farther: so they don't fly as one.
        for (var i = 0; i < Count; i++)
            row.Add(LooseThing.Box("skittle", (34, 100), (i * Gap, 0), mass: 1 - i * 0.1f, new OffPhysics()));
        return row;
    }
}
