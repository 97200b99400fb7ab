/*
 * Checks the kinds of tweens: moves, turns, scales, delays, the pools, and the chained ScaleTo.
 * They work on one thing at (1, 2, 3) under a parent at (10, 0), so its place in the world, (11,
 * 2, 3), differs from its local one and shows which of them a tween uses. Time passes only through
 * the host's Play, while SetProgress puts a tween at a point without it.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TweenKindTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _thing;

    public TweenKindTests() => _thing = _host.Root.Add("parent", at: (10, 0)).Add("thing", at: (1, 2, 3)).Transform;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_move_stops_only_unpaused_moves_on_its_own_axes()
    {
        var z = TweenUI.Move(_thing).ToZ(9).Start();
        z.Pause();
        var x = TweenUI.Move(_thing).ToX(5).Start();
        var y = TweenUI.Move(_thing.SceneObject).ToY(5).Start();
        TweenUI.Scale(_thing).To(2, 2, 2).Start();
        _host.Play(0.5f);
        Assert.False(y.stop);
        TweenUI.Move(_thing).ToY(-5).ToZ(0).Start();

        // The new move on Y and Z stops y, spares x because it has another axis, and spares z
        // because it is paused.
        Assert.Equal((false, true, false), (x.stop, y.stop, z.stop));
        _host.Play(2);
        Assert.Equal((new Vector3(5, -5, 0), new Vector3(2, 2, 2)), (_thing.LocalPosition, _thing.Scale));
    }

    [Fact]
    public void What_is_not_given_is_read_when_the_delay_is_over()
    {
        var goal = _host.Root.Add("goal").Transform;
        TweenUI.Move(_thing, delay: 0.5f).Global.To(goal).Start();
        TweenUI.Scale(_thing, delay: 0.5f).FromX(0).Start();
        (goal.Position, _thing.Scale) = ((4, 5, 6), (3, 3, 3));
        _host.Play(0.6f);
        (goal.Position, _thing.Scale) = (Vector3.Zero, (7, 7, 7));
        _host.Play(2);
        Assert.Equal((new Vector3(4, 5, 6), new Vector3(3, 7, 7)), (_thing.Position, _thing.Scale));
    }

    [Fact]
    public void Snapping_rounds_halves_to_even_numbers()
    {
        // A duration of 0 is finished within Start, so no frame is needed. The Z that was not
        // given keeps its 3.
        TweenUI.Move(_thing, 0).Snap.To(2.5f, 3.5f).Start();
        Assert.Equal(new Vector3(2, 4, 3), _thing.LocalPosition);
    }

    /// <summary>
    /// From 350 to 10 the short way is +20, a quarter of it 5, hence 355; without fixing it is
    /// -340, a quarter -85, hence 265. Whole turns drop out: 450 is treated as 90, and a quarter of
    /// that is 22.5.
    /// </summary>
    [Theory]
    [InlineData(350, 10, true, 355)]
    [InlineData(10, 350, true, 5)]
    [InlineData(350, 10, false, 265)]
    [InlineData(0, 180, true, 45)]
    [InlineData(0, 360, true, 0)]
    [InlineData(0, 450, true, 22.5f)]
    public void A_turn_takes_the_shorter_way_unless_told_not_to(float from, float to, bool isFixed, float afterAQuarter)
    {
        _thing.Angle = from;
        var turn = TweenUI.Rotate(_thing);
        (isFixed ? turn : turn.DisableAngleFixing).ToZ(to).Ease(TweenUI.Ease.linear).Start().SetProgress(0.25f);
        Assert.Equal(afterAQuarter, _thing.Angle, 0.01f);
    }

    [Fact]
    public void Turns_around_a_point_add_up()
    {
        var turn = TweenUI.Rotate(_thing).Around((10, 0), Vector3.Forward, 60);
        // Each call turns further by its share of 60 degrees: 30 and then 60 make 90. That takes
        // the thing from (1, 2) beside the point to (-2, 1), which is (8, 1) in the world.
        turn.SetProgress(0.5f);
        turn.SetProgress(1);
        Assert.Equal(0, Vector3.Distance((8, 1, 3), _thing.Position), 0.001f);
        Assert.Equal(90, _thing.Angle, 0.01f);
    }

    [Fact]
    public void A_tween_outlives_its_target_in_silence()
    {
        var completed = 0;
        foreach (var tween in new TweenUI.TweenVector3[] { TweenUI.Move(_thing), TweenUI.Rotate(_thing), TweenUI.Scale(_thing) })
            tween.ToX(9).OnComplete(() => completed++).Start();
        _thing.SceneObject.DestroyNow();
        _host.Play(2);
        // All three still complete, but X keeps its 1, and nothing is logged.
        Assert.Equal((3, 1), (completed, _thing.LocalPosition.X));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void A_delay_counts_no_pause_and_is_not_completed_by_finishing()
    {
        var heard = "";
        TweenUI.Delay(0, () => heard += "now").Start();
        Assert.Equal("now", heard);
        TweenUI.Delay(1, () => heard += " never").Start().Finish();
        // The 0.8 of the delay and the 0.2 of Start add up to 1 second. The played 0.3 and 0.65
        // make 0.95, which is too early, and the next 0.1 passes it; the two paused seconds do not
        // count.
        var delay = TweenUI.Delay(0.8f, () => heard += " later").Start(0.2f);
        _host.Play(0.3f);
        delay.Pause();
        _host.Play(2);
        delay.Unpause();
        _host.Play(0.65f);
        Assert.Equal("now", heard);
        _host.Play(0.1f);
        Assert.Equal("now later", heard);
    }

    [Fact]
    public void A_reset_tween_forgets_all_but_its_target()
    {
        var move = TweenUI.Move(_thing, 9, delay: 9).Global.ToY(50);
        // Had the reset left anything, the update would fail the test, Y would move towards 50, or
        // the nine seconds would keep it from being finished after 0.6.
        move.Loop.OnUpdate(() => Assert.Fail()).Reset();
        move.ToX(4).Start();
        _host.Play(0.6f);
        Assert.Equal((true, new Vector3(4, 2, 3)), (move.stop, _thing.LocalPosition));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void Pools_give_back_the_latest_and_take_no_more_than_they_hold()
    {
        var (one, many) = (new TweenUI.Pool<string>(2, () => "new"), new TweenUI.Pool(2));
        // The pool without a type counts its room for each type apart: the 7 takes none from the
        // strings, two of which still fit.
        Assert.True(many.Put(7));
        string[] things = ["a", "b", "c"];
        Assert.Equal([true, true, false], things.Select(one.Put));
        Assert.Equal([true, true, false], things.Select(many.Put));
        // The last one put in comes out first, and an empty pool calls its factory.
        Assert.Equal(["b", "a", "new"], things.Select(_ => one.Get()));
        Assert.Equal(["b", "a", "new"], things.Select(_ => many.Get(() => "new")));
    }

    [Fact]
    public void Killing_at_completion_replaces_what_was_to_be_called_then()
    {
        var heard = "";
        _thing.ScaleTo(2, 0.1f).OnDone(() => heard += "old ").OnKill(() => heard += "killed")
            .OnCompleteWithAutoKill(() => heard += "done ");
        _host.Play(1);
        // OnCompleteWithAutoKill takes the place of the OnDone callback, so old is not heard, and
        // the kill comes after it.
        Assert.Equal("done killed", heard);
    }
}
