/*
 * Plays strokes of a finger on a page and checks which of them a Swipe action takes, and in which
 * direction. Each test builds its page first, through Open or by itself, since Stroke and Dispose
 * use _page. Reading Heard empties it, so each check covers just the steps since the last one.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using static Playhouse.Tests.Books.TouchedPage;

namespace Playhouse.Tests.Books;

public sealed class SwipeActionTests : IDisposable
{
    private const string AllExits = "Up>99.up Down>99.down Left>99.left Right>99.right";

    private TouchedPage _page = null!;

    public void Dispose() => _page.Dispose();

    /// <summary>
    /// The way is in pixels and its whole length counts: (230, 230) is about 325 long and passes
    /// 320, though neither part does, and with equal parts up wins over right. Node 7 waits only
    /// for a finished tap, so a stroke may begin on it.
    /// </summary>
    [Theory]
    [InlineData("0 5", 321, 100, 0.2f, "right")]
    [InlineData("0 5", -321, -100, 0.2f, "left")]
    [InlineData("0 5", 230, 230, 0.2f, "up")]
    [InlineData("0 5", 0, -321, 0.2f, "down")]
    [InlineData("0 5", 320, 0, 0.2f, "")]
    [InlineData("0 5", 400, 0, 0.99f, "")]
    [InlineData("0 0", 400, 0, 0.2f, "")]
    [InlineData("-6 0", 400, 0, 0.2f, "tap")]
    [InlineData("6 0", 400, 0, 0.2f, "right")]
    public void Only_a_long_and_quick_stroke_that_begins_on_no_toy_counts(string from, float x, float y, float seconds, string heard)
    {
        Open();
        Stroke(Vector(from + " 0"), (x, y), seconds);
        Assert.Equal(heard, _page.Heard);
        // A stroke that was taken ends the listening, so this second one is heard only if the
        // first was not.
        Stroke((0, 5), (400, 0));
        Assert.Equal(heard is "" or "tap" ? "right" : "", _page.Heard);
    }

    [Fact]
    public void A_stroke_that_a_slow_computer_sees_only_at_its_end_counts()
    {
        Open();
        _page.Press((0, 5));
        // Both events are queued before time goes on, so movement and lifting arrive together.
        foreach (var kind in (PointerInputKind[])[PointerInputKind.Move, PointerInputKind.Up])
            new Director.Driver().Enqueue(new PointerInput(kind, 0, _page.OnScreen((12, 5))));
        _page.Play(0.1f);
        Assert.Equal("right", _page.Heard);
    }

    [Fact]
    public void Two_fingers_a_lost_focus_and_one_that_rests_before_it_lifts_are_no_stroke()
    {
        Open();
        _page.Press((0, 5));
        _page.Press((3, 5), finger: 1);
        _page.Move((12, 5));
        _page.Release(1);
        _page.Release();

        _page.Carry((0, 5), (12, 5));
        _page.Book.Host.Host.Focus(false);
        _page.Play(0.1f);

        // Lifts the finger that was still down when the focus went, so that the next stroke begins
        // with a fresh press.
        _page.Release();
        _page.Carry((0, 5), (12, 5));
        _page.Play(0.5f);
        _page.Release();
        Assert.Equal("", _page.Heard);
    }

    [Fact]
    public void The_last_one_started_listens_and_a_direction_that_leads_nowhere_changes_nothing()
    {
        _page = new TouchedPage([], Action(1, "Swipe", AllExits), Action(2, "Swipe", "Left>99.second"));
        Assert.Equal((false, true), (_page.Book.Get<SwipeAction>(1).IsActive, _page.Book.Get<SwipeAction>(2).IsActive));
        // Action 2 has no exit to the right and goes on listening; of the two strokes to the left
        // only the first is heard.
        Stroke((0, 0), (400, 0));
        Assert.Equal("", _page.Heard);
        Stroke((0, 0), (-400, 0));
        Stroke((0, 0), (-400, 0));
        Assert.Equal("second", _page.Heard);
        _page.Book.Call("1.Start");
        Stroke((0, 0), (-400, 0));
        Assert.Equal("left", _page.Heard);
    }

    private void Open() => _page = new TouchedPage([Thing(5), Thing(6, -6), Thing(7, 6)],
        Action(1, "Swipe", AllExits), Action(2, "Drag", "", ("objects", new[] { 5 })),
        Action(3, "TapTween", "MouseDown>99.tap", ("objects", new[] { 6 })),
        Action(4, "TapTween", "Start>99.click", ("objects", new[] { 7 })));

    private void Stroke(Vector2 from, Vector2 way, float seconds = 0.2f)
    {
        // Adds the pixels on the screen and turns the sum back into book units, which Move
        // expects.
        var to = _page.Book.Player.CurrentScene!.sceneCamera!.renderCamera!.ToWorld(_page.OnScreen(from) + way);
        _page.Press(from);
        _page.Move(to, seconds: seconds);
        _page.Release();
    }
}
