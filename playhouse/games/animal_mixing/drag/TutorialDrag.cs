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

    protected override void OnWake() => Publish();

    /// <summary>Shows the hand at this thing at once, and wherever that goes. An earlier hint ends.</summary>
    public void PlayFingerAnimation(HandTarget thing) =>
        finger.BeginGesture(thing.Shifted(beginOffset * Screen.PixelsPerUnit)).FadeIn().MoveTo(thing, 0.5f)
            .Down().Rest(0.5f).MoveTo(end, 1.5f).Up().FadeOut().Repeat();

    public void StopFingerTutorial() => finger.Hide();
}
