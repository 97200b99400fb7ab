/*
 * Builds puffins that beat their wings in a loop and, when touched, call, turn over once and drop
 * some food. MakeFlock hands Make to the flock as a template, so a puffin is put together only
 * when one is asked for. Puffins share the clips and the machine, but have an animator, a gift and
 * a sound of their own.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A puffin who flies by with something to eat. A touch makes it somersault, and let go.</summary>
internal static class Puffin
{
    /// <summary>
    /// Names the state and is also what the touch sets on the animator, so both must stay the same
    /// word.
    /// </summary>
    private const string Tumbles = "tumbles";

    private static readonly Clip _flies = new("flies", 1.2f,
        Turn("wing-near", ToAndFro(1.2f, 3, 14, -46)),
        Turn("wing-far", ToAndFro(1.2f, 3, 10, -36)),
        Lift(Middle, ToAndFro(1.2f, 3, 0, 0.08f)),
        Turn("head", ToAndFro(1.2f, 1, -3, 4)))
    { Loops = true };

    /// <summary>
    /// The turn is complete at 0.7 seconds and is held at 360, which looks the same as 0, so flying
    /// can take over without a spin backwards.
    /// </summary>
    private static readonly Clip _tumbles = new(Tumbles, 0.9f,
        Turn(Middle, (0, 0), (0.7f, 360), Key.Stepped(0.9f, 360)),
        Turn("wing-near", ToAndFro(0.9f, 5, 20, -60)),
        Turn("wing-far", ToAndFro(0.9f, 5, 14, -50)),
        Scale("eyes", (0, 1, 1), (0.08f, 1.2f, 1.2f), (0.8f, 1, 1)));

    /// <summary>
    /// Static fields are set from top to bottom: this one reads both clips and must stay below
    /// them.
    /// </summary>
    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions(new(_flies.Name, _flies), new MachineState(Tumbles, _tumbles));

    public static SceneObject MakeFlock() => new("Puffins", new IslandBird { _templates = [new("Puffin", Make)] });

    private static SceneObject Make()
    {
        // It starts switched off, and nothing in this method switches it on; the bird's movement
        // gets it through Animators.
        var moves = new Animator(_machine) { Enabled = false };
        var picture = Content.Figure("puffin-flying");
        picture.Add(moves);
        picture.Add(new SortingGroup { Order = ObjectDrag.FreeOrder });
        // Without force the food is let go, not thrown.
        var drop = new GiftToyOpen { _templates = LooseThings.Food, __giftShootForce = 0 };
        var call = IslandToy.Sound("puffin-call");
        return new SceneObject("Puffin", picture, drop, new YieldsCorner(),
            new IslandBirdMove { Animators = [moves], movementSpeed = 5 },
            new Tickles
            {
                _answer = () =>
                {
                    call();
                    moves.Set(Tumbles);
                    drop.ShowGift();
                },
            });
    }
}
