using Playhouse.Gameplay;
using static Playhouse.Gameplay.ScrollType;

namespace Playhouse.Tests.Gameplay;

public sealed class WorldScrollTests
{
    [Theory]
    [InlineData(Horizontal, 5, 0, new float[] { 0, 5, -15, -10, -5 })]
    [InlineData(Vertical, 5, 3, new float[] { -15, -10, -5, 0, 5 })]
    [InlineData(Horizontal, 5, 1, new float[] { -5, 0 })]
    [InlineData(Rounded, 45, 0, new float[] { 0, 45, 90, 135, -135, -90, -45 })]
    public void Objects_stand_around_the_current_one_and_far_ones_are_off(ScrollType type, float distance, int current, float[] places)
    {
        using var rig = new ScrollRig(places.Length, Plain(type, distance), current);
        Assert.Equal(places, rig.Places);
        Assert.Equal(places.Select(place => MathF.Abs(place) < 10), rig.Views.Select(view => view.SceneObject.Active));
        Assert.Equal([$"centre {current}"], rig.Heard);
    }

    [Theory]
    [InlineData(Horizontal, 5, 2, 9, 4)]
    [InlineData(Horizontal, 5, -50, 0, -5)]
    [InlineData(Horizontal, 5, 50, 0, 15)]
    [InlineData(Vertical, 5, 9, 2, 4)]
    [InlineData(Rounded, 45, -10, 9, 20)]
    [InlineData(Rounded, 45, 100, 0, -45)]
    [InlineData(Rounded, 45, -100, 0, 135)]
    public void Content_follows_the_finger_along_its_axis_up_to_its_ends(ScrollType type, float distance, float x, float y, float place)
    {
        using var rig = new ScrollRig(5, Plain(type, distance, c => c._clampDragValue = 2));
        rig.Pull(x, y);
        Assert.Equal(place, rig.PlaceOf(rig.Root), 0.01f);
        Assert.Equal(0, type == Horizontal ? rig.Root.Position.Y : rig.Root.Position.X);
    }

    [Theory]
    [InlineData(Horizontal, 3, 0.5f, 0.2f)]
    [InlineData(Vertical, -30, 0.5f, -0.5f)]
    [InlineData(Rounded, 3, 0.5f, -0.2f)]
    [InlineData(Horizontal, 3, 0, 0)]
    [InlineData(Rounded, 3, 0, 0)]
    public void A_throw_goes_on_at_the_mean_speed_of_the_drag_and_then_ends_the_move(ScrollType type, float way, float seconds, float speed)
    {
        using var rig = new ScrollRig(6,
            Endless(type, 60, c => (c._clampSpeedValue, c._inertiaRestriction, c._clampInertiaDelayValue) = (2, 0.5f, 5)));
        rig.Throw(way, seconds);
        var released = rig.PlaceOf(rig.Root);
        var frames = 0;
        for (; !rig.Heard.Contains("end 0"); frames++)
            rig.Frame();
        Assert.Equal(MathF.Abs(speed) * 5 * 60, frames, 1.1f);
        Assert.Equal(speed * (frames - 1) / 2, rig.PlaceOf(rig.Root) - released, 0.02f);
    }

    [Theory]
    [InlineData(Horizontal, 3)]
    [InlineData(Rounded, -20)]
    public void On_a_slow_computer_a_throw_goes_as_far(ScrollType type, float way)
    {
        Assert.Equal(Throw(framesASecond: 60), Throw(framesASecond: 12), 0.15f * MathF.Abs(Throw(framesASecond: 60)));

        float Throw(int framesASecond)
        {
            using var rig = new ScrollRig(6,
                Endless(type, 60, c => (c._clampSpeedValue, c._inertiaRestriction, c._clampInertiaDelayValue) = (2, 9, 5)));
            rig.Pull(way, way);
            for (var frame = 0; frame < framesASecond * 4; frame++)
            {
                if (frame == framesASecond / 2)
                    rig.Behaviour.OnEndScroll(Vector2.Zero);
                rig.Frame(1f / framesASecond);
            }
            return rig.PlaceOf(rig.Root);
        }
    }

