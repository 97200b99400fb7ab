using Playhouse.Services;

namespace Playhouse.Games.AnimalMixing;

/// <summary>One choice of a picture menu.</summary>
/// <param name="Name">Events and the store know it by this.</param>
/// <param name="Pile">Its games, which take turns.</param>
internal sealed record Card(string Name, MiniGamesType Type, float X, params CardPicture[] Pile)
{
    /// <summary>The game that a tap opens now.</summary>
    public CardPicture Top => Pile[CardTurns.Visits(Name) % Pile.Length];

    /// <summary>The one whose turn comes after it; none where a game has the card to itself.</summary>
    public CardPicture? Next => Pile.Length > 1 ? Pile[(CardTurns.Visits(Name) + 1) % Pile.Length] : null;
}
