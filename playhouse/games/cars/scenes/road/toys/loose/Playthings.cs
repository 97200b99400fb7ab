namespace Playhouse.Games.Cars;

/// <summary>Balls and boxes on the road, which a finger throws about while the car waits. The first lies on its origin.</summary>
internal static class Playthings
{
    // What a quick car has knocked away is soon slower than the car: otherwise it would fly ahead for two pieces of road.
    private const float Drag = 0.5f;

    public static SceneObject Make()
    {
        var heap = new SceneObject("Playthings",
            Ball("beach-ball", 84, (0, 0)),
            Box("crate", (80, 80), (4, 0)),
            Ball("basketball", 64, (4, 2.5f)),
            Box("barrel", (66, 90), (8, 0)),
            Box("bucket", (54, 46), (11, 0)),
            Ball("basketball", 64, (14, 0)));
        foreach (var thing in heap.Transform.Children)
        {
            thing.SceneObject.Tag = DraggableObjects.Dragable;
            thing.Get<Body>()!.Drag = Drag;
        }
        return heap;
    }

    private static SceneObject Box(string drawing, Vector2 pixels, Vector2 foot) =>
        LooseRoadThing.Box(drawing, pixels, foot, mass: 1, new BumpSound { _sound = Content.Sound("cars/crate-tumble") },
            new CollisionObject { disableCollisionCarOnCollide = true, addForceOnCollide = true });

    private static SceneObject Ball(string drawing, float pixels, Vector2 foot) =>
        LooseRoadThing.Ball(drawing, pixels, foot, mass: 0.3f, new BumpSound { _sound = Content.Sound("cars/ball-bounce") },
            new Basketball());
}
