using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The hand taps on the play button of the ride in the middle whenever no finger has come for a while.</summary>
internal sealed class FairHints : Hints<Transform>
{
    internal HintHand _hand = null!;

    protected override void OnWake()
    {
        _newcomerPause = 5;
        _longest = 7;
    }

    /// <summary>None while the fair moves by itself, or while it shows the sun.</summary>
    protected override Transform? NextToTouch() =>
        MainMenuController.instance is { IsWaitingForChild: true } && MainMenuManager.currentAttraction is { isInFocus: true } ride
            ? ride.Get<AttractionTapBehavior>()!.playButton.Transform
            : null;

    protected override void Show(Transform button) => _hand.Tap(button);

    protected override void Hide() => _hand.Hide();
}
