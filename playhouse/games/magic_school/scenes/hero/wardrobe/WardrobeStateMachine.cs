/*
 * Builds the states and transitions for the time of dressing, from the clips in WardrobeAnimations
 * and WardrobeIdleAnimations. Rests is the hub: a carried or tapped cloth, a tap, boredom or
 * chance leads away from it, and the other states lead back, except Waiting, which has no
 * transitions here. The static fields must stay above All and in this order, because initializers
 * run from top to bottom and All reads them through the methods below; further down they would
 * still be null.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>
/// What the raccoon does while it is dressed: it looks forward to a cloth that comes, or doubts it, and is pleased with whatever it wears.
/// </summary>
internal static class WardrobeStateMachine
{
    private const string Rests = "Rests";
    private const string LooksForward = "LooksForward";
    private const string Doubts = "Doubts";
    private const string AwaitsIt = "AwaitsIt";
    private const string ShrinksBack = "ShrinksBack";

    /// <summary>What it hears at any time.</summary>
    private static readonly Transition[] _called =
    [
        .. WardrobeAnimations.Pleased.Select((clip, i) => new Transition(clip.Name, "Dressing_ClothApplied", $"NextPleased == {i}")),
        new(AwaitsIt, "Dressing_WasClothTapped", "Dressing_IsHappyEmotion"),
        new(ShrinksBack, "Dressing_WasClothTapped", "!Dressing_IsHappyEmotion"),
    ];

    private static readonly Transition[] _disturbed =
    [
        .. _called,
        new(LooksForward, "Dressing_IsClothDragging", "Dressing_IsHappyEmotion"),
        new(Doubts, "Dressing_IsClothDragging", "!Dressing_IsHappyEmotion"),
        .. WardrobeIdleAnimations.Tickled.Select((clip, i) => new Transition(clip.Name, "Tap", $"NextTap == {i}")),
    ];

    /// <summary>
    /// It has no condition, unlike the way back in WhileCarried, which waits until the dragging is
    /// over.
    /// </summary>
    private static readonly Transition[] _rests = [new(Rests) { Blend = 0.25f }];

    public static MachineState[] All { get; } =
    [
        new(Rests, Movements.Still)
        {
            // The count matches the transitions on RandomIndex below, as both come from Idles.
            Behaviours =
            [
                new HiddenLayerPause { _layer = HeroStateMachine.WardrobeLayer },
                new AnimatorRandomPlay { animationCount = WardrobeIdleAnimations.Idles.Length },
            ],
            Transitions =
            [
                .. _disturbed,
                .. WardrobeIdleAnimations.Bored.Select((clip, i) =>
                    new Transition(clip.Name, "Bored", $"NextBored == {i}") { Blend = 0.3f }),
                .. WardrobeIdleAnimations.Idles.Select((clip, i) =>
                    new Transition(clip.Name, $"RandomIndex == {i}") { ExitTime = 3, Blend = 0.25f }),
            ],
        },
        WhileCarried(LooksForward, WardrobeAnimations.LooksForward),
        WhileCarried(Doubts, WardrobeAnimations.Doubts),
        WhileItFlies(AwaitsIt, WardrobeAnimations.LooksForward),
        WhileItFlies(ShrinksBack, WardrobeAnimations.Doubts),
        .. InTurn("NextPleased", WardrobeAnimations.Pleased),
        .. InTurn("NextTap", WardrobeIdleAnimations.Tickled),
        .. InTurn("NextBored", WardrobeIdleAnimations.Bored),
        .. WardrobeIdleAnimations.Idles.Select(clip => Once(clip.Name, clip)),
        new(HeroStateMachine.Waiting, Movements.Still),
    ];

    /// <summary>
    /// It takes up _called but not _disturbed, so neither a tap nor a change of mood leads out of
    /// it while the cloth is dragged.
    /// </summary>
    private static MachineState WhileCarried(string name, Clip clip) => new(name, clip)
    {
        Transitions = [.. _called, new(Rests, "!Dressing_IsClothDragging") { Blend = 0.25f }],
    };

    /// <summary>A tap is told only once: it is forgotten here, or the raccoon would await the cloth for ever.</summary>
    private static MachineState WhileItFlies(string name, Clip clip) => new(name, clip)
    {
        Behaviours = [new AnimatorControlBool { _booleans = [new("Dressing_WasClothTapped", false)] }],
        Transitions = [.. _called, .. _rests],
    };

    /// <summary>
    /// Each state sets the number of its follower: with three clips, 0 sets 1, 1 sets 2 and 2 sets
    /// 0 again. The copy made by "with" keeps the transitions from Once.
    /// </summary>
    private static IEnumerable<MachineState> InTurn(string next, Clip[] clips) =>
        clips.Select((clip, i) => Once(clip.Name, clip) with
        {
            Behaviours = [new ParameterCycler { _parameter = next, _next = (i + 1) % clips.Length }],
        });

    private static MachineState Once(string name, Clip clip) => new(name, clip) { Transitions = [.. _disturbed, .. _rests] };
}
