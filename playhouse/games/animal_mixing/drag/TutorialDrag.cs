using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand that shows, again and again, how a thing is dragged.</summary>
internal sealed class TutorialDrag : SoleComponent<TutorialDrag>
{
    internal HintHand finger = null!;

    /// <summary>Start of the hand's way, as an offset from the thing.</summary>
    internal Vector2 beginOffset;

    /// <summary>Place in the world to which the hand drags the thing.</summary>
    internal Vector2 end;

    /// <summary>Seconds before the hand comes. 0 where it is only called when a child has rested long enough.</summary>
    internal float _delay = 2;

    private Tween? _delayedStart;

    protected override void OnWake() => Publish();

    /// <summary>Shows the hand at this thing after a pause, and cancels an earlier hint.</summary>
    public void PlayFingerAnimation(Transform target)
    {
        StopFingerTutorial();
        _delayedStart = Tweens.Call(_delay, () => Show(target.Position)).InRealTime().BoundTo(this);
    }

    public void StopFingerTutorial()
    {
        _delayedStart?.Kill();
        finger.Hide();
    }

    private void Show(Vector2 target) =>
        finger.BeginGesture(target + beginOffset).FadeIn().MoveTo(target, 0.5f).Down().Rest(0.5f).MoveTo(end, 1.5f).Up().FadeOut().Repeat();
}
