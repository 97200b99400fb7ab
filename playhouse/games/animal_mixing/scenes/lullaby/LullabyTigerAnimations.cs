/*
 * Gathers the clips for the tiger and its bed and joins them in one state machine. The main layer
 * leads from Awake to Yawn and Asleep by one of two routes: through CoverInLight and Covered if
 * "Cover" comes first, or through Dark and CoverInDark if "Sleep" does. The layers above it blink,
 * slide the quilt and answer a touch whatever the main layer is doing. Some clips also call the
 * bed's SleepAnimal and SoundSource at set times, so sounds and the start of sleep depend on those
 * keys being reached.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>
/// How the tiger and its bed move. It takes the triggers "Cover" and "Sleep" in either order, and sleeps when it has had both.
/// </summary>
internal static class LullabyTigerAnimations
{
    /// <summary>How far the pupils move towards what is left to do, in units.</summary>
    private const float Glance = 0.05f;

    /// <summary>
    /// The pupils glance down at the blanket (0.3 to 1.4 s) and then aside at the lamp (2.7 to 3.7
    /// s), as both are still to do. Every track ends on the value it starts with, so the loop has
    /// no jump.
    /// </summary>
    private static readonly Clip _awake = new("awake", 4,
        Clip.Turn("foot-left", (0, 0), (0.4f, 15), (0.8f, -6), (1.2f, 15), (1.6f, 0), (4, 0)),
        Clip.Turn("foot-right", (0, 0), (0.4f, 0), (0.8f, -15), (1.2f, 6), (1.6f, -15), (2, 0), (4, 0)),
        Clip.Turn("tail", (0, -8), (1, 8), (2, -8), (3, 8), (4, -8)),
        Clip.Turn("arm-right", (0, 0), (2, 8), (4, 0)),
        Clip.Stretch("body", (0, 1), (1, 1.025f), (2, 1), (3, 1.025f), (4, 1)),
        Clip.Turn("head", (0, 0), (1, 3), (3, -3), (4, 0)),
        Clip.Turn("pompom", (0, 0), (1.3f, -14), (3.3f, 14), (4, 0)),
        Clip.Move("pupil*", (0, 0, 0), (0.3f, 0, -Glance), (1.4f, 0, -Glance), (1.7f, 0, 0), (2.4f, 0, 0), (2.7f, Glance, 0),
            (3.7f, Glance, 0), (4, 0, 0)),
        Clip.Scale("blanket-star", (0, 1), (0.5f, 1.15f), (1, 1), (1.5f, 1.15f), (2, 1), (4, 1)))
    { Loops = true };

    /// <summary>
    /// Only the blanket is left to do here, so the pupils stay down throughout. The feet tremble
    /// until 0.75 s and rest for the remainder of the loop.
    /// </summary>
    private static readonly Clip _shiver = new("shiver", 3,
        Clip.Turn("foot-left", (0, 0), (0.15f, -14), (0.3f, -4), (0.45f, -14), (0.6f, -4), (0.75f, -14), (1.1f, 0), (3, 0)),
        Clip.Turn("foot-right", (0, 0), (0.15f, 14), (0.3f, 4), (0.45f, 14), (0.6f, 4), (0.75f, 14), (1.1f, 0), (3, 0)),
        Clip.Turn("tail", (0, 0), (1.5f, 8), (3, 0)),
        Clip.Turn("head", (0, 0), (1.5f, 4), (3, 0)),
        Clip.Move("pupil*", (0, 0, -Glance)),
        Clip.Scale("blanket-star", (0, 1), (0.5f, 1.15f), (1, 1), (1.5f, 1.15f), (2, 1), (3, 1)),
        Clip.Show("lids", (0, "half")))
    { Loops = true };

    /// <summary>
    /// Serves both covering states, and does not loop, so each can move on after 1.3 s. The cloud
    /// appears at (0, 4) in the bed's own space, turned into world space, and needs a PoolObject
    /// instance by then.
    /// </summary>
    private static readonly Clip _snuggle = new("snuggle", 1.3f,
        Clip.Call<SleepAnimal>(0, bed => bed.PlayCoverSound()),
        Clip.Call<SleepAnimal>(0.35f, bed => PoolObject.instance!.SpawnObject(SheepController.Cloud, bed.Transform.ToWorld((0, 4)))),
        Clip.Turn("head", (0, 0), (0.35f, -7), (0.65f, 7), (0.95f, -5), (1.3f, 0)),
        Clip.Turn("pompom", (0, 0), (0.45f, 22), (0.75f, -22), (1.05f, 14), (1.3f, 0)),
        Clip.Show("lids", (0.25f, "closed")),
        Clip.Show("mouth", (0, "laugh"), (1.1f, "smile")));

    private static readonly Clip _dazzled = new("dazzled", 4,
        Clip.Turn("head", (0, 0), (1, -5), (2.6f, -5), (4, 0)),
        Clip.Turn("pompom", (0, 0), (1.3f, 12), (3, -8), (4, 0)),
        Clip.Move("pupil*", (0, 0, -0.02f), (0.5f, Glance, -0.02f), (3, Glance, -0.02f), (4, 0, -0.02f)),
        Clip.Stretch("blanket", (0, 1), (2, 1.02f), (4, 1)),
        Clip.Show("lids", (0, "half")))
    { Loops = true };

    /// <summary>
    /// Sleep begins at 2.2 s, just before the end, so shortening the clip below that would lose the
    /// call. The head finishes at 6 degrees, where the sleeping clip starts.
    /// </summary>
    private static readonly Clip _yawn = new("yawn", 2.4f,
        Voice(0.4f, "night-yawn", volume: 1),
        Clip.Turn("head", (0, 0), (0.9f, -8), (1.5f, -8), (2.4f, 6)),
        Clip.Stretch("head", (0, 1), (0.9f, 1.06f), (1.5f, 1.06f), (2.1f, 1)),
        Clip.Scale("mouth.open", (0.6f, 1), (1, 1.35f), (1.5f, 1)),
        Clip.Show("mouth", (0.35f, "o"), (0.6f, "open"), (1.5f, "o"), (1.85f, "smile")),
        Clip.Show("lids", (0, "half"), (0.5f, "closed")),
        Clip.Call<SleepAnimal>(2.2f, bed => bed.BeginSleep()));

    private static readonly Clip _asleep = new("asleep", 4.5f,
        Voice(1.4f, "night-snore", volume: 0.3f),
        Clip.Turn("head", (0, 6), (2.1f, 4), (4.5f, 6)),
        Clip.Turn("pompom", (0, 0), (2.5f, 9), (4.5f, 0)),
        Clip.Stretch("blanket", (0, 1), (2.1f, 1.03f), (4.5f, 1)),
        Clip.Show("mouth", (2.2f, "o"), (3.1f, "smile")),
        Clip.Show("lids", (0, "closed")))
    { Loops = true };

    /// <summary>
    /// Closes the lids for 0.15 s in every 3.3 s. The last key is null and names no lid picture,
    /// since the states below choose their own lids, such as half in Covered.
    /// </summary>
    private static readonly Clip _blink = new("blink", 3.3f, Clip.Show("lids", (3.1f, "closed"), (3.25f, null))) { Loops = true };

    // The quilt is two pieces that slide; the rabbit gets out of their way, onto the pillow.
    private static readonly Clip _pull = new("pull", 1,
        Clip.Lift("blanket", Key.Linear(0, 0), Key.Linear(1, 2.5f)),
        Clip.Lift("blanket-lower", Key.Linear(0, 0), Key.Linear(1, 0.9f)),
        Clip.Move("toy", (0, 0, 0), (0.4f, 0, 0), (1, -0.62f, 0.9f)),
        Clip.Show("paws", (0.96f, "holding")));

    /// <summary>
    /// The first keys are already far from rest (the star at 1.3, the feet at 18 degrees), and
    /// skipping the blend lets that jolt show at once.
    /// </summary>
    private static readonly Clip _giggle = new("giggle", 0.6f,
        Clip.Scale("blanket-star", (0, 1.3f), (0.25f, 0.92f), (0.6f, 1)),
        Clip.Turn("foot-left", (0, 18), (0.15f, -12), (0.3f, 16), (0.6f, 0)),
        Clip.Turn("foot-right", (0, -18), (0.15f, 12), (0.3f, -16), (0.6f, 0)),
        Clip.Turn("ear-left", (0, 14), (0.2f, -8), (0.4f, 6), (0.6f, 0)),
        Clip.Turn("ear-right", (0, -14), (0.2f, 8), (0.4f, -6), (0.6f, 0)),
        Clip.Lift("head", (0, -0.06f), (0.12f, 0.04f), (0.24f, -0.05f), (0.36f, 0.03f), (0.6f, 0)),
        Clip.Show("mouth", (0, "laugh")))
    { SkipsBlend = true };

    /// <summary>
    /// Must stay below the clips, because static initialisers run in textual order and the states
    /// would otherwise receive null. Transitions without a trigger follow when their clip is over:
    /// after "Sleep" and then "Cover", 1.3 s of snuggling and 2.4 s of yawning lead to Asleep,
    /// which has no way out. "Pull" sets the time of the quilt's clip, so 0.5 lifts the blanket by
    /// 1.25.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Trigger("Cover"), Parameter.Trigger("Sleep"), Parameter.Float("Pull")],
        States =
        [
            new("Awake", _awake) { Transitions = [new("CoverInLight", "Cover"), new("Dark", "Sleep")] },
            new("CoverInLight", _snuggle) { Transitions = [new("Covered")] },
            new("Covered", _dazzled) { Transitions = [new("Yawn", "Sleep")] },
            new("Dark", _shiver) { Transitions = [new("CoverInDark", "Cover")] },
            new("CoverInDark", _snuggle) { Transitions = [new("Yawn")] },
            new("Yawn", _yawn) { Behaviours = [new SetToSleep()], Transitions = [new("Asleep")] },
            new("Asleep", _asleep),
        ],
        Above =
        [
            new("Blinking", new MachineState("Blink", _blink)),
            new("Blanket", new MachineState("Pull", _pull) { TimeParameter = "Pull" }),
            NurseryAnimations.OnTouch(_giggle),
        ],
    };

    /// <summary>
    /// The sound is looked up inside the callback, each time the key is reached, and not while the
    /// static clips are being built.
    /// </summary>
    private static ClipItem Voice(float time, string sound, float volume) =>
        Clip.Call<SoundSource>(time, source => source.PlayOnce(Content.Sound(sound), volume));
}
