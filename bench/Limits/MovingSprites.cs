/*
 * Times frames in which 5,500 transforms get a new place: 500 parents and the 10 sprites under
 * each. Build hangs them all below the root that FrameTimer hands over and returns them in one
 * list, which the action for each frame walks through.
 */
using Stage;

namespace Bench.Limits;

/// <summary>Sprites that move under parents that move: transforms, order and corners.</summary>
internal sealed class MovingSprites : ILimit
{
    private const int Parents = 500;
    private const int SpritesEach = 10;

    public string Name => "5,000 sprites moving under 500 parents";
    public double Max => 4;
    public string Unit => "ms a frame";

    public double Measure() => FrameTimer.Measure(root =>
    {
        var moving = Build(root);
        return frame =>
        {
            // x depends on the index alone, from -8 to 7; the sine changes y with the frame.
            for (var i = 0; i < moving.Count; i++)
                moving[i].LocalPosition = (i % 16 - 8, MathF.Sin(frame * 0.1f + i));
        };
    });

    private static List<Transform> Build(SceneObject root)
    {
        var sprite = new Sprite(new Texture(64, 64, new byte[64 * 64 * 4]));
        var moving = new List<Transform>();
        for (var i = 0; i < Parents; i++)
        {
            var parent = root.Add("Parent");
            moving.Add(parent.Transform);
            for (var k = 0; k < SpritesEach; k++)
                moving.Add(parent.Add("Sprite", new SpriteRenderer { Sprite = sprite, Order = k }).Transform);
        }
        return moving;
    }
}
