namespace Playhouse.Books;

/// <summary>Has no game of its own: all that happens there are things and actions of the book.</summary>
public sealed class CustomPopup : BasePopup;
