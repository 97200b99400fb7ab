/*
 * Checks how things are dragged by fingers, freely to a target ("Drag") or along a line
 * ("DragPath"). Most tests call Open, which lays out an area (7) and two things (5 and 6) with the
 * given actions; the tests of lines build their own page. Fingers are then pressed, moved and
 * lifted in page units, time is played, and the test compares places and the words of the exits:
 * "up" at the start, "way" while moving, "there" at the target and "home" when given up. Reading
 * Heard empties it.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using static Playhouse.Tests.Books.TouchedPage;

namespace Playhouse.Tests.Books;

public sealed class DragActionTests : IDisposable
{
    /// <summary>
    /// Each test sets it, through Open or directly, before Dispose needs it.
    /// </summary>
    private TouchedPage _page = null!;

    public void Dispose() => _page.Dispose();

    [Theory]
    [InlineData(0.49f, "there", 4)]
    [InlineData(0.51f, "home", 0)]
    public void What_is_let_go_near_its_target_settles_there_and_anything_else_goes_home(float beside, string end, float x)
    {
        Open(Drag(1));
        // The finger takes the thing half a unit from its middle and keeps that distance, so at
        // 4.5 + beside the thing itself is at 4 + beside. It is then 0.49 or 0.51 from the target
        // at 4, just within reach or just beyond it.
        _page.Carry((0.5f, 0.5f), to: (4.5f + beside, 0.5f));
        _page.IsAt(5, 4 + beside, 0);
        Assert.Matches("^up( way)+$", _page.Heard);
        // In mid-drag the thing is drawn above its neighbour; once it rests, the order is as
        // before.
        Assert.True(Mesh(5).RendererSortingOrder > Mesh(6).RendererSortingOrder);

        _page.Release();
        // The glide takes 0.4 s, so nothing may be reported after 0.3 s, and all must be over
        // after 0.5 s.
        _page.Play(0.3f);
        Assert.Equal("", _page.Heard);
        _page.Play(0.2f);
        Assert.Equal(end, _page.Heard);
        _page.IsAt(5, x, 0);
        Assert.True(Mesh(5).RendererSortingOrder < Mesh(6).RendererSortingOrder);

        // The whole action is done, or all can be carried again.
        _page.Carry((-4, 0), to: (-4, 3));
        _page.IsAt(6, -4, end == "home" ? 3 : 0);
    }

    [Fact]
    public void Only_the_finger_that_took_a_thing_carries_it_and_two_fingers_carry_two()
    {
        Open(Drag(1));
        // Both fingers press the same thing, but the first one took it. The second neither moves
        // it nor drops it by lifting, and is then free to carry thing 6.
        _page.Press((0.5f, 0));
        _page.Press((-0.5f, 0), finger: 1);
        _page.Move((0.5f, 3));
        _page.Move((6, 3), finger: 1);
        _page.IsAt(5, 0, 3);
        _page.Release(1);
        _page.Carry((-4, 0), to: (-4, -3), finger: 1);
        _page.IsAt(5, 0, 3);
        _page.IsAt(6, -4, -3);
    }

    [Fact]
    public void A_thing_goes_home_when_its_finger_lifts_under_a_window_and_can_be_carried_again()
    {
        Open(Drag(1));
        _page.Carry((0, 0), to: (0, 3));
        _page.ReleaseUnderWindow();
        _page.Play(0.5f);
        _page.IsAt(5, 0, 0);
        _page.Carry((0, 0), to: (0, 3));
        _page.IsAt(5, 0, 3);
    }

    [Theory]
    [InlineData(false, -4)]
    [InlineData(true, 4)]
    public void When_one_thing_has_settled_no_other_stays_in_mid_air(bool isLetGo, float x)
    {
        Open(Drag(1));
        // Thing 6 is held 0.45 from the target, near enough to settle there. If it is let go
        // before thing 5 arrives, it ends at the target too; if it is still held, it goes back to
        // -4.
        _page.Carry((-4, 0), to: (4.45f, 0), finger: 1);
        _page.Carry((0, 0), to: (4, 0));
        _page.Release();
        _page.Play(0.2f);
        if (isLetGo)
            _page.Release(1);
        // Thing 5 arrives 0.4 s after its release. A glide of thing 6, begun at 0.2 s, would last
        // until 0.6 s, so it has to be cut short and put in its place when the action completes.
        _page.Play(0.3f);
        Assert.EndsWith("there", _page.Heard);
        _page.IsAt(5, 4, 0);
        _page.IsAt(6, x, 0);
    }

    [Fact]
    public void What_leaves_its_area_at_the_target_settles_there()
    {
        Open(Drag(1, ("area_object_id", 7), ("min_distance", 3f), ("time", 0f)));
        // The area ends at 5. There the thing is 1 away from the target at 4, within the 3
        // allowed, and with a time of 0 it settles at once, though the finger never lifts.
        _page.Carry((0, 0), to: (9, 0));
        Assert.EndsWith("there", _page.Heard);
        _page.IsAt(5, 4, 0);
    }

    [Fact]
    public void An_area_ends_the_drag_at_its_edge_and_keeps_what_is_let_go()
    {
        Open(Drag(1, ("area_object_id", 7)));
        _page.Carry((0, 0), to: (0, 9));
        _page.IsAt(5, 0, 5);
        // The exit is "home", yet the thing stays at the edge where it left the area. Later moves
        // of the same finger no longer carry it, but a new press does.
        Assert.EndsWith("way home", _page.Heard);
        _page.Move((0, 1));
        _page.Play(1);
        _page.IsAt(5, 0, 5);
        _page.Release();
        _page.Carry((0, 5), to: (0, 2));
        _page.IsAt(5, 0, 2);
    }

    [Fact]
    public void Of_several_actions_on_a_thing_the_one_whose_target_is_hit_gets_it()
    {
        // Both actions hold thing 5. At 6.2 it is 0.2 from the second action's target at 6, so
        // that one completes; carried on to (4, 0), it belongs to the first.
        Open(Drag(1), Drag(2, ("target_vector", new Vector3(0, 6, 0)), ("relations", Relations("Complete>99.second Abort>99.away"))));
        _page.Carry((0, 0), to: (0, 6.2f));
        _page.Release();
        _page.Play(0.5f);
        Assert.EndsWith("second", _page.Heard);
        _page.Carry((0, 6), to: (4, 0));
        _page.Release();
        _page.Play(0.5f);
        Assert.EndsWith("there", _page.Heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Turning_the_page_in_mid_drag_or_glide_fires_nothing_more_and_the_next_visit_is_as_the_first(bool isGliding)
    {
        Open(Drag(1));
        _page.Carry((0, 0), to: (4, 0));
        if (isGliding)
            _page.Release();
        // Reading empties what was heard so far, so that the check below covers only what comes
        // after the page was turned.
        _ = _page.Heard;
        _page.TurnAway();
        _page.Move((2, 0));
        _page.Release();
        _page.Play(1);
        Assert.Equal("", _page.Heard);

        _page.Book.Show(_page.Book.Project.scenes[0]);
        _page.Play(0.1f);
        _page.IsAt(5, 0, 0);
        Assert.True(Mesh(5).RendererSortingOrder < Mesh(6).RendererSortingOrder);
        _page.Carry((0, 0), to: (4, 0));
        _page.Release();
        _page.Play(1);
        Assert.Matches("^up( way)+ there$", _page.Heard);
    }

    [Theory]
    [InlineData(false, 7)]
    [InlineData(true, 2)]
    public void On_a_line_a_thing_slides_as_far_as_it_is_pulled_and_back_only_if_it_may(bool isTwoWay, float x)
    {
        _page = new TouchedPage([Thing(5), Line(8, false, (-8, 0), (0, 0), (8, 0))], Action(1, "DragPath", "Start>99.up Complete>99.there",
            ("object", 8), ("objects", new[] { 5 }), ("min_distance", 3f), ("pingpong", isTwoWay)));
        _page.Play(0.1f);
        _page.IsAt(5, -8, 0);
        // The finger is one unit beside the line, but only its progress along the line counts, so
        // the thing is at (7, 0). Pulled back to 2, it follows only with pingpong.
        _page.Carry((-8, 0), to: (7, 1));
        _page.Play(0.1f);
        _page.IsAt(5, 7, 0);
        _page.Move((2, -1));
        _page.Play(0.1f);
        _page.IsAt(5, x, 0);
        _page.Release();
        _page.Play(1);
        // The thing never gets to the end of the line at 8, so lifting the finger doesn't complete
        // the action.
        Assert.Equal("up", _page.Heard);
    }

    [Fact]
    public void What_runs_after_the_finger_turns_with_the_line_and_never_jumps_to_another_bend()
    {
        _page = new TouchedPage([Thing(5), Line(8, false, (-8, -4), (-8, 4), (-4, 4), (-4, -4))], Action(1, "DragPath", "",
            ("object", 8), ("objects", new[] { 5 }), ("min_distance", 2f), ("offset", true), ("local", true)));
        _page.Play(0.1f);
        _page.Carry((-8, -4), to: (-8, 0));
        _page.Play(0.2f);
        _page.IsAt(5, -8, 0, within: 0.5f);
        Assert.Equal(0, Calc.AngleBetween(0, _page[5].Angle), 20f);
        // The finger jumps across to the other side of the bend, 4 units away and beyond the
        // min_distance of 2. The thing must wait where it is and not change sides.
        _page.Move((-4, 0), seconds: 0.02f);
        _page.Play(0.5f);
        _page.IsAt(5, -8, 0, within: 0.5f);
        // Nearer to the next bend than to its own, the finger still pulls it along.
        _page.Move((-5, 4));
        _page.Play(1);
        _page.IsAt(5, -4.5f, 4.3f, within: 0.5f);
    }

    private MeshComponent Mesh(int id) => _page.Book.Get<Node>(id).meshComponent!;

    private void Open(params Table[] actions) => _page = new TouchedPage([Zone(7, 10, 10), Thing(5), Thing(6, -4)], actions);

    /// <summary>
    /// The settings of a test come last, because they have to replace the target, time or relations
    /// given here.
    /// </summary>
    private static Table Drag(int id, params (string, object?)[] settings) => Action(id, "Drag",
        "Start>99.up OnDrag>99.way Complete>99.there Abort>99.home",
        [("objects", new[] { 5, 6 }), ("target_vector", new Vector3(4, 0, 0)), ("time", 0.4f), .. settings]);

    /// <summary>
    /// Makes a throwaway action only to turn the short text into the form that a record's relations
    /// have.
    /// </summary>
    private static object? Relations(string text) => Action(0, "", text)["relations"];
}
