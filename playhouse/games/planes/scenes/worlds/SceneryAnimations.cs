/*
 * Brings the figures that Plot.Put makes to life, and lets them answer a finger. Wake looks at the
 * number of parts in the drawing: one with several parts gets an animator that loops the life clip
 * and plays the greeting when touched, while one without can only sound. Both clips, the state
 * machine and the table of voices are static and shared by all figures, so a change to a track
 * shows in each world whose drawings have a part of that name.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What the land's inhabitants do by themselves, and when a finger touches them.</summary>
internal static class SceneryAnimations
{
    /// <summary>
    /// Names both the clip and its state in the machine, and is what Wake hands to the touch
    /// reaction. All three must agree, or a touch would ask for a state that isn't there.
    /// </summary>
    private const string Greeting = "greeting";

    // One for all: parts that a drawing lacks are skipped.
    private static readonly Clip _life = new("life", 12,
        Turn("sails", Key.Linear(0, 0), (12, -360)),
        Turn("wheel", Key.Linear(0, 0), (12, -360)),
        Turn("crown", ToAndFro(12, 4, -1.5f, 2)),
        Turn("tail", ToAndFro(12, 8, -8, 10)),
        Turn("head", ToAndFro(12, 3, -2, 3)),
        Turn("flag*", ToAndFro(12, 10, -5, 5)),
        Turn("palm*", ToAndFro(12, 4, -2, 2.5f)),
        Turn("straw", ToAndFro(12, 6, -4, 6)),
        Lift("bird",
            [.. ToAndFro(0.5f, 2, 0, 0.14f, at: 2), .. ToAndFro(0.25f, 1, 0, 0.14f, at: 5), .. ToAndFro(0.5f, 2, 0, 0.14f, at: 9)]),
        Turn("beetle", ToAndFro(12, 8, -3, 4)),
        Turn("scarf-end", ToAndFro(12, 5, -5, 6)),
        Turn("snake", ToAndFro(12, 6, -5, 5)),
        Turn("flower-*", ToAndFro(12, 4, -4, 4)),
        Turn("beacon", ToAndFro(12, 6, -10, 10)),
        Fade("stars", ToAndFro(12, 6, 1, 0.25f)),
        Move("smoke", ToAndFro(12, 3, (0, 0), (0.12f, 0.14f))),
        Move("boat", ToAndFro(12, 2, (-0.2f, 0), (0.2f, 0.03f))),
        Move("raft", ToAndFro(12, 3, (-0.1f, 0), (0.1f, 0.04f))),
        Move("duck*", ToAndFro(12, 2, (-0.12f, 0), (0.12f, 0))),
        Move("whale", ToAndFro(12, 2, (-0.35f, -0.1f), (0.35f, 0.15f))),
        Move("cabin", ToAndFro(12, 1, (-1, 0), (1, 0))),
        Move("train", ToAndFro(12, 1, (-9, 0), (9, 0))),
        Scale("train", (0, 1, 1), (5.9f, 1, 1), (6.1f, -1, 1), (11.9f, -1, 1), (12, 1, 1)),
        Move("pupil-*", (0, 0, 0), (2, 0, 0), (2.3f, 0.07f, 0.02f), (4.5f, 0.07f, 0.02f), (4.8f, -0.07f, 0.03f), (7, -0.07f, 0.03f),
            (7.3f, 0, 0), (12, 0, 0)),
        Scale("eyes*", Blinks.At(3, 8.4f)),
        Scale("eye-*", Blinks.At(3, 8.4f)),
        Stretch("spout", ToAndFro(12, 6, 1, 1.15f)),
        Stretch("water", ToAndFro(12, 8, 1, 1.06f)),
        Stretch("bubble", ToAndFro(12, 4, 0.75f, 1.15f)),
        Stretch("body", ToAndFro(12, 4, 1, 1.025f)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Each key is a time in seconds, then the value. Every track ends where it began, or after a
    /// full turn of -360 degrees, so that nothing jumps when the greeting is over; keep this for
    /// new tracks, and keep their keys within the 1.6 seconds. The hat, for example, is up at 1.35
    /// by 0.25 s, hangs there until 1.1 s, sinks a little too far to -0.05 and rests at 0 from 1.5
    /// s.
    /// </summary>
    private static readonly Clip _greeting = new(Greeting, 1.6f,
        Stretch(Whole, (0, 1), (0.08f, 0.9f), (0.22f, 1.07f), (0.36f, 0.98f), (0.5f, 1)),
        Lift("hat", (0, 0), (0.25f, 1.35f), (1.1f, 1.35f), (1.35f, -0.05f), (1.5f, 0)),
        Lift("bucket", (0, 0), (0.25f, 1.35f), (1.1f, 1.35f), (1.35f, -0.05f), (1.5f, 0)),
        Lift("cap", (0, 0), (0.25f, 0.5f), (0.8f, 0.5f), (1, 0)),
        Lift("glasses", (0, 0), (0.25f, -0.3f), (1.1f, -0.3f), (1.4f, 0)),
        Turn("head", (0, 0), (0.2f, 9), (0.5f, -7), (0.8f, 6), (1.2f, 0)),
        Turn("arm*", (0, 0), (0.2f, 24), (0.45f, -6), (0.7f, 24), (0.95f, -6), (1.2f, 18), (1.5f, 0)),
        Turn("wing-left", (0, 0), (0.2f, -40), (0.4f, 0), (0.6f, -40), (0.8f, 0)),
        Turn("wing-right", (0, 0), (0.2f, 40), (0.4f, 0), (0.6f, 40), (0.8f, 0)),
        Turn("tail", (0, 0), (0.15f, 24), (0.3f, -14), (0.45f, 24), (0.6f, -14), (0.8f, 0)),
        Turn("sails", (0, 0), (1.6f, -360)),
        Turn("wheel*", (0, 0), (1.6f, -360)),
        Turn("bell", (0, 0), (0.15f, 24), (0.3f, -24), (0.45f, 18), (0.6f, -12), (0.8f, 0)),
        Turn("flower-*", (0, 0), (0.2f, 16), (0.5f, -14), (0.8f, 10), (1.2f, 0)),
        Stretch("spout", (0, 1), (0.3f, 1.6f), (1, 1.4f), (1.5f, 1)),
        Stretch("water", (0, 1), (0.3f, 1.35f), (1, 1.2f), (1.5f, 1)),
        Scale("bubble", (0, 1, 1), (0.5f, 1.8f, 1.8f), (0.9f, 1.9f, 1.9f), (1, 0.2f, 0.2f), (1.5f, 1, 1)));

    /// <summary>
    /// One machine serves all animators: life is its resting state, and the greeting is the
    /// reaction that is asked for by name.
    /// </summary>
    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(new("life", _life), new MachineState(Greeting, _greeting));

    /// <summary>The sound that answers a finger, by the drawing. A drawing without parts answers only if it is listed.</summary>
    private static readonly (string Drawing, string Sound)[] _voices =
    [
        ("farm-landmark", "planes/kite-giggle"),
        ("farm-second", "planes/farm-windmill"),
        ("farm-cow", "planes/farm-moo"),
        ("farm-tractor", "planes/farm-tractor"),
        ("farm-sunflowers", "planes/fruit-giggle"),
        ("farm-apple-tree", "rustle"),
        ("farm-poplar", "rustle"),
        ("farm-house", "knock"),
        ("farm-bales", "rustle"),
        ("ice-landmark", "planes/kite-giggle"),
        ("ice-second", "planes/ice-bear-snore"),
        ("ice-penguin", "planes/ice-penguin"),
        ("ice-lift", "planes/ice-lift"),
        ("ice-waterfall", "water"),
        ("ice-crystals", "sparkle"),
        ("ice-cabin", "knock"),
        ("ice-igloo", "knock"),
        ("ice-fir", "rustle"),
        ("ice-firs", "rustle"),
        ("city-landmark", "planes/city-robot"),
        ("city-second", "splash"),
        ("city-train", "planes/city-train"),
        ("city-fountain", "planes/city-fountain"),
        ("city-puppy", "planes/space-dog"),
        ("city-house", "knock"),
        ("city-tower", "knock"),
        ("city-spire", "magic"),
        ("city-tree", "rustle"),
        ("city-lamp", "bell"),
        ("desert-landmark", "planes/kite-giggle"),
        ("desert-second", "splash"),
        ("desert-camel", "planes/desert-camel"),
        ("desert-basket", "planes/desert-snake"),
        ("desert-meerkat", "planes/mouse-cheer"),
        ("desert-tent", "planes/desert-flute"),
        ("desert-palm", "rustle"),
        ("desert-rock", "chirp"),
        ("desert-cactus-round", "planes/fruit-giggle"),
        ("desert-cactus-tall", "planes/fruit-giggle"),
        ("candy-landmark", "planes/kite-giggle"),
        ("candy-second", "bubble"),
        ("candy-cupcake", "planes/candy-cupcake"),
        ("candy-jelly", "planes/candy-boing"),
        ("candy-gumdrops", "planes/candy-boing"),
        ("candy-lollipop", "planes/candy-pop"),
        ("candy-floss", "planes/candy-pop"),
        ("candy-mill", "planes/farm-windmill"),
        ("candy-house", "knock"),
    ];

    /// <summary>
    /// Expects a figure whose drawing data is already there, as the first line reads it without a
    /// check. The drawing is the full name with its world but without the folder, such as
    /// "farm-cow", since it is compared as a whole with the table of voices.
    /// </summary>
    public static void Wake(SceneObject figure, string drawing)
    {
        // A single part means that the drawing is one piece, with no limbs for the tracks to move.
        var hasParts = figure.Get<Figure>()!.Data!.Parts.Count > 1;
        if (hasParts)
            figure.Add(new Animator(_machine));
        // A drawing that isn't listed does not throw: Find then returns an empty pair, whose Sound
        // is null in spite of its type. If a drawing were listed twice, the first entry would win.
        var voice = Array.Find(_voices, voice => voice.Drawing == drawing).Sound;
        // Mere scenery stops here and gets nothing that feels a touch. A drawing with parts goes
        // on even without a voice, because it can still greet, and then sounds "hop".
        if (voice == null && !hasParts)
            return;
        // Both kinds need the filter, so it is added before they part. Below, a drawing without
        // parts surely has a voice, as the check above has sent the others away.
        figure.Add(new CornerTouchFilter());
        if (hasParts)
            figure.WithTouchReaction(Greeting, voice ?? "hop");
        else
            figure.Add(new TouchReaction { _sound = Content.Sound(voice!) });
    }
}
