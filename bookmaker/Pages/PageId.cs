namespace Bookmaker;

/// <summary>Becomes the number of a page of the same book.</summary>
internal sealed record PageId(Type Page);