    [Theory]
    [InlineData(Horizontal, 5, false, new[] { 1 }, -5)]
    [InlineData(Vertical, 5, false, new[] { 1, 1 }, 10)]
    [InlineData(Horizontal, 5, false, new[] { -2, -2, -2, 1 }, 10)]
    [InlineData(Rounded, 45, false, new[] { 9, -1 }, 90)]
    [InlineData(Horizontal, 5, true, new[] { 4, 4 }, -40)]
    public void Quick_notches_add_up_as_far_as_the_ends(ScrollType type, float distance, bool isEndless, int[] turns, float place)
    {
        using var rig = new ScrollRig(5, isEndless ? Endless(type, distance) : Plain(type, distance));
        foreach (var notches in turns)
        {
            rig.Behaviour.OnWheelScroll(notches);
            rig.Play(0.05f);
        }
        rig.Play(1);
        Assert.Equal(place, rig.PlaceOf(rig.Root), 0.01f);
        Assert.Single(rig.Heard, "end 0");
    }

    [Fact]
    public void A_drag_without_a_move_does_not_throw_as_the_one_before_did()
    {
        using var rig = new ScrollRig(6,
            Endless(Rounded, 60, c => (c._clampSpeedValue, c._inertiaRestriction, c._clampInertiaDelayValue) = (1, 1, 1)));
        rig.Throw(9, 0.1f);
        rig.Behaviour.OnBeginScroll(Vector2.Zero);
        rig.Play(0.1f);
        rig.Behaviour.OnEndScroll(Vector2.Zero);
        rig.Play(2);
        Assert.Equal(-9, rig.Places[0]);
    }

    [Theory]
    [InlineData(Horizontal, 0.25f)]
    [InlineData(Rounded, 0.0625f)]
    public void A_row_snaps_evenly_and_a_wheel_with_its_ease(ScrollType type, float shareAtQuarter)
    {
        using var rig = new ScrollRig(5, Plain(type, 45, c =>
            (c.isScrollSnapping, c._snapAnimationDurationClampValue, c._animationCurveEase) = (true, 0.1f, Ease.InQuad)), at: (7, 3, 0));
        rig.Pull(type == Rounded ? -10 : 10);
        rig.Behaviour.CompleteMove();
        rig.Play(0.25f);
        Assert.Equal(10 * (1 - shareAtQuarter), rig.Places[0], 0.11f);
        rig.Play(0.75f);
        Assert.Equal(0, rig.Places[0]);
    }

    [Theory]
    [InlineData(Horizontal, -10, 0)]
    [InlineData(Rounded, 10, 1)]
    public void Of_two_equally_near_a_row_takes_the_first_and_a_wheel_the_last(ScrollType type, float way, int current)
    {
        using var rig = new ScrollRig(2, Plain(type, 20, c => c._countObjectsCreatedBeforeCurrent = 0));
        rig.Pull(way);
        if (type == Rounded)
            rig.Views[0].Transform.LocalRotation = rig.Views[1].Transform.LocalRotation;
        rig.Behaviour.CompleteMove();
        Assert.Equal(current, rig.Behaviour.CurrentIdOfObject);
    }

    [Theory]
    [InlineData(Horizontal)]
    [InlineData(Rounded)]
    public void A_tap_brings_its_object_to_the_center_and_no_earlier_snap_pulls_against_it(ScrollType type)
    {
        using var rig = new ScrollRig(2, Plain(type, 20, c => (c.isScrollSnapping, c._snapAnimationDurationClampValue) = (true, 1)));
        rig.Pull(type == Rounded ? -5 : 5);
        rig.Behaviour.CompleteMove();
        rig.Heard.Clear();
        var places = new List<float>();
        rig.Behaviour.SubscribeToUpdateContent(() => places.Add(rig.Places[1]));
        rig.Views[1].Tap(0.5f);
        rig.Play(1);
        Assert.Equal(["start 0", "start 1", "current 1", "end 0", "end 1", "centre 1", "arrived"], rig.Heard);
        Assert.Equal(places.Order(), places);
        Assert.Equal([20, 0], rig.Places);
    }

