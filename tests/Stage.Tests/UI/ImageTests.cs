namespace Stage.Tests;

public sealed class ImageTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(24, "0-10 13-17 20-30")]
    [InlineData(30, "0-10 10-20 20-30")]
    [InlineData(90, "0-10 10-20 20-30")]
    public void Between_its_borders_a_picture_is_stretched_but_never_squeezed(float width, string columns)
    {
        var panel = new Sprite(new Texture(30, 1, new byte[120])) { Border = (10, 0, 10, 0) };
        _host.Root.Add("Canvas", new Canvas()).Add("Panel", new LayoutRect { Size = (width, 1) }, new Image { Sprite = panel });
        _host.Frame();

        var shown = _host.Host.Painter.Picture.Vertices.ToArray().Chunk(4)
            .Select(quad => $"{quad.Min(v => v.Uv.X) * 30:0}-{quad.Max(v => v.Uv.X) * 30:0}");
        Assert.Equal(columns, string.Join(' ', shown));
    }
}
