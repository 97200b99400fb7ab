namespace Bench.Limits;

/// <summary>A tap on the photo button of the coloring book.</summary>
internal sealed class TakenPhoto : ILimit
{
    public string Name => "the frame that takes a photo of a painting";
    public double Max => 20;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = new DrawingScene { LongestFrame = 0 };
        scene.Tap("Photo");
        return scene.LongestFrame;
    }
}