    [Fact]
    public void A_wheel_turns_to_an_angle_in_full_and_to_an_object_the_shorter_way()
    {
        using var rig = new ScrollRig(12, Endless(Rounded, 30));
        var (turned, before) = (0f, 0f);
        rig.Behaviour.SubscribeToUpdateContent(() =>
        {
            turned += Calc.AngleBetween(before, rig.Root.Angle);
            before = rig.Root.Angle;
        });
        ((RoundScrollBehaviour)rig.Behaviour).ScrollContentToTarget(300, 1, Ease.InOutQuad, null);
        rig.Play(1);
        Assert.Equal(300, turned, 0.01f);
        Assert.Equal(2, rig.Behaviour.CurrentIdOfObject);
        rig.Views[7].Tap(0.5f);
        rig.Play(0.5f);
        Assert.Equal(150, turned, 0.01f);
    }

    [Fact]
    public void A_pause_holds_a_throw_and_its_end_snaps()
    {
        using var rig = new ScrollRig(12, Lively(Rounded, 30));
        rig.Throw(40, 0.1f);
        rig.Behaviour.OnPauseScroll(true);
        rig.Play(3);
        Assert.Equal(-40, rig.Places[0]);
        rig.Behaviour.OnPauseScroll(false);
        rig.Play(3);
        Assert.Equal((1, 0), (rig.Behaviour.CurrentIdOfObject, rig.Places[1]));
    }

    [Theory]
    [InlineData(Horizontal, 5, 1, -19)]
    [InlineData(Horizontal, 5, 72, -18)]
    [InlineData(Rounded, 45, -1, -179)]
    public void What_passes_an_end_joins_the_other_and_stays_there(ScrollType type, float distance, float way, float place)
    {
        using var rig = new ScrollRig(7, Endless(type, distance));
        rig.Pull(way);
        for (var i = 0; i < 3; i++, rig.Behaviour.OnUpdateContentPosition())
            Assert.Equal(place, rig.Places[3]);
        Assert.Equal(type == Rounded, rig.Logged.Any(entry => entry.Text.Contains("360 / 7")));
    }

    [Theory]
    [InlineData(Horizontal, 7, 5)]
    [InlineData(Horizontal, 5, 5)]
    [InlineData(Vertical, 12, 5)]
    [InlineData(Rounded, 12, 30)]
    [InlineData(Rounded, 14, 360f / 14)]
    [InlineData(Rounded, 7, 45)]
    public void An_endless_scroll_keeps_its_order_shows_no_gap_and_comes_to_rest(ScrollType type, int count, float distance)
    {
        using var rig = new ScrollRig(count, Lively(type, distance));
        void AssertWhole()
        {
            var places = rig.Views.Select(view => rig.PlaceOf(view.Transform)).ToArray();
            var middle = Array.IndexOf(places, places.MinBy(MathF.Abs));
            Assert.InRange(places[middle], -0.51f * distance, 0.51f * distance);
            foreach (var side in (int[])[-1, 1])
                Assert.Equal(places[middle] + side * distance, places[(middle + side + count) % count], 0.05f);
        }
        rig.Behaviour.SubscribeToUpdateContent(AssertWhole);
        for (var i = 0; i < 60; i++)
        {
            rig.Throw(Chance.Range(-3f, 3f) * distance, 0.1f);
            rig.Play(Chance.Range(0f, 2f));
        }
        rig.Play(3);
        Assert.Equal(0, rig.Places[rig.Behaviour.CurrentIdOfObject]);
        var version = rig.Views[0].Transform.Version;
        rig.Play(1);
        Assert.Equal(version, rig.Views[0].Transform.Version);
        Assert.DoesNotContain(rig.Logged, entry => entry.Level == LogLevel.Error);
    }

