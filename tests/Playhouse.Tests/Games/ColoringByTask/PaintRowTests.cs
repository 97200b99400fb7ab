using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PaintRowTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_row_spreads_from_where_it_is_and_goes_back_to_its_first_spacing()
    {
        var completed = 0;
        var row = _host.Root.Add("Row", new Canvas()).Add(new RowLayout { Spacing = 10 });
        var changer = row.SceneObject.Add(new LayoutGroupSpaceChanger
        {
            _layoutGroup = row,
            _layoutSpaceData = new LayoutSpaceData { Scale = 50, Duration = 1 },
        });
        changer._onScaleComplete.Add(() => completed++);

        changer.SetScale();
        _host.Play(0.5f);
        Assert.Equal(30, row.Spacing, 1f);
        changer.ChangeLayoutSpace(new LayoutSpaceData { Scale = 20, Duration = 0.2f, IsRelative = true });
        _host.Play(1);
        Assert.Equal(50, row.Spacing, 1f);
        Assert.Equal(1, completed);

        changer.SetScale();
        changer.ResetToDefault();
        _host.Play(1);
        Assert.Equal((10, 1), (row.Spacing, completed));
    }

    [Fact]
    public void Paints_pop_in_group_after_group_and_a_second_start_begins_anew()
    {
        var data = new ScaleData { _scales = [(1, 1)], _duration = 0.01f };
        BounceScaler[] paints = [.. "abcd".Select(name => _host.Root.Add(name.ToString()).Add(new BounceScaler { _scaleData = data }))];
        var show = _host.Root.Add("Paints").Add(new PaintButtonsShowVisualizations
        {
            _bounceScalerGroups = [new(paints[0], paints[1]), new(paints[2]), new(paints[3])],
            _duration = 0.3f,
        });

        show.StartBounce();
        Assert.Equal("", Shown());
        foreach (var shown in (string[])["", "ab", "abc"])
        {
            _host.Play(0.25f);
            Assert.Equal(shown, Shown());
            _host.Play(0.05f);
        }
        _host.Play(0.1f);
        Assert.Equal("abcd", Shown());

        show.StartBounce();
        _host.Play(0.2f);
        show.StartBounce();
        _host.Play(0.2f);
        Assert.Equal("", Shown());
        paints[0].SceneObject.Destroy();
        _host.Play(0.2f);
        Assert.Equal("b", Shown());
        show.SceneObject.Destroy();
        _host.Play(1);
        Assert.Equal("b", Shown());
        Assert.Empty(_host.Entries);

        string Shown() => string.Concat(paints
            .Where(paint => !paint.IsGone && paint.Transform.Scale.X > 0.9f)
            .Select(paint => paint.SceneObject.Name));
    }
}
