namespace Bookmaker;

/// <summary>A game over a page in which cards or tiles are turned, until all is found.</summary>
public abstract class TurningGamePage : BoardPage
{
    /// <param name="turn">Of each thing that is turned; cards may have sounds of their own.</param>
    /// <param name="found">When a tile is upright again, and for each pair of cards without a sound of its own.</param>
    protected void Sounds(string turn, string found, string won)
    {
        Record["rotation_audio"] = KeepSound(turn);
        Record["match_audio"] = KeepSound(found);
        Record["victory_audio"] = KeepSound(won);
    }
}
