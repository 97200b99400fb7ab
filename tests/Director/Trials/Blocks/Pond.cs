/*
 * Puts a frog on a lily pad of the meadow and ties it to two kinds of tap: one on the grass sends
 * it leaping, one on the frog itself makes it croak. The clips and the state machine are static,
 * so they are built once and hold nothing that belongs to one frog. AddPond places the frog, gives
 * it its components and turns the named seats into pads that bounce, then hands back the part that
 * does the leaping.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>The pond with its frog, which leaps to the lily pad or the bank next to where the meadow is tapped.</summary>
internal static class Pond
{
    /// <summary>The lily pads of the landscape, and the bank before them.</summary>
    private static readonly (Vector2 At, string? Pad)[] _seats =
    [
        ((-8.6f, -3.8f), "pad-right"), ((-10.7f, -3.2f), "pad-middle"), ((-13.1f, -3.7f), "pad-left"), ((-9.4f, -4.8f), null),
    ];

    /// <summary>
    /// The clip is over after 0.2 s while the Jumper set up below takes 0.75 s, so it stays at its
    /// end rather than dropping the pose in the air.
    /// </summary>
    private static readonly Clip _leap = new("leap", 0.2f,
        Clip.Show("legs", (0, "leap")),
        Clip.Show("mouth", (0, "open")),
        Clip.Turn("arm-left", (0, 0), (0.1f, -95)),
        Clip.Turn("arm-right", (0, 0), (0.1f, 95)))
    { StaysAtEnd = true };

    private static readonly Clip _croak = new("croak", 0.7f,
        Clip.Show("mouth", (0.02f, "open"), (0.55f, null)),
        Clip.Scale("throat", (0, 1, 1), (0.08f, 1.25f, 1.5f), (0.2f, 1.05f, 1.1f), (0.32f, 1.25f, 1.5f), (0.5f, 1.2f, 1.4f), (0.7f, 1, 1)),
        Clip.Scale("belly", (0, 1), (0.2f, 1.06f), (0.7f, 1)));

    /// <summary>
    /// These names are what the rest of the code sets on the animator, as the tap on the frog does
    /// with "croak"; renaming one here means renaming it there.
    /// </summary>
    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions("idle", new("leap", _leap), new("land", Movements.Squash), new("croak", _croak));

    /// <param name="landscape">Has the lily pads.</param>
    /// <param name="grass">Is felt wherever nothing else is touched.</param>
    public static Frog AddPond(this SceneObject meadow, Figure landscape, SceneObject grass, Discoveries discoveries)
    {
        var frog = meadow.Add(Content.Figure("frog"), at: _seats[0].At);
        frog.Add(new Animator(_machine));
        frog.Add(new Jumper
        {
            _jumpData = new JumpData { _referenceDistance = 4, _minDistanceToPower = 0, _power = 2.2f, _duration = 0.75f },
        });
        frog.Add(new SimpleJump { _jumpData = new JumpData { _power = 0.7f, _duration = 0.35f } });
        // The seats keep the order of the table, whose first entry is also where the frog is
        // placed. A null pad stays null, so the bank gets no scaler and doesn't give way.
        var leaps = frog.Add(new Frog
        {
            _seats = [.. _seats.Select(seat => new Seat(seat.At, seat.Pad == null ? null : Soften(landscape.Part(seat.Pad))))],
        });

        // The middle pad is only the example that the hand points at. LeadFrog counts it as found
        // after whichever tap on the grass gets through the filter, wherever the frog is sent.
        var nextPad = landscape.Part("pad-middle");
        discoveries.Offer(nextPad, discoveries._hand.Tap);
        // Out of sight it stays where it is.
        grass.OnClick(LeadFrog, filter: frog.Add(new OutOfCameraBoundsFilter()));

        var voice = frog.Add(new SoundPlayer { _track = "Effects" });
        var croaks = frog.AddRandomSoundItem("frog", "croak-short", "croak-long");
        frog.OnTap(_ =>
        {
            frog.Get<Animator>()!.Set("croak");
            voice.PlayOneShot(croaks);
        });
        return leaps;

        void LeadFrog(Vector2 to)
        {
            leaps.LeapTowards(to);
            discoveries.Find(nextPad);
        }
    }

    /// <summary>
    /// The pad is first pressed wide and flat (1.06 by 0.84), then springs a little too high (0.98
    /// by 1.06), and ends at 1 by 1 so that it has its own size again.
    /// </summary>
    private static BounceScaler Soften(SceneObject pad) => pad.Add(new BounceScaler
    {
        _scaleData = new ScaleData { _scales = [(1.06f, 0.84f), (0.98f, 1.06f), (1, 1)], _duration = 0.5f },
    });
}
