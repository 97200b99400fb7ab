/*
 * Builds a heap of six loose things through LooseThing, spaced along the road from 0 to 14, boxes
 * with a tumbling sound and balls with a bouncing one.
 */
namespace Playhouse.Games.Cars;

/// <summary>Balls and boxes on the road, which a finger throws about while the car waits. The first lies on its origin.</summary>
internal static class Playthings
{
    public static SceneObject Make()
    {
        // The second ball shares its x of 4 with the crate and has a foot of 2.5, so it starts
        // over the crate.
        var heap = new SceneObject("Playthings",
            LooseThing.Ball("beach-ball", 84, (0, 0), mass: 0.3f, Bounce(), new Basketball()),
            Box("crate", (80, 80), (4, 0)),
            LooseThing.Ball("basketball", 64, (4, 2.5f), mass: 0.4f, Bounce(), new Basketball()),
            Box("barrel", (66, 90), (8, 0)),
            Box("bucket", (54, 46), (11, 0)),
            LooseThing.Ball("basketball", 64, (14, 0), mass: 0.4f, Bounce(), new Basketball()));
        // One pass over the children tags them, so a thing added to the list above can be dragged
        // too.
        foreach (var thing in heap.Transform.Children)
            thing.SceneObject.Tag = DraggableObjects.Dragable;
        return heap;
    }

    private static SceneObject Box(string drawing, Vector2 pixels, Vector2 foot) =>
        LooseThing.Box(drawing, pixels, foot, mass: 1, new BumpSound { _sound = Content.Sound("cars/crate-tumble") },
            new CollisionObject { disableCollisionCarOnCollide = true, addForceOnCollide = true });

    private static BumpSound Bounce() => new() { _sound = Content.Sound("cars/ball-bounce") };
}
