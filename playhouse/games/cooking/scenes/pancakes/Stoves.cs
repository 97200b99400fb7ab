/*
 * Sets up a stove whose figure holds the pan, and a Pan component that gets the spawner, both
 * drawings and the seat. Tapping the stove calls Pan.Toss.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes the stove with its pan.</summary>
internal static class Stoves
{
    public static Pan Add(SceneObject room, Cafe cafe, Vector2 foot)
    {
        var stove = room.Add(Content.Figure("stove"), at: foot);
        stove.Name = "Stove";
        stove.Add(new SortingGroup { Order = PancakeOrders.Stove });
        // The offset is half the height, so the touch area starts at the foot and reaches 2.8 up.
        stove.Add(new BoxCollider { Size = (3.4f, 2.8f), Offset = (0, 1.4f), IsTrigger = true });
        var figure = stove.Get<Figure>()!;
        var drawing = Content.Figure("pan");
        figure.Put("pan", drawing);
        var inside = drawing.Get<Figure>()!;
        // A near part without a sprite renderer is passed over.
        inside.Part("near").Get<SpriteRenderer>()?.Order = 2;

        var pan = stove.Add(new Pan
        {
            _cafe = cafe,
            _spawner = stove.Add(new SimpleSpawner { _spawnableObject = Pancakes.Template }),
            _stove = figure,
            _pan = drawing.Transform,
            _seat = inside.Part("seat"),
        });
        stove.Tapped(_ => pan.Toss());
        return pan;
    }
}
