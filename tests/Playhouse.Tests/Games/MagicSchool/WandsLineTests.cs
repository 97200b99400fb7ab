using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class WandsLineTests : IDisposable
{
    private static readonly Color32 _ink = new(200, 100, 50);

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0.2f, 0.6f, 0.5f, 0.4f)]
    [InlineData(0.96f, 0.02f, 0.5f, 0.99f)]
    [InlineData(0.96f, 0.02f, 1, 0.02f)]
    [InlineData(0.02f, 0.96f, 0.5f, 0.99f)]
    [InlineData(0.04f, 0.98f, 0.5f, 0.01f)]
    public void Between_two_times_lies_the_short_way(float start, float end, float share, float time) =>
        Assert.Equal(time, LineDrawer.Lerp(start, end, share, epsilon: 0.1f), 0.0001f);

    [Theory]
    [InlineData(new[] { 0.1f, 0.3f, 0.5f }, 0.4f)]
    [InlineData(new[] { 0.1f, 0.5f, 0.2f, 0.4f }, 0.4f)]
    [InlineData(new[] { 0.9f, 0.98f, 0.1f, 0.2f }, 0.3f)]
    [InlineData(new[] { 0.2f, 0.1f, 0.98f, 0.9f }, 0.3f)]
    [InlineData(new[] { 0.3f, 0.6f, 0.9f, 0.2f, 0.3f }, 1f)]
    [InlineData(new[] { 0.3f, 0.6f, 0.9f, 0.24f }, 0.94f)]
    public void What_is_drawn_counts_once_also_across_the_seam(float[] stroke, float share)
    {
        var coverage = new PathCoverage { LineRadiusTime = 0.015f };
        for (var lap = 0; lap < 2; lap++)
        {
            coverage.BeginStroke(stroke[0]);
            foreach (var time in stroke[1..])
                coverage.GoOn(time);
            coverage.EndStroke();
        }
        Assert.Equal(share, coverage.GetDrawedLineLength(), 0.0001f);
        Assert.Equal(share, coverage.GetDrawedLineLength(), 0.0001f);
    }

    [Fact]
    public void A_stamp_takes_the_color_by_its_alpha_and_only_what_was_kept_stays()
    {
        var picture = new Bitmap(8, 4);
        var brush = new Bitmap(3, 1);
        (brush[0, 0], brush[1, 0]) = (new Color32(9, 9, 9), new Color32(9, 9, 9, 100));
        var drawer = new LineDrawer();
        _host.Root.Add("Picture", new MeshRenderer(), new MeshCollider(), drawer);
        drawer.CreateDrawingArea(picture, brush, _ink);

        drawer.DrawBrush(1, 1);
        drawer.DrawBrush(0, 3);
        _host.Frame();
        Assert.Equal([_ink, new Color32(80, 40, 20, 100), default], [picture[0, 1], picture[1, 1], picture[2, 1]]);
        Assert.Equal([new Color32(80, 40, 20, 100), default, default], [picture[0, 3], picture[1, 3], picture[7, 2]]);

        drawer.UpdateClearPixels();
        drawer.DrawBrush(1, 1);
        drawer.DrawLine((1, 0), (7, 0));
        _host.Frame();
        Assert.Equal((_ink, (byte)128), (picture[6, 0], picture[1, 1].R));
        Assert.Equal([3, 6], Enumerable.Range(0, 8).Where(x => picture[x, 0] == _ink));

        drawer.Clear();
        Assert.Equal((default, (byte)80, _ink), (picture[6, 0], picture[1, 1].R, picture[0, 1]));
        drawer.DestroyTexture();
        Assert.True(picture.IsGone);
    }

    [Fact]
    public void Each_shape_is_drawn_once()
    {
        var random = new RandomIndex(3);
        int[] drawn = [random.GetRandomIndex(), random.GetRandomIndex(), random.GetRandomIndex()];
        Assert.Equal([0, 1, 2], drawn.Order());
        Assert.Equal(-1, random.GetRandomIndex());
    }
}
