/*
 * Puts a frog together from its drawing, an animator that can also play a hop, and a quack handed
 * on to GarageFriend.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The boathouse's frog.</summary>
internal static class DockFrog
{
    private const float HopSeconds = 0.3f;

    /// <summary>
    /// Lift and stretch share 4 rounds in 1.2 seconds, so the frog is squat at height 0 and longest
    /// at 0.7.
    /// </summary>
    private static readonly Clip _hops = new("hops", 4 * HopSeconds,
        Clip.Lift(Clip.Whole, Clip.ToAndFro(4 * HopSeconds, 4, 0, 0.7f)),
        Clip.Stretch(Clip.Whole, Clip.ToAndFro(4 * HopSeconds, 4, 0.88f, 1.1f)));

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions("idle", "wave", "laugh", "cheer", new("hops", _hops));

    public static SceneObject Make()
    {
        var frog = Content.Figure("boats/dock-frog");
        frog.Add(new Animator(_machine));
        return GarageFriend.Make(frog, "boats/frog-quack");
    }
}
