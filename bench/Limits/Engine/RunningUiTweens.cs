/*
 * Times frames while TweenUI keeps 500 objects moving, scaling and rotating, and runs a looped
 * value beside each of them.
 */
using Playhouse.Gameplay;

namespace Bench.Limits;

/// <summary>Endless tweens of every kind that books and the interface use.</summary>
internal sealed class RunningUiTweens : ILimit
{
    private const int Tweens = 2000;

    public string Name => "2,000 running tweens of the interface";
    public double Max => 0.6;
    public string Unit => "ms a frame";

    public double Measure() => FrameTimer.Measure(root =>
    {
        // One pass starts four tweens, so 2000 / 4 = 500 passes make up the full count. Another
        // tween in the body needs another divisor.
        for (var i = 0; i < Tweens / 4; i++)
        {
            var thing = root.Add("Thing");
            TweenUI.Move(thing).To(1, 2).Loop.PingPong.Start();
            TweenUI.Scale(thing, 1.3f).To(2, 2).Loop.PingPong.Ease(TweenUI.EaseType.easeOutBack).Start();
            TweenUI.Rotate(thing, 2).DisableAngleFixing.ToZ(360).Loop.Start();
            TweenUI.Value(0.7f).OnUpdate(static _ => { }).Loop.Start();
        }
    });
}
