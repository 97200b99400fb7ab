namespace Stage.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;

    public LayoutTests() => _canvas = _host.Root.Add("Canvas", new Canvas());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(Alignment.TopLeft, 10, "0 110 210")]
    [InlineData(Alignment.Center, 10, "45 155 255")]
    [InlineData(Alignment.BottomRight, 10, "90 200 300")]
    [InlineData(Alignment.TopLeft, -20, "0 80 150")]
    public void A_row_sets_things_of_their_own_size_side_by_side(Alignment alignment, float spacing, string lefts)
    {
        var row = AddGroup(new RowLayout { Alignment = alignment, Spacing = spacing }, (400, 100));
        AddItems(row, (100, 50), (90, 100), (100, 50));
        _host.Frame();

        Assert.Equal(lefts, Lefts(row));
    }

    [Theory]
    [InlineData(400, true, "0+126.667 136.667+126.667 273.333+126.667")]
    [InlineData(400, false, "0+100 110+100 220+100")]
    [InlineData(170, false, "0+50 60+50 120+50")]
    [InlineData(20, false, "0+0 10+0 20+0")]
    public void A_row_that_sets_widths_squeezes_and_shares_out(float width, bool spreads, string places)
    {
        var row = AddGroup(new RowLayout { Spacing = 10, SetsWidths = true, SpreadsWidths = spreads }, (width, 100));
        for (var i = 0; i < 3; i++)
            row.Add("Item", new LayoutOverrides { MinWidth = 0, PreferredWidth = 100 }, new LayoutRect());
        _host.Frame();

        Assert.Equal(places, string.Join(' ', Items(row).Select(r => FormattableString.Invariant($"{Left(r):0.###}+{r.Size.X:0.###}"))));
    }

    [Fact]
    public void A_column_with_a_fitter_grows_with_what_is_shown_in_it()
    {
        var column = AddGroup(new ColumnLayout { Spacing = 5, Margins = new Margins(10) }, (100, 100));
        column.Add(new SizeFitter { Width = SizeFit.Preferred, Height = SizeFit.Preferred });
        AddItems(column, (100, 50), (90, 100), (100, 50));
        _host.Frame();
        Assert.Equal(new Vector2(120, 230), column.Rect.Size);

        column.Child(1).Active = false;
        column.Child(2).Rect.Size = (200, 70);
        _host.Frame();
        Assert.Equal(new Vector2(220, 145), column.Rect.Size);

        column.Child(0).DestroyNow();
        column.Rect.RebuildLayout();
        Assert.Equal(new Vector2(220, 90), column.Rect.Size);
    }

    [Fact]
    public void Groups_inside_groups_are_measured_from_within()
    {
        var column = AddGroup(new ColumnLayout { SetsWidths = true, SetsHeights = true }, (500, 500));
        var row = column.Add("Row", new RowLayout { Spacing = 10 }, new LayoutRect());
        AddItems(row, (100, 60), (100, 80));
        var last = column.Add("Last", new LayoutOverrides { PreferredWidth = 20, PreferredHeight = 20 }, new LayoutRect());
        _host.Frame();

        Assert.Equal(new Vector2(210, 80), row.Rect.Size);
        Assert.Equal(-90, last.Rect.AnchoredPosition.Y);
    }

    [Theory]
    [InlineData(0, "0,0 110,0 0,110 110,110 0,220")]
    [InlineData(3, "0,0 110,0 220,0 0,110 110,110")]
    public void A_grid_fills_row_by_row(int columns, string places)
    {
        var grid = AddGroup(new GridLayout { Spacing = (10, 10), Columns = columns }, (210, 500));
        AddItems(grid, (1, 1), (2, 2), (3, 3), (4, 4), (5, 5));
        _host.Frame();

        Assert.Equal(places, string.Join(' ', Items(grid).Select(r => $"{Left(r)},{-r.AnchoredPosition.Y - r.Size.Y / 2}")));
        Assert.All(Items(grid), r => Assert.Equal(new Vector2(100, 100), r.Size));
    }

    [Fact]
    public void What_stays_out_of_a_group_may_be_a_group_itself()
    {
        var column = AddGroup(new ColumnLayout(), (100, 100));
        AddItems(column, (100, 50));
        var layer = column.Add("Layer", LayoutRect.Fill(), new RowLayout(), new LayoutOverrides { IgnoresLayout = true });
        AddItems(layer, (30, 50), (30, 50));
        _host.Frame();

        Assert.Equal("0 30", Lefts(layer));
    }

    [Fact]
    public void Switched_off_a_group_leaves_things_where_they_are()
    {
        var row = AddGroup(new RowLayout(), (400, 100));
        AddItems(row, (100, 50), (100, 50));
        _host.Frame();

        row.Get<RowLayout>()!.Enabled = false;
        row.Child(0).Rect.AnchoredPosition = (300, 0);
        row.Child(1).Transform.MoveToBack();
        _host.Frame();
        Assert.Equal("100 250", Lefts(row));

        row.Get<RowLayout>()!.Enabled = true;
        _host.Frame();
        Assert.Equal("0 100", Lefts(row));
    }

    [Fact]
    public void An_own_group_that_fails_is_told_once_and_spares_the_others()
    {
        AddGroup(new BrokenLayout(), (100, 100));
        var row = AddGroup(new RowLayout(), (400, 100));
        AddItems(row, (100, 50), (100, 50));
        _host.Play(0.1f);

        Assert.Contains("oops", Assert.Single(_host.Errors));
        Assert.Equal("0 100", Lefts(row));
    }

    private SceneObject AddGroup(LayoutGroup group, Vector2 size) =>
        _canvas.Add(group.GetType().Name, group, LayoutRect.At(Alignment.TopLeft, size: size));

    private static void AddItems(SceneObject group, params Vector2[] sizes)
    {
        foreach (var size in sizes)
            group.Add("Item", new LayoutRect { Size = size });
    }

    private static IEnumerable<LayoutRect> Items(SceneObject group) => group.Transform.Children.Cast<LayoutRect>();

    private static float Left(LayoutRect rect) => rect.AnchoredPosition.X - rect.Size.X / 2;

    private static string Lefts(SceneObject group) => string.Join(' ', Items(group).Select(Left));

    private sealed class BrokenLayout : LayoutGroup
    {
        protected internal override void MeasureWidth() => throw new InvalidOperationException("oops");
        protected internal override void MeasureHeight() { }
        protected internal override void PlaceWidth() { }
        protected internal override void PlaceHeight() { }
    }
}
