/*
 * Builds a glowing pedestal whose cushion turns a thing laid on it into another. The cushion holds
 * a trigger collider, the drop place and the transformer, which knows that place and asks AnyOther
 * for the next template. A drop starts the conjuring clip and a hum; the change itself brings
 * another sound and a burst of stars.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A cushion on which things turn into others.</summary>
internal static class StarPedestal
{
    /// <summary>
    /// Names both the clip and the state, and is the trigger that a drop sets.
    /// </summary>
    private const string Conjures = "conjures";

    private static readonly Clip _glows = new("glows", 3,
        Scale("glow", ToAndFro(3, 2, 0.9f, 1.06f)),
        Fade("glow", ToAndFro(3, 2, 0.55f, 1)))
    { Loops = true };

    /// <summary>
    /// The glow is largest, at 1.5, after 0.95 seconds and is back at 1 when the clip ends, near
    /// the range of the idle glow.
    /// </summary>
    private static readonly Clip _conjures = new(Conjures, 1.4f,
        Scale("glow", (0, 1), (0.8f, 1.35f), (0.95f, 1.5f), (1.4f, 1)),
        Fade("glow", ToAndFro(0.9f, 4, 0.6f, 1)),
        Stretch("front", (0, 1), (0.1f, 0.9f), (0.25f, 1.04f), (0.4f, 1)));

    private static readonly Template[] _things = [.. LooseThings.Toys, .. LooseThings.Food];

    public static SceneObject Make()
    {
        var picture = IslandProp.Make("star-pedestal", "front");
        var moves = picture.Add(new Animator(AnimatorMachine.Reactions(new(_glows.Name, _glows), new MachineState(Conjures, _conjures))));
        var place = new DropToIsland { _align = true, _angle = 0, _dropInOrder = IslandProp.Inside };
        var magic = new ItemTransformer { _place = place, _next = AnyOther };
        // Above the ground, on which things may lie beside it.
        var cushion = picture.Add("Cushion", new BoxCollider { Size = (1.8f, 1.4f), Offset = (0, 0.6f), IsTrigger = true }, place, magic);
        place._onDrop.Add(() => moves.Set(Conjures));
        place._onDrop.Add(IslandProp.Sound("pedestal-hum"));
        magic._onChange.Add(IslandProp.Sound("pedestal-change"));
        magic._onChange.Add(() => cushion.BurstStars(cushion.Transform.Position));
        return new SceneObject("Toy star-pedestal", picture, new TouchReaction { _sound = Content.Sound("sparkle") });
    }

    /// <summary>
    /// Compares beginnings, so a thing whose name is a template's name with something after it
    /// still counts as that template and does not turn into itself. At least one template must
    /// remain for Pick.
    /// </summary>
    private static Template AnyOther(string thing) =>
        Chance.Pick(Array.FindAll(_things, other => !thing.StartsWith(other.Name, StringComparison.Ordinal)));
}
