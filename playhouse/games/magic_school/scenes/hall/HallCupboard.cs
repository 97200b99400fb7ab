/*
 * Puts the cupboard into the hall, where a click makes it clink and has its Cupboard component
 * move the scroll menu.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The cupboard in which the child's elements stand. A tap opens the panel.</summary>
internal static class HallCupboard
{
    /// <summary>
    /// The rows hop one after another, 0.06 seconds apart, and each lands on a sharp key before a
    /// smaller hop.
    /// </summary>
    private static readonly Clip _clink = new("clink", 0.7f,
        Clip.Stretch(Clip.Whole, (0, 1), (0.09f, 0.965f), (0.22f, 1.025f), (0.36f, 0.99f), (0.5f, 1)),
        Clip.Lift("items-1", (0.04f, 0), (0.16f, 0.12f), Key.Corner(0.28f, 0), (0.36f, 0.04f), (0.44f, 0)),
        Clip.Lift("items-2", (0.1f, 0), (0.24f, 0.14f), Key.Corner(0.38f, 0), (0.46f, 0.04f), (0.54f, 0)),
        Clip.Lift("items-3", (0.16f, 0), (0.32f, 0.14f), Key.Corner(0.48f, 0), (0.56f, 0.04f), (0.64f, 0)));

    public static void AddTo(SceneObject room)
    {
        var cupboard = room.Add(Content.Figure("hall-cupboard"), at: (-5.62f, -2.08f));
        var shelves = cupboard.Get<Figure>()!;
        // The offset is half the height, so the area starts at the cupboard's foot and reaches up
        // 5.3.
        var area = cupboard.Add(new BoxCollider { Size = (4.2f, 5.3f), Offset = (0, 2.65f) });
        var contents = cupboard.Add(new Cupboard { _collider = area, _ites2 = shelves.Part("items-2"), _items3 = shelves.Part("items-3") });
        cupboard.WithTouchReaction(_clink, "hall-clink").OnClick(_ => contents.MoveScrollMenu());
    }
}
