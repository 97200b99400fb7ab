namespace Playhouse.Books;

/// <summary>A scene over a page without a board: the book's own nodes and actions make up its game.</summary>
public sealed class CustomPopup : BasePopup;
