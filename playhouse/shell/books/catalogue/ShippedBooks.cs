namespace Playhouse.Shell;

/// <summary>The ids of the books that ship with the app.</summary>
internal static class ShippedBooks
{
    public const int PostForMole = 1;

    /// <summary>The penguin's, which gives out stickers.</summary>
    public const int PipFetchesTheColors = 2;
    public const int TheEggThatRolledAway = 3;
    public const int TheGiantsButton = 4;
    public const int CompCantSleep = 5;
}
