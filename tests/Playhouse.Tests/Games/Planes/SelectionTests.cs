using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using ObjectsPool = Playhouse.Games.Planes.ObjectsPool;

namespace Playhouse.Tests.Games.Planes;

public sealed class SelectionTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_row_begins_and_ends_at_its_markers_and_has_flowers_in_the_corners_of_the_picture()
    {
        _host.Root.Add("Camera", at: (100, 1), new Camera());
        var row = _host.Root.Add("Canvas", new Canvas { Camera = Camera.Main }).Add("Row", new LayoutRect()).Rect;
        var (left, right) = (_host.Root.Add("Left").Transform, _host.Root.Add("Right").Transform);
        _host.Root.Add(new SelectionScroll
        {
            _content = row,
            _leftEdge = _host.Root.Add("Begin", at: (-3, 0)).Transform,
            _rightEdge = _host.Root.Add("End", at: (27, 0)).Transform,
            _layersWithOffset = _host.Root.Add(new LayersWithOffset()),
            _scrollCornersSnap = _host.Root.Add(new ScrollCornersSnap { _leftDecorTransform = left, _rightDecorTransform = right }),
        });
        _host.Play(0.1f);

        Assert.Equal(6.6f, Camera.Main!.Transform.Position.X, 0.001f);
        Assert.Equal(3000, row.ExtraSize.X, 0.1f);
        Assert.Equal((-3, -4.4f), (left.Position.X, left.Position.Y), Near);
        Assert.Equal((16.2f, -4.4f), (right.Position.X, right.Position.Y), Near);

        static bool Near((float X, float Y) one, (float X, float Y) other) =>
            MathF.Abs(one.X - other.X) + MathF.Abs(one.Y - other.Y) < 0.01f;
    }

    [Fact]
    public void An_item_tells_of_its_tap_and_is_active_until_all_are_deselected()
    {
        SelectionScrollingPanelItem? tapped = null;
        var machine = new AnimatorMachine { Parameters = [Parameter.Bool("IsActive")], States = ["rest"] };
        var animator = new Animator(machine);
        var item = _host.Root.Add("Item", animator).Add(new SelectionScrollingPanelItem { onItemClick = item => tapped = item });
        _host.Frame();

        item.Get<Button>()!.Click();
        Assert.Same(item, tapped);
        item.Select();
        Assert.True(animator.GetBool("IsActive"));

        SelectionScrollingPanelItem.Deselect();
        SelectionScrollingPanelItem.Deselect();
        Assert.False(animator.GetBool("IsActive"));
        Assert.Empty(SelectionScrollingPanelItem.lastSelectedItems);
        item.Select();
        item.SceneObject.Destroy();
        _host.Frame();
        Assert.Empty(SelectionScrollingPanelItem.lastSelectedItems);
    }

    [Fact]
    public void A_pool_ends_before_the_first_thing_without_a_body_and_has_no_more_after_a_reset()
    {
        SceneObject[] things =
            [new("Kite", new Body()), new("Blimp", new SceneObject("Gondola", new Body())), new("Cloud"), new("Jet", new Body())];
        foreach (var thing in things)
            _host.Root.Add(thing);
        var pool = _host.Root.Add("Pool").Add(new ObjectsPool { poolObjects = things });

        Assert.Equal(2, pool.objectsCount);
        Assert.Contains(_host.Entries, entry => entry.Text == "There is no rigidbody attached to Cloud");
        Assert.Same(things[0], pool.Pop());
        Assert.True(things[0].ActiveInTree);
        pool.ResetPool();
        Assert.Equal(2, pool.objectsCount);
        Assert.False(things[0].Active);
    }
}
