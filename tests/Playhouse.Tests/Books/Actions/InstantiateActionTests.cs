/*
 * Checks the Instantiate action on a page where node 5 holds node 6 and node 7 lies beside them. A
 * test fills the shared book with Open, starts action 1 by a call, and then asks for copies
 * straight through Maker. Host.Play moves time on, and what fades, grows or is taken away is
 * checked after that.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class InstantiateActionTests : IDisposable
{
    private static readonly Vector3 _place = new(3, 4, 0);

    private TinyBook _book = null!;

    private InstantiateAction Maker => _book.Get<InstantiateAction>(1);

    public void Dispose() => _book.Dispose();

    [Fact]
    public void A_copy_looks_like_its_node_with_all_its_parts_and_does_the_same_by_itself()
    {
        // The action names node 5, but the copy has to run it on itself: 0.7 seconds of play
        // outlast its 0.5, so the copy ends at scale 2 while node 5 stays at 1.
        Open([], Action(2, "Transform", "", ("object", 5), ("objects", new[] { 5 }), ("time", 0.5f),
            ("transform_type", "scale"), ("target_vector", new Vector3(2, 2, 1))));
        // Until its action has started, Instantiate gives null.
        Assert.Null(Maker.Instantiate(_place));
        _book.Call("1.Start");
        var copy = Maker.Instantiate(_place)!.node;
        _book.Host.Play(0.7f);

        var star = _book.Get<Node>(5);
        Assert.False(star.Visible);
        Assert.Equal(Vector3.One, star.Transform.Scale);
        Assert.Equal((_place, new Vector3(2, 2, 1)), (copy.Transform.Position, copy.Transform.Scale));
        Assert.Same(star.meshComponent!.GetMesh(), copy.meshComponent!.GetMesh());
        Assert.True(copy.children.Single().meshComponent!.VisibleInHierarchy);
        // The book finds its own node all the same. The copy lies right above that, and below what lies above it.
        Assert.NotSame(copy, star);
        var orders = new[] { star, copy, _book.Get<Node>(7) }.SelectMany(node => node.ChildrenEnumerator.Prepend(node))
            .Select(part => part.meshComponent!.RendererSortingOrder).ToArray();
        // Sorting changes nothing only if the orders already run upwards from the star and its
        // part, through the copy and its part, to node 7.
        Assert.Equal(orders.Order(), orders);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(7)]
    public void The_eleventh_copy_takes_away_the_first_and_a_reset_all(int parent)
    {
        Open([("parent", parent)]);
        _book.Call("1.Start");
        var copies = Enumerable.Range(0, 11).Select(_ => Maker.Instantiate(_place)!).ToArray();
        // Parent -1 names no node, so the copies then hang from the page itself.
        BaseBehaviour home = parent == 7 ? _book.Get<Node>(7) : _book.Player.CurrentScene!;
        Assert.Equal(11, home.instantiatedChildren!.Count);
        _book.Host.Play(0.1f);
        // Ten copies are the most that stay, so copy 0 goes when copy 10 comes. The parent still
        // counted eleven before time was played.
        Assert.Equal(copies[1..], Maker.objects);
        Assert.Equal(10, home.instantiatedChildren.Count);
        Assert.Null(copies[0].Alive());

        _book.Player.CurrentScene!.Reset();
        _book.Host.Play(0.1f);
        Assert.Empty(Maker.objects);
        Assert.Null(home.instantiatedChildren);
        Assert.All(copies, copy => Assert.Null(copy.Alive()));
        Assert.True(_book.Get<Node>(5).Visible);
    }

    [Fact]
    public void A_node_that_only_its_copies_show_is_never_seen_and_does_nothing_by_itself()
    {
        Open([("unique", true)],
            Action(2, "HideShow", "Start>99.shown", ("object", 5), ("objects", new[] { 5 }), ("autostart", true), ("action_type", "show")));
        _book.Host.Play(0.1f);
        // The show action starts by itself and names node 5, yet the node stays hidden and no
        // start is heard.
        Assert.False(_book.Get<Node>(5).Visible);
        Assert.Equal("", _book.Heard);
    }

    /// <summary>A star with a point of light, and a cloud.</summary>
    private void Open((string, object?)[] settings, params Table[] actions) => _book = new TinyBook(Page(
        [Node(5, Square(), ("nodes", new List<object?> { Node(6, Square()) })), Node(7, Square())],
        [Action(1, "Instantiate", "", [("object", 5), .. settings]), .. actions]));

    private static (string, object?) Square() =>
        ("components", new Table { ["mesh"] = new Table { ["width"] = 4f, ["height"] = 4f } });
}
