namespace Playhouse.Games.Cars;

/// <summary>A row of skittles, which fly off when the car comes. The first stands on its origin.</summary>
internal static class Skittles
{
    private const int Count = 5;
    private const float Gap = 2.6f;

    public static SceneObject Make()
    {
        var row = new SceneObject("Skittles", CarTriggerZone.Between(-1, 0),
            new SoundSource { Clip = Content.Sound("cars/skittles") }, new SoundOnTrigger());
        for (var i = 0; i < Count; i++)
        {
            // The farther one is lighter, and flies farther: so they don't fly as one.
            var skittle = LooseRoadThing.Box("skittle", (34, 100), (i * Gap, 0), mass: 0.5f - i * 0.07f, new OffPhysics());
            skittle.Tag = DraggableObjects.Dragable;
            skittle.Get<Collider>()!.Bounciness = 0.6f;
            skittle.Get<Body>()!.CenterOfMass = (0, -0.8f);
            row.Add(skittle);
        }
        return row;
    }
}
