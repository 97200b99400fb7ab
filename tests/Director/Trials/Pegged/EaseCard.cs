using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Pegged;

/// <summary>A toy rides the curve of an ease, there and back: evenly to the side, and upwards by the ease.</summary>
internal sealed class EaseCard : Component
{
    public static readonly Rect Plot = new(-0.52f, -1.5f, 1.04f, 0.8f);

    private const float RideTime = 2;

    internal TweenUI.EaseType _ease;
    internal Transform _toy = null!;

    protected internal override void OnStart() => Ride();

    protected internal override void OnDestroy() => TweenUI.Stop(_toy);

    /// <summary>The card swings on its peg, and its toy begins anew.</summary>
    public void Nudge()
    {
        TweenUI.Rotate(this, 1.2f).FromZ(12).ToZ(0).Ease(TweenUI.EaseType.easeOutElastic).Start();
        Ride();
    }

    private void Ride()
    {
        TweenUI.Move(_toy, RideTime).FromX(Plot.X).ToX(Plot.Right).Ease(TweenUI.EaseType.linear).Loop.PingPong.Start();
        TweenUI.Move(_toy, RideTime).FromY(Plot.Y).ToY(Plot.Top).Ease(_ease).Loop.PingPong.Start();
    }
}
