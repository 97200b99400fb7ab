/*
 * Moves node 5 across a page and checks when a Trigger action tells of its meetings, and that a
 * node which only waits to be met doesn't catch taps.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using static Playhouse.Tests.Books.TouchedPage;

namespace Playhouse.Tests.Books;

public sealed class TriggerActionTests : IDisposable
{
    private readonly TouchedPage _page = new([Zone(7, 30, 20), Thing(5, -10), Thing(6), Thing(8, 5)],
        Action(1, "Trigger", "Enter>99.in Exit>99.out Start>99.on", ("object", 5), ("objects", new[] { 6, 6 })),
        Action(2, "TapTween", "MouseDown>99.tap", ("objects", new[] { 7 })));

    public void Dispose() => _page.Dispose();

    [Fact]
    public void A_thing_meets_those_that_it_waits_for_by_their_shapes_and_no_others()
    {
        // Both things are 2 wide, so they meet below a distance of 1 + 1 = 2: at 2.1 they are
        // apart, at 1.9 they overlap. Node 6 is listed twice and so is told twice.
        MoveTo(-2.1f);
        Assert.Equal("on", _page.Heard);
        MoveTo(-1.9f);
        Assert.Equal("in in", _page.Heard);
        // Lands on node 8, which isn't in the list, so only the parting from node 6 is heard.
        MoveTo(5);
        Assert.Equal("out out", _page.Heard);

        _page.Book.Call("1.Stop");
        MoveTo(0);
        Assert.Equal("", _page.Heard);
        Assert.Equal(0, _page.Book.Get<Node>(6).meshComponent!.ColliderReferenceCount);
    }

    [Fact]
    public void What_only_meets_others_lets_fingers_through()
    {
        // Drops the "on" from the start of the page.
        _ = _page.Heard;
        _page.Tap((0, 0));
        Assert.Equal("tap", _page.Heard);
    }

    private void MoveTo(float x)
    {
        _page[5].Position = (x, 0);
        _page.Play(0.1f);
    }
}
