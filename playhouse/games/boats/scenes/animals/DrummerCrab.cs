/*
 * Builds a crab whose touch answer and boat sensor set the same trigger. The machine then counts
 * in, the value of RandomAnimation picks a rhythm, and after it the crab listens again. What a
 * rhythm needs comes from its row in _rhythms: the sound's name also names the state, and Play
 * turns the beats into strokes of the claws and jolts of drum and eyes.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A crab who drums for every boat and every finger, now this rhythm and now that.</summary>
internal static class DrummerCrab
{
    private const float Size = 0.76f;
    private const string Drums = "Drums";
    /// <summary>
    /// How far the left claw turns at a beat; the right one mirrors it with -Down. The count-in
    /// lifts the claws the other way, to -26 and 26.
    /// </summary>
    private const float Down = 24;

    /// <summary>Seconds at which a claw comes down; both do for the last one.</summary>
    private static readonly (string Sound, float[] Beats)[] _rhythms =
    [
        ("drum-a", [0, 0.25f, 0.5f, 0.625f, 0.75f, 1]),
        ("drum-b", [0, 0.2f, 0.4f, 0.6f, 0.8f, 1, 1.2f]),
        ("drum-c", [0, 0.1f, 0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.95f]),
    ];

    /// <summary>
    /// Has to stand below _rhythms: static fields are initialised in the order of the text, and
    /// this one reads the rhythms for its transitions and states.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger(Drums), Parameter.Int("RandomAnimation")],
        States =
        [
            new("Listens", new Clip("listens", 5,
                Lift("eyes", ToAndFro(5, 2, 0, 0.06f)),
                Turn("claw-left", [(0, 0), .. ToAndFro(0.5f, 2, 0, 14, at: 1.4f), (5, 0)]),
                Turn("claw-right", [(0, 0), .. ToAndFro(0.5f, 2, 0, -14, at: 3.4f), (5, 0)]),
                Show("lids", (1, "closed"), (1.14f, null), (3.7f, "closed"), (3.84f, null))) { Loops = true, StaggersStart = true }),
            // It counts in with its sticks.
            new(Drums, new Clip("counts-in", 0.3f,
                Turn("claw-left", (0, 0), (0.12f, -26), (0.3f, -14)),
                Turn("claw-right", (0, 0), (0.12f, 26), (0.3f, 14)),
                Lift("eyes", (0, 0), (0.12f, 0.14f), (0.3f, 0.08f)),
                Show("mouth", (0, "open"))))
            {
                // With three rhythms the count is 4, and the transitions below test for 1, 2 and
                // 3. They wait for the end of the count-in and don't blend, so that the beat at 0
                // comes out sharp.
                Behaviours = [new CrabDrummerRandom { animationCount = _rhythms.Length + 1 }],
                Transitions =
                [
                    .. _rhythms.Select((rhythm, i) =>
                        new Transition(rhythm.Sound, $"RandomAnimation == {i + 1}") { ExitTime = 1, Blend = 0 }),
                ],
            },
            .. _rhythms.Select(rhythm => new MachineState(rhythm.Sound, Play(rhythm.Sound, rhythm.Beats))
            {
                Transitions = [new("Listens")],
            }),
        ],
        FromAny = [new(Drums, Drums)],
    };

    public static Template AsTemplate() => new("Drummer crab", Make);

    private static SceneObject Make()
    {
        var crab = DeepAnimal.Place("Drummer crab");
        Dune.AddSand(crab);
        var figure = Content.Figure("drummer-crab", Size);
        figure.Add(new SoundSet { Variations = [.. _rhythms.Select(rhythm => Content.Sound(rhythm.Sound))] });
        var animator = DeepAnimal.AddTo(crab, (0, DeepAnimal.Ground), figure, _machine, "crab-sticks", static crab => crab.Set(Drums));
        // A boat only sets the trigger; the sound of the sticks and the burst of bubbles belong to
        // a touch.
        DeepAnimal.AddSensor(crab, width: 5)._onBoatEnter.Add(() => animator.Set(Drums));
        return crab;
    }

    private static Clip Play(string sound, float[] beats)
    {
        // Leaves time to settle after the last beat: drum-a ends at 1 + 0.9 = 1.9, with its claws
        // at rest from 1.5. A rhythm without beats would throw here.
        var end = beats[^1] + 0.9f;
        return new($"plays-{sound}", end,
            Call<SoundSet>(0, drum => drum.Play(sound)),
            Turn("claw-left", Strokes(beats, Down, hand: 0)),
            Turn("claw-right", Strokes(beats, -Down, hand: 1)),
            Stretch("drum", [(0, 1), .. beats.SelectMany(static beat => (Key[])[(beat + 0.01f, 0.9f), (beat + 0.08f, 1.02f)])]),
            Lift("eyes", [.. beats.SelectMany(static beat => (Key[])[(beat, 0), (beat + 0.06f, 0.09f)]), (end, 0)]),
            Show("lids", (0, "happy"), (end - 0.1f, null)),
            Show("mouth", (0, "open"), (end - 0.2f, null)));
    }

    /// <summary>The hands take turns, and end together.</summary>
    private static Key[] Strokes(float[] beats, float down, int hand)
    {
        var keys = new List<Key>();
        for (var i = 0; i < beats.Length; i++)
        {
            // Even beats are for hand 0, odd ones for hand 1, the last for both. Of the six beats
            // of drum-a, the left claw strikes 0, 2, 4 and 5, the right one 1, 3 and 5.
            if (i % 2 != hand && i < beats.Length - 1)
                continue;
            keys.Add((beats[i], down));
            // The claw bounces to half the angle on the other side, from 24 to -12. The next
            // stroke of the same hand must come more than 0.09 seconds after this one, or the keys
            // get out of order.
            keys.Add((beats[i] + 0.09f, -down * 0.5f));
        }
        return [.. keys, (beats[^1] + 0.5f, 0)];
    }
}
