namespace Stage.Tests;

public sealed class FigureFrameTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_figure_stands_in_the_middle_of_its_frame_as_large_as_fits()
    {
        var data = new FigureData([new FigurePart("star", -1, default, null)]) { Size = (200, 100) };
        var canvas = _host.Root.Add("Canvas", new Canvas());

        var frame = canvas.Add("Star", LayoutRect.At(Alignment.TopLeft, (10, -10)), new FigureFrame { Figure = Figure.Make(data) });
        var copy = frame.Copy();
        copy.Rect.Size = (100, 100);

        Assert.Equal((200, 100), frame.Rect.Size);
        Assert.Equal((110, 1020), frame.Child(0).Transform.Position);
        Assert.Equal(100, frame.Child(0).Transform.Scale.X);
        Assert.Equal((60, 1020), copy.Child(0).Transform.Position);
        Assert.Equal(50, copy.Child(0).Transform.Scale.X);
        Assert.Single(copy.Transform.Children);
    }
}
