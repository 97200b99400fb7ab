using Playhouse.Services;

namespace Playhouse.Games.AnimalMixing;

/// <summary>One choice of a picture menu: a game, and a living picture of it.</summary>
/// <param name="Story">What the parts of its drawing do, again and again.</param>
/// <param name="At">Its middle, in the world.</param>
internal sealed record MenuCard(AnimalGame Game, MiniGamesType Type, Clip Story, Vector2 At)
{
    /// <summary>The card's name in analytics events.</summary>
    public string Name { get; init; } = Game.Key;

    /// <summary>Name of the card's drawing, which includes frame and shadow.</summary>
    public string Drawing => $"card-{Game.Key.ToLowerInvariant()}";
}
