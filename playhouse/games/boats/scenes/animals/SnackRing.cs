/*
 * Makes a ring whose figure has three places with a snack on each. In the area where a boat is
 * felt sits a PlayHeroAnimation, and its _onEat is answered by Feed of the Snacks on the ring. A
 * touch is apart from that: it plays the tickled clip and a squeak.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A swimming ring with a parasol and three snacks. The raccoon eats one each time that he passes.</summary>
internal static class SnackRing
{
    private const float Size = 0.85f;
    private const float SnackSize = 0.56f;
    private const string Tickled = "tickled";

    /// <summary>Where a boat is felt: from keel to mast.</summary>
    private static readonly Vector2 _area = (1, 6);

    /// <summary>
    /// The places are parts of the drawing, and the tickled clip moves them by the same names, so a
    /// new name has to be set here, there and in the drawing.
    /// </summary>
    private static readonly (string Place, string Snack)[] _snacks =
        [("snack-a", "food-strawberry"), ("snack-b", "food-donut"), ("snack-c", "food-cupcake")];

    private static readonly Clip _floats = new("floats", 5,
        Turn("parasol", ToAndFro(5, 2, -3, 4)),
        Scale("eyes", Blinks.At(1.2f, 3.9f)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _tickled = new(Tickled, 1.1f,
        Turn("parasol", ToAndFro(1, 3, 0, 14)),
        Turn("snack-a", ToAndFro(0.9f, 3, 0, 12)),
        Turn("snack-b", ToAndFro(0.9f, 3, 0, -12)),
        Stretch("snack-c", ToAndFro(0.9f, 3, 1, 1.15f)),
        Stretch(Whole, (0, 1), (0.08f, 0.86f), (0.24f, 1.08f), (0.42f, 0.96f), (0.6f, 1)),
        Show("mouth", (0, "open"), (0.9f, null)));

    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions(new MachineState(_floats.Name, _floats), new MachineState(Tickled, _tickled));

    public static Template AsTemplate() => new("Snacks", Make);

    private static SceneObject Make()
    {
        var picture = Anchored.Picture("snack-ring", Size, _machine);
        var figure = picture.Get<Figure>()!;
        var snacks = new Snacks { _snacks = Array.ConvertAll(_snacks, snack => AddSnack(figure.Part(snack.Place), snack.Snack)) };
        picture.WithTouchReaction(Tickled, "ring-squeak");

        // The count comes from the table that also fills Snacks, so the two stay equal when a
        // snack is added.
        var feeds = new PlayHeroAnimation { objectCount = _snacks.Length };
        feeds._onEat.Add(snacks.Feed);
        var ring = Anchored.Make("Snacks", width: 1.6f, picture, snacks);
        ring.Add("Boat near", new BoxCollider { Size = _area, IsTrigger = true }, feeds);
        return ring;
    }

    private static SceneObject AddSnack(SceneObject place, string drawing)
    {
        var sprite = Content.Art(drawing);
        // This puts the height Shape.Y of the sprite on the origin of the place, allowing for the
        // scale set below. With a Shape.Y of -1 the snack is placed at 0.56, and that point,
        // scaled to -0.56, lands on 0.
        var snack = place.Add(drawing, at: (0, -sprite.Shape.Y * SnackSize), new SpriteRenderer { Sprite = sprite });
        snack.Transform.Scale = Vector3.One * SnackSize;
        return snack;
    }
}
