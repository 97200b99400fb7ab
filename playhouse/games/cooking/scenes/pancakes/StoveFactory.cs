/*
 * Puts together the stove, its flames, the pan and the steam, and hands them to a Pan component
 * that does the tossing. The pan's drawing is fitted into the stove's figure, so it belongs to the
 * stove and needs no place of its own in the room. A tap on the stove leads to Pan.Toss.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes the stove with its pan.</summary>
internal static class StoveFactory
{
    /// <summary>
    /// Each flame is given the clip's own 1.2 seconds, so a new length has to be set in all of
    /// them. Their other numbers differ to keep them out of step.
    /// </summary>
    private static readonly Clip _burn = new("burn", 1.2f,
        Clip.Stretch("flame-1", Clip.ToAndFro(1.2f, 3, 1, 1.3f)),
        Clip.Stretch("flame-2", Clip.ToAndFro(1.2f, 2, 1.25f, 0.9f)),
        Clip.Stretch("flame-3", Clip.ToAndFro(1.2f, 4, 0.95f, 1.3f)),
        Clip.Stretch("flame-4", Clip.ToAndFro(1.2f, 3, 1.3f, 0.95f)),
        Clip.Stretch("flame-5", Clip.ToAndFro(1.2f, 4, 1, 1.25f)),
        Clip.Stretch("flame-6", Clip.ToAndFro(1.2f, 2, 0.9f, 1.3f)))
    { Loops = true };

    public static Pan AddTo(SceneObject room, Cafe cafe, Vector2 foot)
    {
        var stove = room.Add(Content.Figure("stove"), at: foot);
        stove.Name = "Stove";
        stove.Add(new SortingGroup { Order = PancakeSortingOrders.Stove });
        stove.Add(new BoxCollider { Size = (3.2f, 1.8f), Offset = (0, 0.9f), IsTrigger = true });
        StandingShadow.AddTo(stove, width: 3.3f);
        var figure = stove.Get<Figure>()!;
        var drawing = Content.Figure("pan");
        figure.Put("pan", drawing);
        // With its handle.
        drawing.Add(new BoxCollider { Size = (4.5f, 1.4f), Offset = (-0.7f, 0.6f), IsTrigger = true });
        var inside = drawing.Get<Figure>()!;
        // Lies below the steam's order of 3, so the puffs rise in front of the near rim.
        inside.Part("near").Get<SpriteRenderer>()?.Order = 2;
        inside.Part("seat").Add("Steam", MakeSteam());
        stove.Add(new ClipPlayer { First = _burn });

        var pan = stove.Add(new Pan
        {
            _cafe = cafe,
            _spawner = stove.Add(new SimpleSpawner { _spawnableObject = PancakeFactory.Template }),
            _stove = figure,
            _pan = drawing.Transform,
            _seat = inside.Part("seat"),
        });
        stove.OnTap(_ => pan.Toss());
        return pan;
    }

    /// <summary>
    /// With 4 puffs a second that live about 1.15 seconds, four or five are seen at once. A puff of
    /// size 1 grows from 0.4 to 1.3, is densest after a quarter of its life, and starts and ends
    /// unseen, so none pops in or out.
    /// </summary>
    private static ParticleEmitter MakeSteam() => new()
    {
        Sprites = [Content.Art("puff")],
        Order = 3,
        Shape = new BoxShape { Size = (1.8f, 0.3f) },
        Rate = 4,
        Life = (0.9f, 1.4f),
        Size = (0.8f, 1.2f),
        Velocity = ((-0.1f, 0.1f), (0.5f, 0.9f)),
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.25f, 0.7f), (1, 0)] },
    };
}
