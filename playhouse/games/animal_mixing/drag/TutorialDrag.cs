using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand that shows, again and again, how a thing is dragged.</summary>
internal sealed class TutorialDrag : SoleComponent<TutorialDrag>
{
    internal HintHand finger = null!;

    /// <summary>Where the hand comes from, counted from the thing.</summary>
    internal Vector2 beginOffset;

    /// <summary>Where in the world it drags to.</summary>
    internal Vector2 end;

    private const float Patience = 2;

    private Tween? _delayedStart;

    protected override void OnWake() => Publish();

    /// <summary>In place of a hint that waits or runs.</summary>
    public void PlayFingerAnimation(Transform target)
    {
        StopFingerTutorial();
        _delayedStart = Tweens.Call(Patience, () => Show(target.Position)).InRealTime().BoundTo(this);
    }

    public void StopFingerTutorial()
    {
        _delayedStart?.Kill();
        finger.Hide();
    }

    private void Show(Vector2 target) =>
        finger.BeginGesture(target + beginOffset).FadeIn().MoveTo(target, 0.5f).Down().Rest(0.5f).MoveTo(end, 1.5f).Up().FadeOut().Repeat();
}
