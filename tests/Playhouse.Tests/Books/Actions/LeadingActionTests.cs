/*
 * Checks the actions that a finger or a line leads: Influence as a wheel and as a ground,
 * CameraZone, and Move. Each test builds its own TouchedPage, plays touches and time on it, and
 * then reads places, angles and the exits that were heard. Reading Heard also empties it, so a
 * later check sees only what came since. An Influence doesn't move other things itself: its Update
 * exit starts a Transform action, and that one moves node 6.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using static Playhouse.Tests.Books.TouchedPage;

namespace Playhouse.Tests.Books;

/// <summary>Wheels, grounds, panned pages and things on their way.</summary>
public sealed class LeadingActionTests : IDisposable
{
    private TouchedPage _page = null!;

    /// <summary>
    /// The turn of node 5, which is the wheel in some tests and the thing on its way in others.
    /// </summary>
    private float Angle => _page.Book.Get<Node>(5).localRotation.Z;

    public void Dispose() => _page.Dispose();

    [Fact]
    public void A_wheel_turns_with_the_finger_and_leads_others_on_in_one_half_of_its_turn_and_back_in_the_other()
    {
        OpenWheel();
        // It follows once this counts as a drag.
        _page.Carry((9, -1), to: (9, 0));
        var before = Angle;
        // Half a turn leads node 6 over its whole way of 10, and the other half leads it back. So
        // 90 degrees give 5, 180 give 10, and 270 give 5 again.
        foreach (var (x, y, turned, led) in ((float, float, float, float)[])[(0, 9, 90, 5), (-9, 0, 180, 10), (0, -9, 270, 5)])
        {
            _page.Move((x, y));
            _page.Play(0.1f);
            Assert.Equal(before + turned, Angle, 1f);
            _page.IsAt(6, led, 0, within: 0.5f);
        }
        // The finger is still down, so the wheel doesn't rest yet.
        Assert.Equal("held", _page.Heard);
    }

    [Fact]
    public void A_flung_wheel_runs_on_until_it_is_slow_and_one_that_was_held_still_stays()
    {
        OpenWheel();
        Fling();
        var before = Angle;
        _page.Play(0.1f);
        Assert.NotEqual(before, Angle);
        Assert.Equal("held", _page.Heard);
        _page.Play(6);
        Assert.Equal("rests", _page.Heard);
        before = Angle;
        _page.Play(0.5f);
        Assert.Equal(before, Angle);

        _page.Carry((0, 9), to: (9, 0));
        // Half a second without a move before the release takes the speed out, unlike in Fling,
        // which lets go straight after its move.
        _page.Play(0.5f);
        _page.Release();
        before = Angle;
        _page.Play(0.5f);
        Assert.Equal(before, Angle, 0.5f);
    }

    [Fact]
    public void A_flung_wheel_runs_as_far_and_as_long_on_a_slow_computer()
    {
        OpenWheel();
        Fling();
        var before = Angle;
        _page.Play(0.1f);
        var (way, now) = (Calc.AngleBetween(before, Angle), Angle);
        _page.PlaySlowly(0.1f);
        // The way may differ by a fifth. It has a sign, and a tolerance must not be negative, so
        // this relies on Fling turning the wheel towards greater angles.
        Assert.Equal(way, Calc.AngleBetween(now, Angle), way * 0.2f);
        _page.PlaySlowly(6);
        Assert.Equal("held rests", _page.Heard);
    }

    [Fact]
    public void A_wheel_that_is_only_tapped_rests_at_once_and_leads_from_any_angle()
    {
        OpenWheel();
        // An angle of -90 is the same as 270, halfway through the second half of the turn, so node
        // 6 has to stand at 5.
        _page.Book.Get<Node>(5).localRotation = (0, 0, -90);
        _page.Tap((9, 0));
        _page.Play(0.1f);
        Assert.Equal("held rests", _page.Heard);
        _page.IsAt(6, 5, 0);
    }

    [Fact]
    public void A_wheel_that_was_left_in_its_run_begins_anew_with_the_next_visit()
    {
        OpenWheel();
        Fling();
        _page.TurnAway();
        // Drops what was heard before, so that the next check covers only the time after the page
        // was left.
        _ = _page.Heard;
        _page.Play(5);
        Assert.Equal("", _page.Heard);
        _page.Book.Show(_page.Book.Project.scenes[0]);
        _page.Play(0.5f);
        Assert.Equal(0, Angle);
        _page.IsAt(6, 0, 0);
        _page.Carry((9, 0), to: (0, 9));
        _page.Play(0.1f);
        _page.IsAt(6, 5, 0, within: 0.5f);
    }

    [Theory]
    [InlineData(false, 180)]
    [InlineData(true, 0)]
    public void On_a_ground_a_thing_goes_at_its_speed_to_where_it_is_tapped_and_faces_its_way(bool keepsItsFace, float turned)
    {
        _page = new TouchedPage([Zone(7, 20, 20), Thing(6)],
            Action(1, "Influence", "Start>99.go Update>2.Start", ("object", 7), ("influence_type", "move"), ("max_velocity", 2f),
                ("ban_y", true), ("ban_rotation", keepsItsFace)),
            Action(2, "Transform", "Complete>99.there", ("objects", new[] { 6 }), ("transform_type", "position")));
        // With ban_y the thing keeps its height and goes to (4, 0). At a speed of 2 that takes 2
        // seconds: it isn't there after 1.8 but is after 2.1.
        _page.Tap((4, 3));
        _page.Play(1.8f);
        Assert.Equal("go", _page.Heard);
        _page.Play(0.3f);
        Assert.Equal("there", _page.Heard);
        _page.IsAt(6, 4, 0);
        Assert.Equal(turned, _page.Book.Get<Node>(6).localRotation.Y);
        // After a second it is on its way at 2, and the new tap turns it round, so it needs one
        // more second to 4. The way it gave up tells of no end, hence a single "there".
        _page.Tap((-4, 0));
        _page.Play(1);
        _page.Tap((4, 0));
        _page.Play(1.1f);
        Assert.Equal("go go there", _page.Heard);
        _page.IsAt(6, 4, 0);
    }

    [Fact]
    public void A_panned_page_sticks_to_the_finger_and_never_shows_what_lies_beyond_its_zone()
    {
        _page = new TouchedPage([Zone(7, 100, 30)], Action(1, "CameraZone", "Start>99.on", ("object", 7)),
            // The finger wins.
            Action(2, "Camera", "", ("object", 90), ("target_vector", new Vector3(0, 0, -20)), ("time", 5f)));
        var camera = _page.Book.Player.CurrentScene!.sceneCamera!.Transform;
        _page.Tap((3, 0));
        // The page follows the finger, so the camera goes the other way: 5 to the right. Downwards
        // it stops at 0.5, because half the zone is 15 high and half the view 14.5.
        _page.Carry((3, 0), to: (-2, 4));
        Assert.Equal(5, camera.Position.X, 0.1f);
        Assert.Equal(-0.5f, camera.Position.Y, 0.1f);
        for (var i = 0; i < 4; i++)
        {
            _page.Release();
            _page.Carry((camera.Position.X + 20, 0), to: (camera.Position.X - 20, 0));
        }
        // The zone ends at 50, and half the view is 14.5 * 16 / 9 wide, about 25.8, so the camera
        // stops near 24.2 however often it is dragged on.
        Assert.Equal(50 - 14.5f * 16 / 9, camera.Position.X, 0.1f);

        for (var i = 0; i < 2; i++)
        {
            _page.ReleaseUnderWindow();
            _page.Carry((camera.Position.X, 0), to: (camera.Position.X + 5, 0));
        }
        // Two drags of 5 to the right bring it back by 10, so a finger that was let go under a
        // window doesn't keep the next one from panning.
        Assert.Equal(40 - 14.5f * 16 / 9, camera.Position.X, 0.1f);

        _page.TurnAway();
        _page.Book.Show(_page.Book.Project.scenes[0]);
        // The last Carry had no Release, so this move follows a touch from the earlier visit. It
        // must not pan the page.
        _page.Move((0, 0));
        Assert.Equal(0, camera.Position.X);
    }

    [Theory]
    [InlineData(false, false, "1:4 2:8 3:8", "end")]
    [InlineData(true, false, "1:4 2:8 3:4 4:0 5:0", "end")]
    [InlineData(false, true, "1:4 3:4 5:4", "")]
    [InlineData(true, true, "1:4 2:8 3:4 5:4", "")]
    public void A_thing_goes_along_its_lines_and_back_and_round_again(bool isBack, bool loops, string places, string end)
    {
        // Node 6 has no line and takes no time, so the two lines of 4 are done in 2 seconds. Back
        // again takes 2 more.
        _page = new TouchedPage([Thing(5), Line(7, false, (0, 0), (4, 0)), Thing(6), Line(8, false, (4, 0), (8, 0))], Action(1, "Move",
            "Complete>99.end", ("object", 5), ("objects", new[] { 7, 6, 8 }), ("time", 1f), ("pingpong", isBack), ("loop", loops),
            ("local", true)));
        var now = 0;
        // Each pair is a second and the x expected then, one digit each. A loop without a way back
        // is checked at odd seconds only, since at even ones it jumps from 8 to 0.
        foreach (var (second, x) in places.Split(' ').Select(pair => (pair[0] - '0', pair[2] - '0')))
        {
            _page.Play(second - now);
            now = second;
            _page.IsAt(5, x, 0, within: 0.7f);
            // The thing keeps the same angle on the way back too.
            Assert.Equal(-90, Calc.AngleBetween(0, Angle), 1f);
        }
        Assert.Equal(end, _page.Heard);
    }

    [Fact]
    public void Without_a_line_to_follow_nothing_moves_and_nothing_hangs()
    {
        // A loop with no line in it has no length, so it must neither run round without end nor
        // tell of one. The other actions name a missing node or one of another kind.
        _page = new TouchedPage([Thing(5), Thing(6)],
            Action(1, "Move", "Complete>99.end", ("object", 5), ("objects", new[] { 6 }), ("loop", true)),
            Action(2, "Influence", "", ("object", 90)), Action(3, "CameraZone", "", ("object", 5)),
            Action(4, "Trigger", "", ("object", 5)));
        _page.Play(0.1f);
        _page.IsAt(5, 0, 0);
        Assert.Equal("", _page.Heard);
    }

    /// <summary>
    /// Turns the wheel a quarter in 0.15 seconds and lets go without a pause, so that it still has
    /// speed.
    /// </summary>
    private void Fling()
    {
        _page.Press((9, 0));
        _page.Move((0, 9), seconds: 0.15f);
        _page.Release();
    }

    /// <summary>
    /// Makes node 5 a wheel that drives the Transform of node 6 through its Update exit. The even
    /// ease keeps the way of node 6 in step with the angle, which the expected places rely on.
    /// </summary>
    private void OpenWheel()
    {
        _page = new TouchedPage([Thing(5, scale: 10), Thing(6)],
            Action(1, "Influence", "Start>99.held Stop>99.rests Update>2.Start", ("object", 5),
                ("friction", 0.98f), ("max_velocity", 0.4f), ("min_for_stop", 0.002f)),
            Action(2, "Transform", "", ("objects", new[] { 6 }), ("transform_type", "position"), ("target_vector", new Vector3(10, 0, 0)),
                ("ease_type", "easeNone")));
    }
}
