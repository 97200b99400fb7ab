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

    /// <summary>Says what the child has taken.</summary>
    public void Name(CafeId taste) => Narrator.Say(Content.Sound($"word-{Taste.Of(taste).Name}"));
}
