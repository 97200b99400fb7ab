/*
 * Longest frame in the 3.2 seconds after a drag; LongestFrame is cleared after the drag, so the
 * stroke itself doesn't count.
 */
namespace Bench.Limits;

/// <summary>A child rests, and the page is saved.</summary>
internal sealed class SavedPainting : ILimit
{
    public string Name => "the frame that starts to save a painting";
    public double Max => 20;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = new DrawingScene();
        scene.Drag((400, 300), (1400, 400));
        scene.LongestFrame = 0;
        scene.Play(3.2f);
        return scene.LongestFrame;
    }
}
