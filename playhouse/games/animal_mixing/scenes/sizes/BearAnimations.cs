/*
 * Defines the clips of a party bear and the animator machine that plays them. Three layers work at
 * once: two turn the gaze sideways and up or down, and the third holds the mood. Triggers start a
 * short mood from any state, after which the bear goes back to dancing or idling, depending on
 * "Dances". Sounds go through the PartyBear beside the animator, either on entering a state or
 * from within a clip.
 */
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>All that a bear does. Its right paw may hold a balloon, so it never claps.</summary>
internal static class BearAnimations
{
    /// <summary>Seconds from the trigger "Blow" to the puff.</summary>
    public const float Breath = 0.55f;

    // Of the tune, in seconds.
    private const float Beat = 60f / 108;

    /// <summary>
    /// Not played but read at a point: the parameter LookX stands for the time, so 0 looks to one
    /// side, 1 to the other, and the default 0.5 straight ahead. The keys are linear to keep the
    /// gaze in proportion: 0.75 moves the pupils by 0.05 and the face by 0.07. The face goes
    /// further than the pupils, which makes the whole head seem to turn.
    /// </summary>
    private static readonly Clip _lookX = new("look-x", 1,
        Move("pupil*", new Key(0, -0.1f, 0, Interpolation.Linear), new Key(1, 0.1f, 0, Interpolation.Linear)),
        Move("face", new Key(0, -0.14f, 0, Interpolation.Linear), new Key(1, 0.14f, 0, Interpolation.Linear)));

    /// <summary>
    /// Works as LookX does, but for height: 0.25 lowers pupils and face by 0.045. It has a layer of
    /// its own so that both directions can be set independently.
    /// </summary>
    private static readonly Clip _lookY = new("look-y", 1,
        Lift("pupil*", Key.Linear(0, -0.09f), Key.Linear(1, 0.09f)),
        Lift("face", Key.Linear(0, -0.09f), Key.Linear(1, 0.09f)));

    /// <summary>
    /// Each movement ends at the value it began with, so the loop has no jump. The arms are already
    /// raised in the first key, and the transition into this state has to blend them up.
    /// </summary>
    private static readonly Clip _eager = new("eager", 0.5f,
        Stretch(Whole, (0, 1), (0.25f, 1.025f), (0.5f, 1)),
        Turn("arm-left", (0, -38), (0.25f, -52), (0.5f, -38)),
        Turn("arm-right", (0, 38), (0.25f, 52), (0.5f, 38)),
        Turn("tail", (0, -12), (0.25f, 10), (0.5f, -12)),
        Show("mouth", (0, "open")))
    { ForFigures = true, Loops = true };

    // Low hops: the big bear's hat has little sky above it.
    private static readonly Clip _happy = new("happy", 1.6f,
        Lift(Whole, Key.Corner(0.3f, 0), (0.48f, 0.06f), Key.Corner(0.66f, 0), Key.Corner(0.78f, 0), (0.95f, 0.05f), Key.Corner(1.12f, 0)),
        Stretch(Whole, (0, 1), (0.24f, 0.93f), (0.36f, 1.03f), (0.6f, 1.01f), (0.72f, 0.92f), (0.84f, 1.03f), (1.06f, 1.01f),
            (1.18f, 0.94f), (1.4f, 1)),
        Turn("arm-left", (0, -20), (0.46f, -100), (0.72f, -66), (0.95f, -100), (1.2f, -60), (1.6f, 0)),
        Turn("arm-right", (0, 20), (0.46f, 100), (0.72f, 66), (0.95f, 100), (1.2f, 60), (1.6f, 0)),
        Scale("arm*", (0.1f, 1), (0.4f, 1.2f), (1.2f, 1.2f), (1.5f, 1)),
        Turn("head", (0.25f, 0), (0.5f, 6), (0.98f, -6), (1.5f, 0)),
        Turn("tail", (0, 0), (0.45f, -14), (0.7f, 8), (0.95f, -14), (1.5f, 0)),
        Show("lids", (0.3f, "closed"), (1.15f, null)),
        Show("mouth", (0, "open"), (1.45f, null)))
    { ForFigures = true };

    // With a smile at the end, and never the sad mouth: nobody has done anything bad.
    private static readonly Clip _no = new("no", 1.2f,
        Turn("head", (0, 0), (0.14f, 4), (0.34f, -5), (0.54f, 5), (0.74f, -4), (0.95f, 2), (1.2f, 0)),
        Move("face", (0, 0, 0), (0.14f, -0.026f, 0), (0.34f, 0.028f, 0), (0.54f, -0.028f, 0), (0.74f, 0.022f, 0), (0.95f, -0.008f, 0),
            (1.2f, 0, 0)),
        Turn("ear*", (0, 0), (0.2f, -6), (0.4f, 7), (0.6f, -7), (0.8f, 5), (1.1f, 0)),
        Turn("arm-left", (0, 0), (0.25f, -26), (0.9f, -22), (1.2f, 0)),
        Turn("arm-right", (0, 0), (0.25f, 26), (0.9f, 22), (1.2f, 0)),
        Show("lids", (0.1f, "closed"), (0.9f, null)),
        Show("mouth", (0.05f, "o"), (0.6f, null)))
    { ForFigures = true };

