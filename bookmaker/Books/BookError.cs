namespace Bookmaker;

/// <summary>A fault in a book's sources, told with the book, the page and the way out.</summary>
public sealed class BookError(string message) : Exception(message);
