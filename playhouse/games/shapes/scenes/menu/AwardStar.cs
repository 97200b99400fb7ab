/*
 * Gives GamePanel the animation states and the sparks of its award stars. AddStar there puts
 * Sparks on a star's figure together with an Animator that runs Machine, and the appearance clip
 * calls Play on the emitter 0.12 seconds after it starts. The states lead from hidden, through a
 * leap, to a gentle sway that loops.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>A star that sleeps until it is earned, then leaps up and is glad.</summary>
internal static class AwardStar
{
    private const string Awake = "Awake";

    /// <summary>
    /// Appearance ends at angle 0, scale 1 and open eyes, the very values with which Awake begins,
    /// so the change between them shows no jump.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        States =
        [
            new(StarsView.Idle, new Clip(StarsView.Idle, 1, Clip.Switch("star", (0, false))) { Loops = true }),
            new(StarsView.Appearance, new Clip(StarsView.Appearance, 1.5f,
                Clip.Call<ParticleEmitter>(0.12f, static sparks => sparks.Play()),
                Clip.Switch("star", (0, true)),
                Clip.Scale("star", (0, 0.1f), (0.2f, 1.5f), (0.36f, 0.9f), (0.5f, 1.08f), (0.65f, 1)),
                Clip.Turn("star", (0, -70), (0.2f, 14), (0.4f, -6), (0.6f, 0)),
                Clip.Show("eyes", (0, "open"), (0.3f, "happy"), (1.4f, "open"))) { SkipsBlend = true }) { Transitions = [new(Awake)] },
            new(Awake, new Clip(Awake, 3.2f,
                Clip.Switch("star", (0, true)),
                Clip.Turn("star", (0, 0), (0.8f, 4), (2.4f, -4), (3.2f, 0)),
                Clip.Scale("star", (0, 1), (0.4f, 1.04f, 0.97f), (0.8f, 1), (1.2f, 1.04f, 0.97f), (1.6f, 1)),
                Clip.Show("eyes", (0, "open"), (2, "happy"), (2.15f, "open"))) { Loops = true }),
        ],
    };

    public static ParticleEmitter Sparks()
    {
        var sparks = Sparkle.Stars();
        // Without looping, one Play gives one burst, be it from the clip or from a tap on a house
        // in MenuScreen.
        sparks.Loops = false;
        sparks.Burst = 26;
        sparks.Duration = 0.1f;
        sparks.Speed = (3, 7);
        sparks.Size = (1, 2);
        sparks.Force = (0, -4);
        sparks.Shape = new RoundShape { Size = (1.6f, 1.6f), IsHollow = true };
        return sparks;
    }
}
