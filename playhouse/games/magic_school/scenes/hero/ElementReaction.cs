namespace Playhouse.Games.MagicSchool;

/// <summary>How the raccoon answers an element: first the hall is panned to it, and at the end everything can be touched again.</summary>
internal static class ElementReaction
{
    /// <summary>Tags the states with which answers begin. An answer may go on in others.</summary>
    public const string ToElement = "ToElement";

    private const float PanSeconds = 0.6f;

    /// <summary>Leads out of the last state of an answer.</summary>
    public static Transition[] End { get; } = [new(HeroStateMachine.Answered) { Blend = 0.2f }];

    /// <param name="element">Its unique name, which is the trigger too.</param>
    public static MachineState To(string element, Clip clip, params ReadOnlySpan<StateBehaviour> own) =>
        Make(element, clip, [new AnimatorHeroToggleDragAreaOnEnter(), .. own]);

    /// <summary>An answer in the air. The raccoon can be carried meanwhile, and comes down at the end.</summary>
    public static MachineState Flying(string element, Clip clip, params ReadOnlySpan<StateBehaviour> own) =>
        Make(element, clip, [new AnimatorHeroPlayMagicParticlesOnEnter(), new AnimatorHeroDropAfterAnimationEndOnEnter(), .. own]);

    /// <summary>An answer of several states: the last one ends as the first would have.</summary>
    /// <param name="blend">Seconds in which the pose of one becomes that of the next.</param>
    public static MachineState[] InTurn(float blend, params MachineState[] states) =>
    [
        .. states.Zip(states[1..], (state, next) => state with { Transitions = [new(next.Name) { Blend = blend }] }),
        states[^1] with { Transitions = states[0].Transitions },
    ];

    /// <summary>For a clip: the raccoon is heard when the clip gets there.</summary>
    public static ClipItem Say(float time, HeroSoundType sound) => Clip.Call<HeroSounds>(time, voice => voice.PlaySoundByType(sound));

    private static MachineState Make(string element, Clip clip, StateBehaviour[] own) => new(element, clip)
    {
        Tag = ToElement,
        Behaviours = [new AnimatorHeroMoveMenuPannedScrollToPositionOnEnter { _scrollDuration = PanSeconds }, .. own],
        Transitions = End,
    };
}
