/*
 * Checks the scrolling row of a selection screen, which moves to the item chosen last, and the
 * background layers that follow it. AddRow builds a canvas with a row 5000 wide in a view 1920
 * wide, and the tests start the move and let time pass. The chosen item is known by its name in
 * the static lastSelectedObject, which outlives a single mover, so each test sets it before
 * moving.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class SelectionTests : IDisposable
{
    private const float RowWidth = 5000;

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The item is brought to the middle of the view at 960: 1500 gives 960 - 1500 = -540. For 600
    /// the result would be 360, which is held at 0, and for 4700 it would be -3740, held at 1920 -
    /// 5000 = -3080.
    /// </summary>
    [Theory]
    [InlineData(600, 0)]
    [InlineData(960, 0)]
    [InlineData(1500, -540)]
    [InlineData(4700, 1920 - RowWidth)]
    public void A_row_goes_to_the_item_that_was_chosen_last_but_never_back_or_past_its_end(float item, float content)
    {
        var (mover, row) = AddRow(item);
        MoveScrollTarget.lastSelectedObject = "Chosen";
        mover.MoveToLastPressedObject(row);
        _host.Play(1.2f);
        Assert.Equal(content, row.AnchoredPosition.X, 0.5f);
    }

    [Fact]
    public void A_touch_stops_the_row_and_layers_have_followed_it_by_their_share()
    {
        var hills = _host.Root.Add("Hills", at: (3, 1));
        var (mover, row) = AddRow(2000, new LayersWithOffset.OffsetLayers(hills.Transform, power: 0.5f));
        MoveScrollTarget.lastSelectedObject = "Chosen";
        var start = row.Position.X;
        mover.Get<LayersWithOffset>()!.SetupTarget(row);
        _host.Play(0.5f);
        mover.OnPointerDown(new PointerEvent((0, 0)));
        var stopped = row.AnchoredPosition.X;
        _host.Play(1);

        // The full way would be 960 - 2000 = -1040, so this range proves that the touch caught the
        // row between start and end.
        Assert.InRange(stopped, -1039, -1);
        Assert.Equal(stopped, row.AnchoredPosition.X);
        // With a power of 0.5 the hills move half as far as the row does in the world, counted
        // from their own start at 3.
        Assert.Equal(3 + (row.Position.X - start) / 2, hills.Transform.Position.X, 0.01f);
    }

    private (MoveScrollTarget Mover, LayoutRect Row) AddRow(float item, params LayersWithOffset.OffsetLayers[] layers)
    {
        _host.Root.Add("Camera", new Camera());
        var view = _host.Root.Add("Canvas", new Canvas { Camera = Camera.Main }).Add("View", LayoutRect.Fill());
        var row = view.Add("Row",
            new LayoutRect { LowerAnchor = (0, 0), UpperAnchor = (0, 1), Pivot = (0, 0.5f), ExtraSize = (RowWidth, 0) });
        // Anchored to the row's left edge, so the position given is the distance from the start of
        // the row.
        var chosen = row.Add("Chosen", new LayoutRect { LowerAnchor = (0, 0.5f), UpperAnchor = (0, 0.5f), AnchoredPosition = (item, 0) });
        view.Add(new LayersWithOffset { _offsetLayers = layers });
        var mover = view.Add(new MoveScrollTarget { _objects = [row.Add("Other", at: (0, 0)), chosen] });
        _host.Frame();
        return (mover, row.Rect);
    }
}
