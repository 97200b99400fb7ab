using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>What the café has for whichever room stands in its middle.</summary>
internal sealed class Cafe
{
    public required IReadOnlyList<SceneObject> Guests { get; init; }

    public required GlobalTaskHandler Tasks { get; init; }

    public required Wishes Wishes { get; init; }

    public required HintHand Hand { get; init; }

    public required Narrator Narrator { get; init; }

    /// <summary>Says what the child has taken: something to cook with, or a dish.</summary>
    public void Name(CafeId food) => Narrator.Say(Content.Sound(food switch
    {
        CafeId.IceCream => "word-ice-cream",
        CafeId.Pancakes => "word-pancake",
        _ => $"word-{food}".ToLowerInvariant(),
    }));
}
