/*
 * Checks the InstantiateGroup action, which copies a Component action together with the nodes that
 * its inner actions use. Open builds a page where node 5 holds node 6, and where the inner actions
 * move the one and scale the other. Starting action 1 adds a group to Shoal.groups, with its own
 * nodes and its own baseAction, and the tests look at both there. The copied nodes are also listed
 * in the page's instantiatedChildren, so a group that ends has to leave both places.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class InstantiateGroupActionTests : IDisposable
{
    private TinyBook _book = null!;

    private InstantiateGroupAction Shoal => _book.Get<InstantiateGroupAction>(1);

    public void Dispose() => _book.Dispose();

    [Fact]
    public void Each_group_has_its_own_nodes_and_does_the_same_to_them()
    {
        Open([], []);
        // Turned after the page was opened, so the 90 degrees found on the copies come from the
        // node as it is now, not from its settings in the book.
        _book.Get<Node>(5).localRotation = (0, 0, 90);
        _book.Call("1.Start 1.Start");
        _book.Host.Play(0.6f);
        // The first end is heard before the second start, so the ends don't wait until both groups
        // have begun.
        Assert.Equal("start end start end", _book.Heard);
        // The fish holds its fin, so the group has one outermost node.
        var fish = Shoal.groups.Select(group => group.nodes.Single()).ToArray();
        Assert.Equal(2, fish.Distinct().Count());
        // The move is an offset: (1, 2) plus (5, 0) gives (6, 2). Action 4 sets off action 7 as it
        // starts, so both half seconds run side by side and fit into the 0.6 played.
        Assert.All(fish, copy => Assert.Equal(new Vector3(6, 2, 0), copy.Transform.Position));
        Assert.All(fish, copy => Assert.Equal(90, copy.localRotation.Z));
        Assert.All(fish, copy => Assert.Equal(new Vector3(3, 3, 1), copy.children.Single().Transform.Scale));
        Assert.Equal(new Vector3(1, 2, 0), _book.Get<Node>(5).Transform.Position);
        Assert.Equal(Vector3.One, _book.Get<Node>(6).Transform.Scale);
    }

    [Theory]
    [InlineData(0, "1 1 1")]
    [InlineData(2, "")]
    public void Groups_stay_until_their_delay_is_over(int delay, string expected)
    {
        // A delay of 0 means that groups stay until they are stopped. With a delay of 2 they are
        // gone after 2.2 seconds.
        Open([("delay", (float)delay)], []);
        _book.Call("1.Start 1.Start 1.Start");
        _book.Host.Play(2.2f);
        Assert.Equal(expected, string.Join(' ', Shoal.groups.Select(group => group.nodes.Count)));
        Assert.Equal(expected == "" ? 0 : 3, _book.Player.CurrentScene!.instantiatedChildren!.Count);
        _book.Call("1.Stop");
        Assert.Empty(Shoal.groups);
        Assert.Empty(_book.Player.CurrentScene.instantiatedChildren);
    }

    [Fact]
    public void A_group_that_calls_for_its_end_takes_no_other_along()
    {
        Open([], []);
        _book.Call("1.Start 1.Start 1.Start");
        var groups = Shoal.groups.ToArray();
        // The copied action keeps its exit Complete>1.Destroy, which must reach only the group it
        // came from. The list of groups shrinks at once, and the page's children are counted after
        // some play.
        groups[1].baseAction!.Complete();
        Assert.Equal([groups[0], groups[2]], Shoal.groups);
        _book.Host.Play(0.1f);
        Assert.Equal(2, _book.Player.CurrentScene!.instantiatedChildren!.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_has_left_its_copy_goes_with_the_group_or_the_visit(bool isStopped)
    {
        Open([], [Action(9, "SetParent", "", ("object", 6))]);
        var page = _book.Player.CurrentScene!;
        _book.Call("1.Start");
        // Starts the group's own copy of SetParent. It moves the copied fin out of the fish to the
        // page, where it is found by id 6, since copies keep the id of their node.
        Shoal.groups[0].actions.OfType<SetParentAction>().Single().Start();
        var fin = page.instantiatedChildren!.Single(copy => copy.id == 6);
        if (isStopped)
            _book.Call("1.Stop");
        else
            page.Reset();
        _book.Host.Play(0.1f);
        Assert.Null(fin.Alive());
        // Only the book's own node 5 is left on the page.
        Assert.Equal(5, Assert.Single(page.children).id);
    }

    [Fact]
    public void What_cannot_be_copied_is_left_out()
    {
        Open([], [Action(9, "Sequence"), Action(10, "Timer")]);
        _book.Call("1.Start");
        Assert.Contains("Not Implemented: SequenceAction", _book.Host.Errors);
        // The Sequence is reported as an error and skipped, while the Timer after it is still
        // copied. The others keep their order.
        Assert.Equal(["ComponentInAction", "TransformAction", "TransformAction", "TimerAction"],
            Shoal.groups[0].baseAction!.actions.Select(action => action.GetType().Name));
    }

    /// <summary>A fish swims, and its fin grows.</summary>
    private void Open((string, object?)[] settings, Table[] more) => _book = new TinyBook(Page(
        [Node(5, ("position", new Vector3(1, 2, 0)), Square(), ("nodes", new List<object?> { Node(6, Square()) }))],
        Action(1, "InstantiateGroup", "Start>99.start Complete>99.end", [("action", 2), .. settings]),
        Action(2, "Component", "Complete>1.Destroy", ("actions", new List<object?>
        {
            Action(3, "ComponentIn", "Start>4.Start"),
            Action(4, "Transform", "Start>7.Start", ("object", 5), ("objects", new[] { 5 }), ("time", 0.5f),
                ("transform_type", "position"), ("target_vector", new Vector3(5, 0, 0)), ("is_offset", true)),
            Action(7, "Transform", "", ("objects", new[] { 6 }), ("time", 0.5f),
                ("transform_type", "scale"), ("target_vector", new Vector3(3, 3, 1))),
        }.Concat(more).ToList<object?>()))));

    private static (string, object?) Square() =>
        ("components", new Table { ["mesh"] = new Table { ["width"] = 4f, ["height"] = 4f } });
}