    [Fact]
    public void Cards_grow_towards_the_center_and_flags_count_from_the_next_drag()
    {
        using var rig = new ScrollRig(5,
            Endless(Horizontal, 5, c => (c.isScrollShouldResizing, c._objectMinSizeValue, c._objectMaxSizeValue) = (true, 0.6f, 1)));
        Assert.Equal([1, 0.6f, 0.6f, 0.6f, 0.6f], rig.Scales);
        rig.Pull(-2.5f);
        Assert.Equal([0.7f, 0.7f, 0.6f, 0.6f, 0.6f], rig.Scales);
        rig.Configuration.isScrollShouldResizing = rig.Configuration.isScrollInfinite = false;
        rig.Pull(100);
        Assert.Equal([1, 1, 1, 1, 1], rig.Scales);
        Assert.Equal(0, rig.Places.Min());
    }

    [Fact]
    public void Objects_can_come_and_go_down_to_the_last_one()
    {
        var feel = Plain(Horizontal, 5, c =>
            (c.isScrollSnapping, c.isScrollShouldResizing, c._objectMinSizeValue, c._objectMaxSizeValue) = (true, true, 0.6f, 1));
        using var rig = new ScrollRig(3, feel, current: 2);
        rig.Scroll.ScrollableContent.RemoveContent(rig.Views[2]);
        Assert.Equal([0, -5], rig.Places[..2]);
        foreach (var view in rig.Views)
            rig.Scroll.ScrollableContent.RemoveContent(view);
        rig.Throw(1, 0.1f);
        rig.Play(1);
        foreach (var view in rig.Views)
            rig.Scroll.ScrollableContent.AddContent(view);
        rig.Pull(2.5f);
        Assert.Equal([0.7f, 0.6f, 0.7f], rig.Scales);
        Assert.Empty(rig.Logged);
    }

    [Fact]
    public void What_the_scene_listed_is_held_once_and_stays_away_when_removed()
    {
        using var host = new TestHost();
        ContentView[] views = [new(), new(), new()];
        var holder = host.Root.Add(new ContentHolder { _contents = [.. views.Select(view => host.Root.Add("Thing", view).Transform)] });
        Assert.Equal(views, holder.GetContentViews());
        holder.RemoveContent(views[0]);
        Assert.Equal(views[1..], holder.GetContentViews());
    }

    [Theory]
    [InlineData(Horizontal, 5)]
    [InlineData(Rounded, 30)]
    public void A_throw_makes_no_garbage_and_ends_with_its_scene(ScrollType type, float distance)
    {
        using var rig = new ScrollRig(12,
            Plain(type, distance, c => (c._clampSpeedValue, c._inertiaRestriction, c._clampInertiaDelayValue) = (1, 0.5f, 20)));
        rig.Throw(10, 0.1f);
        Assert.Equal(0, Garbage.Of(() => rig.Play(0.5f)));
        rig.Scroll.SceneObject.Destroy();
        rig.Play(12);
        Assert.DoesNotContain("end 0", rig.Heard);
    }

    private static BaseScrollConfiguration Plain(ScrollType type, float distance, Action<BaseScrollConfiguration>? change = null)
    {
        var configuration = new BaseScrollConfiguration
        {
            _scrollType = type,
            DistanceObjectsValue = distance,
            _clampDragValue = 1,
            _animationCurveEase = Ease.Linear,
        };
        change?.Invoke(configuration);
        return configuration;
    }

    private static BaseScrollConfiguration Endless(ScrollType type, float distance, Action<BaseScrollConfiguration>? change = null) =>
        Plain(type, distance, change + (c => c.isScrollInfinite = true));

    private static BaseScrollConfiguration Lively(ScrollType type, float distance) => Endless(type, distance, c =>
    {
        c._clampSpeedValue = 1;
        c._inertiaRestriction = distance / 4;
        c._clampInertiaDelayValue = 4 / distance;
        (c.isScrollSnapping, c._snapAnimationDurationClampValue) = (true, 0.5f / distance);
    });
}
