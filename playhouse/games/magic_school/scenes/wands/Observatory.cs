/*
 * Furnishes the wands' room with its wall, the moon, a telescope and an owl. The last three answer
 * a touch with a clip and a sound, and the moon and the owl have a second clip besides. The local
 * function Thing builds each of them as a figure with its own sorting group, and AddTo then adds
 * colliders and reactions. Only the owl's reaction goes back to the caller.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The wands' room: a round window onto the night, a telescope, and an owl that watches.</summary>
internal static class Observatory
{
    private static readonly Clip _beam = new("beam", 1.4f,
        Clip.Scale("moon", (0, 1), (0.1f, 0.94f), (0.28f, 1.08f), (0.46f, 0.98f), (0.6f, 1)),
        Clip.Turn("moon", (0, 0), (0.25f, 10), (0.6f, -8), (0.95f, 5), (1.3f, 0)),
        Clip.Show("lids", (0.05f, "shut"), (1.1f, null)),
        Clip.Show("mouth", (0.05f, "open"), (1.2f, null)));

    private static readonly Clip _wink = new("wink", 2.4f,
        Clip.Turn("moon", (0, 0), (0.8f, 4), (1.8f, -3), (2.4f, 0)),
        Clip.Show("lids", (0.9f, "shut"), (1.05f, null)));

    /// <summary>
    /// The tube turns to one side, lingers there from 0.3 to 0.7 seconds, does the same on the
    /// other side, and swings a little past the middle before it rests.
    /// </summary>
    private static readonly Clip _search = new("search", 2.2f,
        Clip.Turn("tube", (0, 0), (0.3f, 14), (0.7f, 11), (1, -12), (1.4f, -9), (1.8f, 2), (2.2f, 0)));

    /// <summary>
    /// The bobble swings ever less, 30, -28, 20, -8, and comes to rest at 1.4 seconds, after the
    /// head has stopped at 1.15, so it seems to hang loose.
    /// </summary>
    private static readonly Clip _hoot = new("hoot", 1.4f,
        Clip.Turn("head", (0, 0), (0.2f, 15), (0.7f, -13), (1.15f, 0)),
        Clip.Turn("wing-left", Clip.ToAndFro(0.9f, 3, 0, -38)),
        Clip.Turn("wing-right", Clip.ToAndFro(0.9f, 3, 0, 38)),
        Clip.Lift("owl", (0, 0), (0.2f, 0.12f), (0.4f, 0), (0.6f, 0.12f), (0.8f, 0)),
        Clip.Turn("bobble", (0, 0), (0.2f, 30), (0.5f, -28), (0.8f, 20), (1.1f, -8), (1.4f, 0)),
        Clip.Show("lids", (0.02f, "happy"), (1.1f, null)));

    /// <summary>
    /// Blinks twice, for 0.15 and 0.12 seconds, before the head has turned back.
    /// </summary>
    private static readonly Clip _blink = new("blink", 1.2f,
        Clip.Show("lids", (0, "shut"), (0.15f, null), (0.4f, "shut"), (0.52f, null)),
        Clip.Turn("head", (0.1f, 0), (0.5f, 7), (1.2f, 0)),
        Clip.Turn("bobble", (0.1f, 0), (0.5f, 12), (0.8f, -8), (1.2f, 0)));

    /// <returns>The owl.</returns>
    public static TouchReaction AddTo(SceneObject room)
    {
        room.Add("Wall", new SpriteRenderer { Sprite = Content.Art("magic_wands/observatory"), Order = SortingOrders.Backdrop });
        Thing("night-moon", (5.25f, 3.75f), SortingOrders.Clouds).WithTouchReaction(_beam, "magic_wands/moon-laughs", _wink);
        var telescope = Thing("telescope", (-7.5f, -4.95f), order: 1);
        var owl = Thing("scholar-owl", (7.7f, -5.05f), order: 1);
        // By themselves they would feel only what they stand on.
        telescope.Add(new BoxCollider { IsTrigger = true, Size = (4.2f, 4.5f), Offset = (0.3f, 2.2f) });
        // With its middle 2.2 above the owl's foot and a height of 4.5, the box reaches from just
        // below the foot to 4.45 above it, so a touch on the body counts too.
        owl.Add(new BoxCollider { IsTrigger = true, Size = (3, 4.5f), Offset = (0, 2.2f) });
        telescope.WithTouchReaction(_search, "magic_wands/telescope-turns");
        owl.WithTouchReaction(_hoot, "magic_wands/owl-hoots", _blink);
        // Sits on the part itself, since it is the pupils that move and not the owl. The drawing
        // has to keep a part of this name.
        owl.Get<Figure>()!.Part("pupils").Add(new FingerEyeTracker { _reach = 0.06f, _restsOn = Vector2.Zero });
        return owl.Get<TouchReaction>()!;

        SceneObject Thing(string drawing, Vector2 at, int order)
        {
            // The sorting group goes onto the figure itself, so its parts are sorted among
            // themselves and the whole takes the given order in the room.
            var thing = room.Add(Content.Figure($"magic_wands/{drawing}"), at: at);
            thing.Add(new SortingGroup { Order = order });
            return thing;
        }
    }
}
