using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>
/// What leads a hero from one movement to the other. Stage and dressing room have a layer each for how it stands there. Its answers lie
/// over both in a third: the first layer that asks for a trigger uses it up, even one that isn't seen.
/// </summary>
internal static class FriendStateMachine
{
    public const int StageLayer = 0;
    public const int DressingLayer = 1;
    public const int ReactionsLayer = 2;

    private const string Reset = "Reset";
    private const string Stands = "Stands";
    private const string Chooses = "Chooses";
    private const string Idle = "Idle";
    private const string Bored = "Bored";
    private const string Tap = "Tap";
    private const string Jump = "Jump";
    private const string Eager = "Eager";
    private const string Doubts = "Doubts";
    private const string Pleased = "Pleased";

    private static readonly AnimatorMachine[] _machines = Array.ConvertAll(DressingScene.Heroes, hero => Make(FriendAnimations.Of(hero)));

    public static AnimatorMachine Of(HeroName hero) => _machines[Array.IndexOf(DressingScene.Heroes, hero)];

    private static AnimatorMachine Make(FriendAnimations animations) => new()
    {
        Parameters =
        [
            Parameter.Trigger("Jump"), Parameter.Trigger("Bored"), Parameter.Trigger("Tap"), Parameter.Trigger("IsClothApplied"),
            Parameter.Bool("IsHappyEmotion"), Parameter.Bool("IsClothDragging"), Parameter.Int("RandomIndex"),
        ],
        States = Waiting(animations.Stands, animations.Idles),
        Above =
        [
            new("Dressing", Waiting(animations.HoldsStill, animations.Idles)) { Weight = 0 },
            new("Answers", Answers(animations)) { FromAny = [new(Jump, "Jump")] },
        ],
    };

    private static MachineState[] Waiting(Clip stands, Clip[] idles) =>
    [
        new(Reset, Movements.Still)
        {
            Behaviours = [new ReactionsLayerReset()],
            Transitions = [new(Stands) { ExitTime = 0, Blend = 0 }],
        },
        new(Stands, stands) { Transitions = [new(Chooses) { ExitTime = 1.5f }] },
        new(Chooses, Movements.Still)
        {
            Behaviours = [new DressingRandomAnimationPlay(idles.Length)],
            Transitions = [.. idles.Select((clip, i) => new Transition(clip.Name, $"RandomIndex == {i}") { Blend = 0.3f })],
        },
        .. idles.Select(clip => new MachineState(clip.Name, clip) { Transitions = [new(Stands) { Blend = 0.3f }] }),
    ];

    private static MachineState[] Answers(FriendAnimations animations) =>
    [
        new(Reset, Movements.Still)
        {
            // A hidden hero heard what happened to the one that was dressed.
            Behaviours = [Forgets("Jump", "Bored", "Tap", "IsClothApplied")],
            Transitions = [new(Idle) { ExitTime = 0, Blend = 0 }],
        },
        new(Idle, Movements.Still)
        {
            Behaviours = [Forgets("Bored")],
            Transitions = [.. Clothes(), new(Tap, "Tap"), new(Bored, "Bored") { Blend = 0.3f }],
        },
        new(Bored, animations.Bored) { Transitions = [.. Clothes(), new(Tap, "Tap"), .. End] },
        new(Tap, animations.Tickled) { Transitions = [.. Clothes(), .. End] },
        new(Jump, animations.Jumps) { Transitions = End },
        Sight(Eager, animations.Eager, "eager"),
        Sight(Doubts, animations.Doubts, "doubt"),
        // The cloth may still count as moving in the moment in which it is put on.
        new(Pleased, animations.Pleased) { Transitions = [.. Clothes(after: 0.2f), .. End] },
    ];

    private static MachineState Sight(string name, Clip clip, string says) => new(name, clip)
    {
        Behaviours = [new FriendSoundOnEnter(says)],
        Transitions = [.. Clothes().Where(other => other.To != name), new(Idle, "!IsClothDragging") { Blend = 0.25f }],
    };

    /// <summary>What matters more than whatever the hero does by itself.</summary>
    private static Transition[] Clothes(float after = 0) =>
    [
        new(Pleased, "IsClothApplied"),
        new(Eager, "IsClothDragging", "IsHappyEmotion") { ExitTime = after },
        new(Doubts, "IsClothDragging", "!IsHappyEmotion") { ExitTime = after },
    ];

    private static Transition[] End => [new(Idle) { Blend = 0.25f }];

    private static AnimatorControlTrigger Forgets(params string[] triggers) =>
        new() { _triggers = [.. triggers.Select(trigger => new AnimatorTrigger(trigger, false))] };

    private sealed class ReactionsLayerReset : StateBehaviour
    {
        public override void OnEnter(Animator animator) => animator.PlayFrom(Reset, 0, ReactionsLayer);
    }
}