    /// <summary>
    /// Keys are placed around Breath, so the puff moves as a whole if that constant changes: the
    /// body swells until 0.45 seconds and has sunk by 0.65. The sound and the round mouth come at
    /// 0.5, a little before the puff. Breath must stay above 0.15, or the mouth's keys would fall
    /// out of order. The state that plays this clip leaves its speed alone, since otherwise Breath
    /// would no longer be the true delay in seconds.
    /// </summary>
    private static readonly Clip _blow = new("blow", 1.3f,
        Stretch("body", (0, 1), (Breath - 0.1f, 1.06f), (Breath + 0.1f, 0.9f), (1, 0.92f), (1.3f, 1)),
        Lift("head", (0, 0), (Breath - 0.1f, 0.012f), (Breath + 0.1f, -0.035f), (1, -0.03f), (1.3f, 0)),
        Scale("head", (Breath - 0.1f, 1, 1), (Breath + 0.1f, 1.06f, 0.97f), (1, 1.03f, 0.98f), (1.3f, 1, 1)),
        Lift("face", (0, 0), (Breath - 0.1f, 0.012f), (Breath + 0.1f, -0.026f), (1, -0.026f), (1.3f, 0)),
        Lift("pupil*", (0, 0), (0.15f, -0.014f), (1.1f, -0.014f), (1.3f, 0)),
        Turn("arm-left", (0, 0), (Breath - 0.1f, -34), (Breath + 0.1f, -8), (1.3f, 0)),
        Turn("arm-right", (0, 0), (Breath - 0.1f, 34), (Breath + 0.1f, 8), (1.3f, 0)),
        Show("mouth", (0.1f, "open"), (Breath - 0.05f, "o"), (1.1f, null)),
        Call<PartyBear>(Breath - 0.05f, bear => bear.Say("party-blow")))
    { ForFigures = true };

    // It holds its balloon high, clear of its neighbor and of the raccoon.
    private static readonly Clip _dance = new("dance", 4 * Beat,
        Turn(Whole, (0, -4), (2 * Beat, 4), (4 * Beat, -4)),
        Lift(Whole, [.. Enumerable.Range(0, 9).Select(half => half % 2 == 0 ? Key.Corner(half * Beat / 2, 0) : (half * Beat / 2, 0.03f))]),
        Turn("head", (0, 7), (2 * Beat, -5), (4 * Beat, 7)),
        Turn("arm-left", (0, -96), (Beat, -30), (2 * Beat, -96), (3 * Beat, -30), (4 * Beat, -96)),
        Turn("arm-right", (0, 98), (2 * Beat, 78), (4 * Beat, 98)),
        Scale("arm*", (0, 1.2f)),
        Turn("leg-left", (0, -16), (Beat, 0), (3 * Beat, 0), (4 * Beat, -16)),
        Turn("leg-right", (Beat, 0), (2 * Beat, 16), (3 * Beat, 0)),
        Turn("tail", (0, 12), (2 * Beat, -14), (4 * Beat, 12)),
        Show("lids", (Beat, "closed"), (2 * Beat, null)),
        Show("mouth", (0, "open")))
    { ForFigures = true, Loops = true };

    /// <summary>
    /// Shared by the moods that play once. A bear that should dance goes on to "Dance" when the
    /// clip has ended; the second entry has no condition and takes the others to "Idle". Keep it
    /// last, so that it doesn't get ahead of the dance.
    /// </summary>
    private static readonly Transition[] _thenRest = [new("Dance", "Dances") { ExitTime = 1, Blend = 0.25f }, new("Idle")];

    /// <param name="tempo">Speed of its own movements. It blows and dances in time with the others.</param>
    public static AnimatorMachine Machine(float tempo) => new()
    {
        Parameters =
        [
            Parameter.Float("LookX", 0.5f), Parameter.Float("LookY", 0.5f), Parameter.Bool("Eager"), Parameter.Bool("Dances"),
            Parameter.Trigger("Happy"), Parameter.Trigger("No"), Parameter.Trigger("Tickled"), Parameter.Trigger("Blow"),
        ],
        States = [new("LookX", _lookX) { TimeParameter = "LookX" }],
        Above =
        [
            new("LookY", new MachineState("LookY", _lookY) { TimeParameter = "LookY" }),
            new("Mood",
                new("Idle", Movements.Idle)
                {
                    Speed = tempo,
                    Transitions = [new("Dance", "Dances") { Blend = 0.25f }, new("Eager", "Eager")],
                },
                new("Eager", _eager) { Speed = tempo, Transitions = [new("Idle", "!Eager") { Blend = 0.25f }] },
                new("Happy", _happy) { Speed = tempo, Behaviours = [new SoundOnEnter("party-yay")], Transitions = _thenRest },
                new("No", _no) { Behaviours = [new SoundOnEnter("party-no")], Transitions = _thenRest },
                new("Tickled", Movements.Laugh) { Speed = tempo, Behaviours = [new SoundOnEnter("party-giggle")], Transitions = _thenRest },
                new("Blow", _blow) { Transitions = _thenRest },
                new("Dance", _dance))
            {
                // These work from any mood, so a touch can interrupt even the dance, which lists
                // no transitions of its own and is left only this way. Afterwards _thenRest leads
                // back to it while "Dances" is set, and the dance starts again from its first
                // beat. Its four beats last 4 * 60 / 108, about 2.22 seconds, whatever the tempo
                // of the bear. "Blow" blends in within 0.2 seconds, well before the puff at 0.55.
                FromAny = [new("Happy", "Happy"), new("No", "No"), new("Blow", "Blow") { Blend = 0.2f }, new("Tickled", "Tickled")],
            },
        ],
    };

    /// <summary>
    /// Ties a sound to the state and not to the trigger, so it is heard whenever the mood really
    /// begins. Blowing does without it, because its sound has to come at a certain moment within
    /// the clip.
    /// </summary>
    private sealed class SoundOnEnter(string sound) : StateBehaviour
    {
        /// <summary>
        /// The PartyBear must be on the same object as the animator; without it, entering the state
        /// would fail on null.
        /// </summary>
        public override void OnEnter(Animator animator) => animator.Get<PartyBear>()!.Say(sound);
    }
}
