/*
 * Describes the raccoon's animator as one machine with layers for the hall, the wardrobe and the
 * arrival above a base state. In the hall layer it rests in Idle, from where taps, laughter,
 * boredom and watching lead away and back, while an element's trigger breaks in from any state.
 * The wardrobe and arrival layers start with weight 0, and the end of the arrival starts the hall
 * layer. States, transitions and parameters are tied together by name alone, so a name must be the
 * same wherever it is used.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>All that the raccoon does, and what leads from one to the other.</summary>
internal static class HeroStateMachine
{
    /// <summary>Where every answer to an element ends: the raccoon is pleased, and everything can be touched again.</summary>
    public const string Answered = "Answered";

    /// <summary>
    /// The layer names are also looked up from outside, to turn them into the layer indices that
    /// the raccoon's components work with.
    /// </summary>
    public const string HallLayer = "Hall";
    public const string WardrobeLayer = "Wardrobe";
    public const string ArrivalLayer = "Arrival";
    /// <summary>
    /// No transition leads into this state, so it has to be played by name; the arrival layer
    /// otherwise stays in Waiting.
    /// </summary>
    public const string Arriving = "Arriving";

    /// <summary>The state in which a layer does nothing.</summary>
    public const string Waiting = "Waiting";

    private const string ShakesItself = "ShakesItself";
    private const string Greets = "Greets";
    private const string Idle = "Idle";
    private const string LaughStart = "LaughStart";
    private const string Laugh = "Laugh";
    private const string LaughEnd = "LaughEnd";
    private const string Watch = "Watch";
    private const string WatchFood = "WatchFood";
    private const string WatchEnd = "WatchEnd";
    private const string BoredEnd = "BoredEnd";

    /// <summary>
    /// Static initializers run from top to bottom. This array must stay above _elements, and these
    /// arrays and the transition lists must stay above Machine, or they would still be null when
    /// they are read.
    /// </summary>
    private static readonly MachineState[] _answers =
        [.. PotionAnimations.All, .. CrystalAnimations.All, .. FoodAnimations.All, .. WandAnimations.All];

    /// <summary>
    /// Only answers with this tag get a trigger and a way in from any state. The others among
    /// _answers are states without a trigger of their own here.
    /// </summary>
    private static readonly MachineState[] _elements = [.. _answers.Where(answer => answer.Tag == ElementReaction.ToElement)];

    /// <summary>What may interrupt the raccoon while it answers no element.</summary>
    private static readonly Transition[] _disturbed =
    [
        new(WatchFood, "WatchingEyesFoodStart"),
        new(Watch, "WatchingEyesStart"),
        new(LaughStart, "IsLaughing"),
        .. HeroTapAnimations.All.Select((clip, i) => new Transition(clip.Name, "Tap", $"NextTap == {i}")),
    ];

    /// <summary>
    /// Needs both the trigger and the matching number. With NextBored at 1 the second clip is
    /// chosen, and that clip's state then moves the number on, so the clips take turns.
    /// </summary>
    private static readonly Transition[] _isBored =
        [.. HeroIdleAnimations.Bored.Select((clip, i) => new Transition(clip.Name, "Bored", $"NextBored == {i}") { Blend = 0.3f })];

    /// <summary>
    /// Has no condition, so it is listed after the transitions that do have one.
    /// </summary>
    private static readonly Transition[] _rests = [new(Idle) { Blend = 0.25f }];

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters =
        [
            Parameter.Trigger("Tap"), Parameter.Bool("IsLaughing"), Parameter.Trigger("Bored"),
            Parameter.Bool("WatchingEyesStart"), Parameter.Bool("WatchingEyesFoodStart"),
            Parameter.Bool("WatchingEyesEnd"), Parameter.Bool("WatchingEyesFoodEnd"),
            Parameter.Bool("Dressing_IsHappyEmotion"), Parameter.Bool("Dressing_IsClothDragging"),
            Parameter.Bool("Dressing_WasClothTapped"), Parameter.Trigger("Dressing_ClothApplied"),
            Parameter.Int("RandomIndex"), Parameter.Int("NextTap"), Parameter.Int("NextBored"), Parameter.Int("NextPleased"),
            .. _elements.Select(element => Parameter.Trigger(element.Name)),
        ],
        States = ["idle"],
        Above =
        [
            new(HallLayer, [.. Resting, .. JustArrived, .. Touched, .. Watching, .. _answers, End, new(Waiting, Movements.Still)])
            {
                // Trigger and state share the answer's name, so raising the trigger is enough to
                // start the answer, even in the middle of laughing or watching.
                FromAny = [.. _elements.Select(element => new Transition(element.Name, element.Name))],
            },
            new(WardrobeLayer, WardrobeStateMachine.All) { Weight = 0 },
            new(ArrivalLayer,
                new(Waiting, Movements.Still),
                new(Arriving, HeroArrivalAnimations.Tumbles)
                {
                    Behaviours = [new AnimatorHeroStartSceneAnimationEndOnExit(), new StartHallLayerOnExit()],
                    Transitions = [new(Waiting)],
                }) { Weight = 0 },
        ],
    };

    /// <summary>
    /// Idle picks the next clip through RandomIndex, which is compared with the clip's place in
    /// Idles: 2 leads to the third. Each idle clip returns to Idle, where the choice is made anew.
    /// A bored clip passes through BoredEnd first, which resets the touch timer.
    /// </summary>
    private static MachineState[] Resting =>
    [
        new(Idle, Movements.Still)
        {
            // The count given to the random play must match the number of transitions below, or a
            // number could come up that leads nowhere. Both are taken from Idles for that reason.
            Behaviours =
            [
                new HiddenLayerPause { _layer = HallLayer },
                new AnimatorRandomPlay { animationCount = HeroIdleAnimations.Idles.Length },
                ForgetsDisturbances,
            ],
            Transitions =
            [
                .. _disturbed, .. _isBored,
                .. HeroIdleAnimations.Idles.Select((clip, i) =>
                    new Transition(clip.Name, $"RandomIndex == {i}") { ExitTime = 2.5f, Blend = 0.25f }),
            ],
        },
        .. HeroIdleAnimations.Idles.Select(clip =>
            new MachineState(clip.Name, clip) { Transitions = [.. _disturbed, .. _isBored, .. _rests] }),
        .. HeroIdleAnimations.Bored.Select((clip, i) => new MachineState(clip.Name, clip)
        {
            Behaviours = [new ParameterCycler { _parameter = "NextBored", _next = (i + 1) % HeroIdleAnimations.Bored.Length }],
            Transitions = [.. _disturbed, new(BoredEnd)],
        }),
        new(BoredEnd, Movements.Blinking)
        {
            Behaviours = [new AnimatorHeroResetTouchTimerOnEnter()],
            Transitions = [.. _disturbed, .. _rests],
        },
    ];

    /// <summary>Everything can be touched again by then, the raccoon too.</summary>
    private static MachineState[] JustArrived =>
    [
        new(ShakesItself, HeroArrivalAnimations.Shakes)
        {
            // This state is entered from StartHallLayerOnExit, and greeting follows unless a
            // disturbance comes first.
            Behaviours = [new AnimatorHeroResetTouchTimerOnEnter()],
            Transitions = [.. _disturbed, new(Greets)],
        },
        new(Greets, HeroArrivalAnimations.Greets) { Transitions = [.. _disturbed, .. _rests] },
    ];

    /// <summary>
    /// Taps go through their clips in order: with three clips NextTap runs 0, 1, 2 and back to 0.
    /// LaughStart and Laugh leave out _disturbed, so a tap does not cut them short; Laugh goes on
    /// until IsLaughing is false, and only LaughEnd can be disturbed again.
    /// </summary>
    private static MachineState[] Touched =>
    [
        .. HeroTapAnimations.All.Select((clip, i) => new MachineState(clip.Name, clip)
        {
            Behaviours = [new ParameterCycler { _parameter = "NextTap", _next = (i + 1) % HeroTapAnimations.All.Length }],
            Transitions = [.. _disturbed, .. _rests],
        }),
        new(LaughStart, HeroTapAnimations.StartsToLaugh) { Transitions = [new(Laugh)] },
        new(Laugh, HeroTapAnimations.Laughs) { Transitions = [new(LaughEnd, "!IsLaughing") { ExitTime = 0.5f }] },
        new(LaughEnd, HeroTapAnimations.StopsLaughing) { Transitions = [.. _disturbed, .. _rests] },
    ];

    /// <summary>
    /// Bools keep their value, unlike triggers, so WatchEnd has to put both end signals back to
    /// false. One left true would end the next watching as soon as it began.
    /// </summary>
    private static MachineState[] Watching =>
    [
        WhileBrought(Watch, HeroWatchAnimations.Watches, "WatchingEyesStart", "WatchingEyesEnd"),
        WhileBrought(WatchFood, HeroWatchAnimations.Begs, "WatchingEyesFoodStart", "WatchingEyesFoodEnd"),
        new(WatchEnd, HeroWatchAnimations.Misses)
        {
            Behaviours = [new AnimatorControlBool { _booleans = [new("WatchingEyesEnd", false), new("WatchingEyesFoodEnd", false)] }],
            Transitions = [.. _disturbed, .. _rests],
        },
    ];

    /// <summary>
    /// Puts the start signals for watching back to false as well. A signal raised during the answer
    /// would otherwise lead through _disturbed straight into watching something that may be gone.
    /// </summary>
    private static MachineState End => new(Answered, HeroWatchAnimations.Pleased)
    {
        Behaviours =
        [
            new AnimatorHeroToggleDragAreaOnEnter { _isAreaEnabled = true },
            new AnimatorHeroAnimationEndOnEnter(),
            ForgetsDisturbances,
            new AnimatorControlBool { _booleans = [new("WatchingEyesStart", false), new("WatchingEyesFoodStart", false)] },
        ],
        Transitions = [.. _disturbed, .. _rests],
    };

    /// <summary>What came during an answer is not made up for.</summary>
    private static AnimatorControlTrigger ForgetsDisturbances => new() { _triggers = [new("Tap", false), new("Bored", false)] };

    /// <summary>
    /// Takes back its own start signal, since WatchEnd offers _disturbed again and would return
    /// here at once if the signal were still true. The state itself has no way out but the end
    /// signal, apart from an element's trigger.
    /// </summary>
    private static MachineState WhileBrought(string name, Clip clip, string begins, string ends) => new(name, clip)
    {
        Behaviours = [new AnimatorControlBool { _booleans = [new(begins, false)] }],
        Transitions = [new(WatchEnd, ends)],
    };

    /// <summary>The hall's layer was hidden while the raccoon arrived, and begins as that ends.</summary>
    private sealed class StartHallLayerOnExit : StateBehaviour
    {
        /// <summary>
        /// The layer index is looked up by name when the arrival ends, so the order of the layers
        /// in Machine can change without touching this.
        /// </summary>
        public override void OnExit(Animator animator) => animator.PlayFrom(ShakesItself, 0, animator.LayerIndex(HallLayer));
    }
}
