using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hand for tutorials that lead it themselves: it points at this object, wherever they move that.</summary>
public sealed class TutorialFinger : Component
{
    internal HintHand _hand = null!;

    public void Show(Action? onComplete = null)
    {
        var gesture = _hand.BeginGesture(Transform).FadeIn();
        if (onComplete != null)
            gesture.Call(onComplete);
    }

    public void Hide(Action? onComplete = null) => _hand.Hide().OnDone(onComplete);

    /// <summary>The hand taps until it is told otherwise.</summary>
    public void FingerClick() => _hand.fingerAnimator.Set("press");

    public void FingerDown() => _hand.PutDown();

    public void FingerUp() => _hand.Lift();

    /// <summary>The hand looks at once as it was first drawn.</summary>
    public void FingerReset() => _hand.fingerAnimator.Reset();
}
