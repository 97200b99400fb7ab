/*
 * Times frames while 500 objects keep four endless tweens each going, the last of them a bare
 * value with an empty callback.
 */
using Stage;

namespace Bench.Limits;

/// <summary>Endless tweens of every kind, on objects that nobody sees.</summary>
internal sealed class RunningTweens : ILimit
{
    private const int Tweens = 2000;

    /// <summary>
    /// The number is written out here, so it has to change together with Tweens.
    /// </summary>
    public string Name => "2,000 running tweens";
    public double Max => 0.6;
    public string Unit => "ms a frame";

    public double Measure() => FrameTimer.Measure(root =>
    {
        for (var i = 0; i < Tweens / 4; i++)
        {
            var thing = root.Add("Thing").Transform;
            thing.MoveLocalTo((1, 2), 1).Endless(Loop.BackAndForth);
            thing.ScaleTo(2, 1.3f).Endless(Loop.BackAndForth).Ease(Ease.OutBack);
            thing.TurnBy(360, 2).Endless();
            Stage.Tweens.Between(0, 1, 0.7f, static _ => { }).Endless();
        }
    });
}
