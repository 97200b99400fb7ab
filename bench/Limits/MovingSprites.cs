using System.Diagnostics;
using Stage;

namespace Bench.Limits;

/// <summary>5,000 sprites that move under 500 parents: transforms, order and corners, without the graphics card.</summary>
internal sealed class MovingSprites
{
    private const int Parents = 500;
    private const int SpritesEach = 10;
    private const int WarmUpFrames = 200;
    private const int Frames = 600;

    public string Name => "5,000 moving sprites";

    /// <summary>Milliseconds a frame.</summary>
    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Scenes.Active.Root.Add("camera", new Camera());
        var moving = Build(Scenes.Active.Root);
        long start = 0;
        for (var frame = 0; frame < WarmUpFrames + Frames; frame++)
        {
            if (frame == WarmUpFrames)
                start = Stopwatch.GetTimestamp();
            for (var i = 0; i < moving.Count; i++)
                moving[i].LocalPosition = (i % 16 - 8, MathF.Sin(frame * 0.1f + i));
            host.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private static List<Transform> Build(SceneObject root)
    {
        var sprite = new Sprite(new Texture(64, 64, new byte[64 * 64 * 4]));
        var moving = new List<Transform>();
        for (var i = 0; i < Parents; i++)
        {
            var parent = root.Add("parent");
            moving.Add(parent.Transform);
            for (var k = 0; k < SpritesEach; k++)
                moving.Add(parent.Add("sprite", new SpriteRenderer { Sprite = sprite, Order = k }).Transform);
        }
        return moving;
    }
}
