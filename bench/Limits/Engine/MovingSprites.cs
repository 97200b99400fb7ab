/*
 * Builds 500 parents with ten sprites each for FrameTimer to measure. One Mover on the root sets
 * the parents' positions every frame, and the sprites are never touched themselves: they move
 * because their parents do.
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
        var sprite = FrameTimer.MakeSprite();
        var mover = new Mover();
        root.Add(mover);
        for (var i = 0; i < Parents; i++)
        {
            var parent = root.Add("Parent");
            mover.Moving.Add(parent.Transform);
            for (var k = 0; k < SpritesEach; k++)
                parent.Add("Sprite", new SpriteRenderer { Sprite = sprite, Order = k });
        }
    });

    private sealed class Mover : Component
    {
        public List<Transform> Moving { get; } = [];

        protected internal override void OnFrame()
        {
            // Places follow from the frame count alone, so every run moves alike. Parents stand in
            // 16 columns from -8 to 7, and adding i shifts the wave so that neighbors differ in
            // height.
            for (var i = 0; i < Moving.Count; i++)
                Moving[i].LocalPosition = (i % 16 - 8, MathF.Sin(Clock.FrameCount * 0.1f + i));
        }
    }
}
