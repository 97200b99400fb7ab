namespace Bookmaker;

/// <summary>
/// A memory game over a page. It shows all cards for a moment, and ends with the last pair, or with one that is looked for.
/// </summary>
public abstract class MemoryPage : TurningGamePage
{
    private readonly List<object?> _pairs = [];

    internal override string Game => "match_game";

    /// <summary>How the cards lie. With fewer kinds of pairs than there is room for, some come twice.</summary>
    /// <param name="gap">Between cards, in steps of 50.</param>
    protected void Lay(int columns, int rows, string back, string? table = null, int gap = 1)
    {
        (Record["columns"], Record["rows"], Record["padding"]) = (columns, rows, gap);
        var card = Whole(back).Shape.Usual.Picture;
        (Record["card_width"], Record["card_height"]) = (card.Width, card.Height);
        Record["card_backside"] = KeepPicture(back);
        if (table != null)
            Record["image"] = KeepPicture(table);
    }

    /// <param name="first">Is heard when it is turned as the first of two.</param>
    /// <param name="second">Is heard when it is turned as the second.</param>
    /// <param name="found">Is heard when both lie open. The child waits for its end.</param>
    protected void Pair(string card, string? first = null, string? second = null, string? found = null) =>
        _pairs.Add(Describe(card, first, second, found));

    /// <summary>A pair that ends the game.</summary>
    /// <inheritdoc cref="Pair"/>
    protected void LookFor(string card, string? first = null, string? second = null, string? found = null)
    {
        var pair = Describe(card, first, second, found);
        pair["winning"] = true;
        _pairs.Add(pair);
        Record["win_condition"] = "one";
    }

    internal override void Describe(Table scene)
    {
        base.Describe(scene);
        if (_pairs.Count == 0 || !scene.ContainsKey("columns"))
            throw Fault("its game needs cards: Lay them, and name each Pair");
        scene["cards"] = _pairs;
    }

    private Table Describe(string card, string? first, string? second, string? found)
    {
        var pair = new Table { ["image"] = KeepPicture(card) };
        foreach (var (key, sound) in (ReadOnlySpan<(string, string?)>)[("audio1", first), ("audio2", second), ("match_audio", found)])
            if (sound != null)
                pair[key] = KeepSound(sound);
        return pair;
    }
}
