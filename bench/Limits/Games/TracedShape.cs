using Playhouse.Games.MagicSchool;
using Stage;

namespace Bench.Limits;

/// <summary>The longest step that a finger may make along a shape of the wands, and the way of its line to the graphics card.</summary>
internal sealed class TracedShape : ILimit
{
    private const int Size = 900;

    /// <summary>Radius of the circle that is traced, in units. The picture has room for its line too.</summary>
    private const float Radius = 4;

    /// <summary>A unit, as a share of the path.</summary>
    private const float Step = 1 / (2 * MathF.PI * Radius);
    private const int WarmUpSteps = 50;
    private const int Steps = 150;

    public string Name => "a step along a shape of the wands";
    public double Max => 1.5;
    public string Unit => "ms";

    public double Measure()
    {
        using var timer = new PaintingTimer(Size, Size, isOpaque: false);
        timer.Painting.Fill(default);
        var path = new CurvedPath { Points = [(0, Radius), (Radius, 0), (0, -Radius), (-Radius, 0)], IsClosed = true };
        var drawer = new LineDrawer();
        Scenes.Active.Root.Add("Shape", new MeshRenderer(), new MeshCollider(), path, drawer);
        drawer.CreateDrawingArea(timer.Painting, SoftBrush.Make(), new Color32(90, 90, 200));
        drawer.StartDrag(ScreenAt(path, 0));

        var spent = 0.0;
        for (var step = 1; step <= WarmUpSteps + Steps; step++)
        {
            var place = ScreenAt(path, step * Step);
            var time = timer.Measure(() =>
            {
                drawer.ProcessDrag(place, path);
                drawer.UpdateClearPixels();
                drawer.UpdateTexture();
            });
            if (step > WarmUpSteps)
                spent += time;
        }
        return spent / Steps;
    }

    private static Vector2 ScreenAt(CurvedPath path, float share) => Camera.Main!.ToScreen(path.At(share, PathEnd.Loop));
}
