/*
 * Makes the big egg by giving ToyShooter a waiting clip and a shooting clip for its state machine,
 * and the toys and dinosaur eggs as templates.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A large egg with toys in it. It closes again each time.</summary>
internal static class BigEgg
{
    private static readonly Clip _waits = new("waits", 4,
        Fade("crack", (0, 0)),
        Turn(Whole, [.. ToAndFro(0.5f, 2, 0, 7, at: 1.4f), .. ToAndFro(0.5f, 2, 0, -7, at: 2.1f)]))
    { Loops = true };

    /// <summary>
    /// Shot gets 0.17, a moment at which the shell top is still swinging open (6 to -105 degrees,
    /// from 0.12 to 0.26), so shift them together. The crack fades out at 1.1, after the top has
    /// closed at 1.
    /// </summary>
    private static readonly Clip _shoots = new("shoots", 1.15f,
    [
        Fade("crack", (0, 0), (0.04f, 1), (0.9f, 1), (1.1f, 0)),
        Turn("shell-top", (0, 0), (0.12f, 6), (0.26f, -105), (0.4f, -88), (0.7f, -94), (0.9f, 5), (1, 0)),
        Stretch(Whole, (0, 1), (0.13f, 0.84f), (0.26f, 1.12f), (0.44f, 0.96f), (0.6f, 1), (0.9f, 1), (0.97f, 0.95f), (1.1f, 1)),
        .. ToyShooter.Shot(0.17f),
    ]);

    private static readonly AnimatorMachine _machine = ToyShooter.Machine(_waits, _shoots);

    public static SceneObject Make() => ToyShooter.Make("big-egg", _machine, mouth: (0, 0.3f), "egg-pop",
        [.. LooseThings.Toys, .. DinosaurEggs.All]);
}
