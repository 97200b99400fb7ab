/*
 * Builds the tree with its animator and voice, and sets it on a place whose origin stays on the
 * wheels' line. A touch on the tree and a car in the zone from 32 units before the place up to it
 * both lead to the state "Waves". That name must be the same in the machine, the touch reaction
 * and the zone's callback.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>An owl peeps out of her tree, and waves when the car comes. It stands behind the road at its origin.</summary>
internal static class OwlTree
{
    private const float Notices = 32;

    // Only her eyes and ears are seen.
    private const float Low = -0.6f;

    private static readonly Clip _peeps = new("peeps", 4,
        Lift("owl", (0, Low), (1.6f, Low + 0.06f), (2.6f, Low), (4, Low)),
        Show("lids", (1.9f, "closed"), (2.03f, null), (3.4f, "closed"), (3.53f, null)))
    { Loops = true };

    /// <summary>
    /// Starts and ends at Low, as _peeps does, so the owl doesn't jump between the clips. The wings
    /// are back at 0 by 2.7, just when she begins to sink.
    /// </summary>
    private static readonly Clip _waves = new("waves", 3.2f,
        Lift("owl", (0, Low), (0.25f, 0.14f), (0.4f, 0), (2.7f, 0), (3, Low - 0.04f), (3.2f, Low)),
        Scale("owl", (0, 1), (0.25f, 1.1f), (2.7f, 1.1f), (3, 1)),
        Turn("wing-left", [(0.1f, 0), .. ToAndFro(2.1f, 7, -118, -72, at: 0.3f), (2.7f, 0)]),
        Turn("wing-right", [(0.1f, 0), .. ToAndFro(2.1f, 7, 118, 72, at: 0.3f), (2.7f, 0)]),
        Show("lids", (1, "closed"), (1.12f, null), (2.4f, "closed"), (2.52f, null)));

    /// <summary>
    /// Must stay below both clips: static fields are set in the order of the text, and a clip
    /// further down would still be null here.
    /// </summary>
    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(new("Peeps", _peeps), new MachineState("Waves", _waves));

    public static SceneObject Make()
    {
        var tree = RoadFigure.Make("owl-tree", RoadSortingOrders.Scenery, _machine, size: 1.25f);
        tree.Add(new SoundSource());
        var voice = tree.Add(new OwlTreeSound { clips = [Content.Sound("cars/owl-hoot")] });
        tree.WithTouchReaction("Waves", "cars/owl-hoot");
        var place = RoadFigure.Behind("OwlTree", tree);
        place.Add(CarTriggerZone.Make(-Notices, 0, () =>
        {
            tree.Get<Animator>()!.Set("Waves");
            voice.PlayRandomSoundClip();
        }));
        return place;
    }
}
