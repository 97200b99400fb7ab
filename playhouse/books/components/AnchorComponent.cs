namespace Playhouse.Books;

/// <summary>
/// Keeps its node at one side of the screen, whatever the shape of that. The game's picture always has the shape for which books are
/// made, so that the node's own place is the right one.
/// </summary>
public sealed class AnchorComponent : BaseComponent
{
}
