namespace Playhouse.Books;

/// <summary>Tells when a maze is won. With it, the popup doesn't close by itself.</summary>
public sealed class MazeOnCompleteAction : BaseAction;
