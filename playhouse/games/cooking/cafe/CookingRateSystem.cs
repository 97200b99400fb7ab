using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>Counts the visit for the rating, and tells when grown-ups may be asked for one.</summary>
public sealed class CookingRateSystem : Component
{
    internal float _beforeIncrementDelay = 0.3f;
    internal float _beforeDispatchDelay = 0.2f;

    private Tween? _delayTween;

    public void IncrementGameSession() => Tweens.Call(_beforeIncrementDelay, static () => RateUs.Instance?.EnterGame()).InRealTime();

    /// <summary>Offers the rating after a delay. A new call within the delay starts it anew.</summary>
    public void DispatchRate()
    {
        KillTween();
        _delayTween = Tweens.Call(_beforeDispatchDelay, Signals.Get<RateShowSceneSignals>().Dispatch).InRealTime().BoundTo(this);
    }

    public void KillTween() => _delayTween?.Kill();
}
