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

    private CafeId? _named;

    /// <summary>
    /// Says what the child has taken: something to cook with, or a dish. Quick fingers don't make the narrator stutter: a word that is
    /// still being said doesn't begin anew.
    /// </summary>
    public void Name(CafeId food)
    {
        if (food == _named && Narrator.IsSpeaking)
            return;
        _named = food;
        Narrator.Say(Content.Sound(food switch
        {
            CafeId.IceCream => "word-ice-cream",
            CafeId.Pancakes => "word-pancake",
            _ => $"word-{food}".ToLowerInvariant(),
        }));
    }
}
