using Playhouse.Games.Garage;

namespace Playhouse.Tests.Games.Garage;

public sealed class GarageListSpacingTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1.49f, 1)]
    [InlineData(1.5f, 2)]
    [InlineData(1.85f, 3)]
    public void A_row_is_spaced_by_the_width_of_the_picture(float aspect, float spacing)
    {
        _host.Root.Add("Camera", new Camera { Area = new Rect(0, 0, aspect * 1000, 1000) });

        var row = new RowLayout();
        _host.Root.Add("Canvas", new Canvas()).Add("Row", row, new GarageListSpacing { tall = 1, middle = 2, wide = 3 });

        Assert.Equal(spacing, row.Spacing);
    }
}
