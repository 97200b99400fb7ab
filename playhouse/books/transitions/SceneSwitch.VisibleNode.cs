namespace Playhouse.Books;

public sealed partial class SceneSwitch
{
    /// <summary>A paper figure that stands on the book.</summary>
    /// <param name="order">Lower ones rise first.</param>
    /// <param name="children">What can be seen below it, and moves with it.</param>
    internal sealed record VisibleNode(Node node, float order, List<Node> children);
}
