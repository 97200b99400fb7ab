namespace Playhouse.Games.AnimalMixing;

/// <summary>The games of one card take turns from visit to visit, and from run to run.</summary>
internal static class CardTurns
{
    private static Prefs.Data Store => Prefs.Load("animal-cards");

    /// <summary>How often it has opened a game.</summary>
    public static int Visits(string card) => Math.Max(0, Store.Get(card, 0));

    public static void CountVisit(string card)
    {
        Store.Set(card, Visits(card) + 1);
        Store.Save();
    }
}
