/*
 * Tests the life cycle of resettable components, the searches through a tree of objects, and a
 * range of whole numbers. Two small components at the end, Counter and View, record how often
 * their overrides are called, and the tests compare these records after exposing, disposing,
 * switching off or playing frames. The searches are run on a live tree first and then on null and
 * on a destroyed object, where they must answer instead of throwing.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ResettableTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_component_is_ready_once_and_emptied_once_in_each_round()
    {
        var counter = new Counter();
        Assert.True(counter.Disposed);
        var thing = _host.Root.Add("Thing", counter);
        // Adding the component to the scene has already exposed it, so this second call must do
        // nothing. The same holds below for the second Dispose, while an Expose after a Dispose
        // starts a new round.
        counter.Expose();
        Assert.Equal("+", counter._log);
        counter.Dispose();
        counter.Dispose();
        counter.Expose();
        thing.DestroyNow();
        Assert.Equal("+-+-", counter._log);
    }

    [Fact]
    public void A_state_is_updated_once_a_frame_and_never_after_its_component_was_emptied()
    {
        var view = _host.Root.Add(new View());
        view.InvalidateState();
        // Two requests before a frame are merged into one update, and the second frame brings none
        // because nothing is pending any more.
        view.InvalidateState();
        _host.Frame();
        _host.Frame();
        Assert.Equal(1, view._updates);

        view.Enabled = false;
        view.InvalidateState();
        // A request made while the component is off is kept and carried out at once on switching
        // on, with no frame in between.
        view.Enabled = true;
        Assert.Equal(2, view._updates);

        view.InvalidateState();
        // Dispose drops the pending request. Exposing the component again must not revive it, so
        // the count stays at 2.
        view.Dispose();
        _host.Frame();
        view.Expose();
        _host.Frame();
        Assert.Equal(2, view._updates);
    }

    [Fact]
    public void Objects_are_found_around_one_that_may_be_missing()
    {
        var (first, second, deep) = (new SceneObject("Leaf", new View()), new SceneObject("leaf"), new SceneObject("Deep", new View()));
        first.Active = false;
        second.Add(deep);
        var top = _host.Root.Add("Top", first, second);

        // A search by name looks at direct children only and respects case unless told otherwise.
        // Ignoring it finds the earlier sibling, although that one is inactive.
        Assert.Same(second, top.FindChild("leaf"));
        Assert.Same(first, top.FindChild("leaf", ignoreCase: true));
        Assert.Null(top.FindChild("Top"));
        Assert.Null(top.FindChild("Deep"));
        Assert.Null(top.FindChild<View>("leaf"));
        // With a condition the search begins at the object itself, unlike the search by name,
        // which did not find "Top" from "Top".
        Assert.Same(top, top.FindChild(_ => true));
        Assert.Same(deep, top.FindRecursive("DEEP", ignoreCase: true));
        Assert.Same(top, top.FindRecursive("Top"));
        Assert.Same(first.Get<View>(), top.FindRecursive<View>());
        Assert.Same(deep.Get<View>(), top.FindRecursive<View>(excludeInactive: true));
        Assert.Same(deep.Get<View>(), top.FindRecursive<View>(view => view.SceneObject != first));
        Assert.Same(deep.Get<View>(), second.GetComponentInHeirarchy<View>());
        Assert.Same(top.Get<Transform>(), top.GetComponentInHeirarchy<Transform>());

        Assert.Equal([first, second, null, null], new[] { 0, 1, 2, -1 }.Select(index => top.GetChild(index)));
        second.SetSiblingIndex(0);
        Assert.Equal((0, second, first), (second.GetSiblingIndex(), top.FirstChild(), top.LastChild()));

        deep.DestroyNow();
        // These calls work on null because they are extension methods. A destroyed object has to
        // give the same answers: no children, index -1 and null.
        foreach (var missing in (SceneObject?[])[null, deep])
        {
            Assert.Equal((0, -1), (missing.GetChildCount(), missing.GetSiblingIndex()));
            Assert.Null(missing.GetChild(0) ?? missing.GetParent() ?? missing.LastChild());
            Assert.Null(missing.FindRecursive("Deep") ?? missing.FindChild(_ => true));
        }
    }

    [Fact]
    public void The_first_control_that_is_switched_on_is_found()
    {
        var (off, on) = (new Button { Enabled = false }, new Button());
        var form = _host.Root.Add("Form", new Canvas(), new SceneObject("Off", off), new SceneObject("On", on));
        Assert.Same(on, form.FindSelectable());
    }

    [Fact]
    public void A_range_holds_both_of_its_ends()
    {
        // The ends are the wrong way round, so the range holds nothing until Normolize swaps them
        // in place.
        var range = new RangeI(5, 3);
        Assert.False(range.Contains(4));
        range.Normolize();
        // The unsigned second argument is a length and not an end: 3 and 2u give 3 to 5.
        Assert.Equal(new RangeI(3, 2u), range);
        Assert.Equal([3, 4, 5], Enumerable.Range(0, 9).Where(value => range.Contains(value)));
        // Three values in 99 draws: each of them, both ends included, is all but certain to turn
        // up.
        Assert.Equal([3, 4, 5], Enumerable.Range(0, 99).Select(_ => range.GetValue()).Distinct().Order());
        Assert.Equal("3-5", $"{range}");
        // Copy overwrites the range with the given one and also returns the result, so both checks
        // see zero.
        Assert.Equal(RangeI.Zero, range.Copy(RangeI.Zero));
        Assert.Equal(RangeI.Zero, range);
    }

    private sealed class Counter : ResettableComponent
    {
        internal string _log = "";

        protected override void OnExpose() => _log += "+";

        protected override void OnDispose() => _log += "-";
    }

    private sealed class View : StateComponent
    {
        internal int _updates;

        protected override void OnUpdateState() => _updates++;
    }
}
