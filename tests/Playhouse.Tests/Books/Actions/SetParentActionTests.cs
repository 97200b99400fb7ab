/*
 * Moves a node of a small book under another, under itself or under its own child, and checks
 * where it ends up and what the book tells.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class SetParentActionTests
{
    /// <summary>
    /// No node here has the numbers -1 and 77, and both lead to the scene itself.
    /// </summary>
    [Theory]
    [InlineData(6, "6")]
    [InlineData(-1, "scene")]
    [InlineData(77, "scene")]
    [InlineData(5, "4")]
    [InlineData(8, "4")]
    public void A_thing_moves_into_another_and_stays_where_it_is_but_never_into_itself(int into, string expected)
    {
        // Node 5 stands at 1 + 2 = 3 in the scene and must stay there in each case, though node 6
        // has its own place and scale.
        using var book = new TinyBook(Page(
            [
                Node(4, ("position", new Vector3(1, 0, 0)), ("nodes", new List<object?>
                {
                    Node(5, ("position", new Vector3(2, 0, 0)), ("nodes", new List<object?> { Node(8) })), Node(7),
                })),
                Node(6, ("position", new Vector3(9, 9, 0)), ("scale", new Vector3(2, 2, 1)), ("visible", false)),
            ],
            Action(1, "SetParent", "Complete>99.end", ("object", 5), ("object2", into))));
        book.Call("1.Start 1.Start");
        var thing = book.Get<Node>(5);
        // The action starts twice: a refused move is logged each time but still tells of its end,
        // and an allowed one may not list the child twice, or Single below throws.
        Assert.Equal(into is 5 or 8 ? 2 : 0, book.Host.Errors.Count(error => error.Contains("can't go into")));
        Assert.Equal("end end", book.Heard);
        Assert.Equal(expected, thing.parent is Node node ? $"{node.id}" : "scene");
        Assert.Same(thing.parent!.SceneObject, thing.SceneObject.Parent);
        Assert.Same(thing, thing.parent.children.Single(child => child == thing));
        Assert.Equal(expected != "4", !book.Get<Node>(4).children.Contains(thing));
        Assert.Equal(new Vector3(3, 0, 0), thing.Transform.Position);
    }
}
