/*
 * Gives the mean time of a frame in which twelve shapes fly about a walled field. Measure first
 * runs frames until art and sounds are loaded, then has Fill build the camera, pools, walls, field
 * and shapes. Five seconds of play pass before 600 frames are timed, so loading and building don't
 * count.
 */
using System.Diagnostics;
using Playhouse;
using Playhouse.Games.Shapes;
using Stage;

namespace Bench.Limits;

/// <summary>Shapes with faces and trails drift through a field, and turn round at its walls.</summary>
internal sealed class FlyingShapes : ILimit
{
    private const int Shapes = 12;
    private const float WarmUp = 5;
    private const int Frames = 600;

    public string Name => $"a frame with {Shapes} flying shapes and their trails";
    public double Max => 1;
    public string Unit => "ms";

    public double Measure()
    {
        // The fixed seed gives each round the same start for its random numbers.
        using var host = new Host(new HostOptions { Seed = 1 });
        Layers.Define();
        var (art, sounds) = (Content.Load("shapes/pieces"), Content.LoadPacks("shared"));
        while (!art.Done || !sounds.Done)
            host.Frame();
        Fill(Scenes.Active.Root);
        host.Play(WarmUp);

        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private static void Fill(SceneObject root)
    {
        var camera = new Camera();
        root.Add("Camera", camera);
        var (shapes, _, trails) = root.AddPools();
        var field = new GameField { mShapePool = shapes, mTrails = trails, mShapeSpeeds = ShapeTables.Speeds, _corner = root.AddWalls(camera) };
        root.Add("Field", field);
        // The anchors are updated once the field is in the scene and before it creates its first
        // shape.
        field.UpdateAnchorPositions();
        for (var i = 0; i < Shapes; i++)
        {
            // Forms repeat when their table runs out, and directions after eight: shape 9 gets the
            // same direction as shape 1.
            var shape = field.CreateShape(new ShapeEntity
            {
                FormId = PieceTemplates.Forms[i % PieceTemplates.Forms.Length],
                SpeedId = 75,
                Direction = EntityDirection.Up + i % 8,
            })!;
            // Flight begins only when the shape's AppearEvent fires, which the warm-up leaves time
            // for.
            shape.AppearEvent.Add(static shape => shape.Fly());
        }
    }
}
