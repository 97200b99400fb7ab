namespace Bookmaker;

/// <summary>Books that stand together in the app.</summary>
/// <param name="Number">By which the app knows it, so it never changes.</param>
public sealed record Collection(int Number, string Name, Book[] Books);
