/*
 * Counts the bytes that the main loop's thread allocates per frame while 100 busy objects run,
 * after a warm-up of 300 frames.
 */
using Stage;

namespace Bench.Limits;

/// <summary>A lively scene at rest: figures, tweens, colliders, coroutines and delays, all of them running.</summary>
internal sealed class SteadyGarbage : ILimit
{
    public string Name => "garbage of a steady frame";
    /// <summary>
    /// One allocation in the 600 counted frames is enough to miss this: 24 bytes make 0.04 a frame,
    /// which is above 0.
    /// </summary>
    public double Max => 0;
    public string Unit => "bytes";

    public double Measure() => FrameTimer.MeasureGarbage(root =>
    {
        var sprite = FrameTimer.MakeSprite();
        for (var i = 0; i < 100; i++)
        {
            // Ten columns and ten rows, from -5 to 4 each way: i = 37 stands at (2, -2).
            var thing = root.Add("Thing", at: (i % 10 - 5, i / 10 - 5), new SpriteRenderer { Sprite = sprite }, new BoxCollider(),
                new Walker());
            thing.Add("head", new SpriteRenderer { Sprite = sprite });
            thing.Add(new ClipPlayer { First = Movements.Idle });
            thing.Transform.ScaleTo(1.2f, 1).Endless(Loop.BackAndForth);
        }
    });

    private sealed class Walker : Component
    {
        protected internal override void OnStart() => StartCoroutine(Walk());

        protected internal override void OnFrame() => Transform.Angle += Clock.FrameTime;

        /// <summary>
        /// The loop has no end, so one iterator serves for the whole run.
        /// </summary>
        private static IEnumerator<Wait> Walk()
        {
            while (true)
                yield return Wait.NextFrame;
        }
    }
}
