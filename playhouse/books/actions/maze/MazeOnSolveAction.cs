namespace Playhouse.Books;

/// <summary>Tells when the hero of a maze finds a piece.</summary>
public sealed class MazeOnSolveAction : BaseAction;
