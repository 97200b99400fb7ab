namespace Playhouse.Games.MagicSchool;

/// <summary>
/// What the raccoon does while it is dressed: it looks forward to a cloth that comes, or doubts it, and is pleased with whatever it wears.
/// </summary>
internal static class WardrobeStates
{
    private const string Rests = "Rests";
    private const string LooksForward = "LooksForward";
    private const string Doubts = "Doubts";
    private const string AwaitsIt = "AwaitsIt";
    private const string ShrinksBack = "ShrinksBack";
    private const string Pleased = "Pleased";
    private const string Tickled = "Tickled";
    private const string Bored = "Bored";

    /// <summary>What it hears at any time.</summary>
    private static readonly Transition[] _called =
    [
        new(Pleased, "Dressing_ClothApplied"),
        new(AwaitsIt, "Dressing_WasClothTapped", "Dressing_IsHappyEmotion"),
        new(ShrinksBack, "Dressing_WasClothTapped", "!Dressing_IsHappyEmotion"),
    ];

    private static readonly Transition[] _disturbed =
    [
        .. _called,
        new(LooksForward, "Dressing_IsClothDragging", "Dressing_IsHappyEmotion"),
        new(Doubts, "Dressing_IsClothDragging", "!Dressing_IsHappyEmotion"),
        new(Tickled, "Tap"),
    ];

    private static readonly Transition[] _rests = [new(Rests) { Blend = 0.25f }];

    public static MachineState[] All { get; } =
    [
        new(Rests, WardrobeMoves.Rests)
        {
            Behaviours = [new WaitsUnseen { _layer = HeroMachine.WardrobeLayer }],
            Transitions = [.. _disturbed, new(Bored, "Bored") { Blend = 0.3f }],
        },
        WhileCarried(LooksForward, WardrobeMoves.LooksForward),
        WhileCarried(Doubts, WardrobeMoves.Doubts),
        WhileItFlies(AwaitsIt, WardrobeMoves.LooksForward),
        WhileItFlies(ShrinksBack, WardrobeMoves.Doubts),
        Once(Pleased, WardrobeMoves.Pleased),
        Once(Tickled, WardrobeMoves.Tickled),
        Once(Bored, WardrobeMoves.Bored),
        new(HeroMachine.Waiting, Movements.Still),
    ];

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

    private static MachineState Once(string name, Clip clip) => new(name, clip) { Transitions = [.. _disturbed, .. _rests] };
}
