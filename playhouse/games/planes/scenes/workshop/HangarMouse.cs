/*
 * Makes the hangar's mouse: a scaled figure with an animator that rests in a loop and has four
 * short reactions. Make adds the animator and then hands the figure to GarageFriend, together with
 * the name of its cheering sound. The clips and the machine are static, so all mice share them.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The mechanic of the painting hangar, a mouse with a spanner.</summary>
internal static class HangarMouse
{
    /// <summary>Its ears end below the button at the right.</summary>
    private const float Size = 0.8f;
    private const float HopSeconds = 0.3f;

    /// <summary>
    /// The head's turn ends at 0, where it began, so the loop closes without a jerk.
    /// </summary>
    private static readonly Clip _rests = new("rests", 6,
        Turn("tail", ToAndFro(6, 3, -7, 9)),
        Turn("head", (0, 0), (1.4f, 0), (1.7f, 6), (3, 6), (3.3f, -5), (4.6f, -5), (4.9f, 0), (6, 0)),
        Turn("arm-right", ToAndFro(6, 2, 0, -8)),
        Scale("eye-left", Blinks.At(1.9f)),
        Scale("eye-right", Blinks.At(1.9f)))
    { Loops = true };

    /// <summary>
    /// The arm and the mouth are done at 1.2, which leaves 0.2 seconds for the head to settle.
    /// </summary>
    private static readonly Clip _waves = new("waves", 1.4f,
        Turn("arm-left", ToAndFro(1.2f, 4, -40, -75)),
        Turn("head", (0, 0), (0.2f, 8), (1.1f, 5), (1.4f, 0)),
        Show("mouth", (0, "open"), (1.2f, null)));

    private static readonly Clip _laughs = new("laughs", 1.3f,
        Lift("head", ToAndFro(1.2f, 5, 0, 0.07f)),
        Turn("head", (0, 0), (0.3f, -6), (1, -6), (1.3f, 0)),
        Turn("tail", ToAndFro(1.2f, 4, 0, 24)),
        Show("mouth", (0, "open"), (1.2f, null)));

    /// <summary>
    /// Two hops, the second lower: up to 0.5 and 0.4, with the corners marking where the feet meet
    /// the floor.
    /// </summary>
    private static readonly Clip _cheers = new("cheers", 1.4f,
        Lift(Whole, Key.Corner(0.05f, 0), (0.22f, 0.5f), Key.Corner(0.42f, 0), (0.58f, 0.4f), Key.Corner(0.78f, 0)),
        Turn("arm-left", (0, 0), (0.15f, -75), (1, -65), (1.4f, 0)),
        Turn("arm-right", (0, 0), (0.15f, -18), (0.4f, 4), (0.6f, -18), (1.4f, 0)),
        Show("mouth", (0, "open"), (1.2f, null)));

    /// <summary>
    /// Four hops of 0.3 seconds make 1.2; length, lift and tail all follow HopSeconds.
    /// </summary>
    private static readonly Clip _hops = new("hops", 4 * HopSeconds,
        Lift(Whole, ToAndFro(4 * HopSeconds, 4, 0, 0.6f)),
        Turn("tail", ToAndFro(4 * HopSeconds, 4, -6, 20)));

    /// <summary>
    /// Static fields are set in the order of the text, so this must stay below the clips, or the
    /// states would receive null.
    /// </summary>
    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(
        new("rests", _rests), new("wave", _waves), new("laugh", _laughs), new("cheer", _cheers), new("hops", _hops));

    public static SceneObject Make()
    {
        var mouse = Content.Figure("hangar-mouse", Size);
        mouse.Add(new Animator(_machine));
        return GarageFriend.Make(mouse, "mouse-cheer");
    }
}
