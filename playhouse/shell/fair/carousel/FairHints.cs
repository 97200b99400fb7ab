using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>
/// The hand taps on the play button of the ride in the middle whenever no finger has come for a while. Once a visit it shows the sun
/// before, until the child has found what that does.
/// </summary>
internal sealed class FairHints : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Transform _sun = null!;

    /// <summary>Active until the sun has had its turn.</summary>
    internal SceneObject _sunIsNext = null!;

    protected override bool KnowsStep => !_sunIsNext.Active;

    protected override void OnWake()
    {
        _pause = 5;
        _maxDuration = 7;
    }

    /// <summary>
    /// None while the fair moves by itself or lies under a window, nor on a ride whose book is on its way: there a tap leads to the
    /// download.
    /// </summary>
    protected override Transform? NextTarget()
    {
        if (MainMenuController.instance is not { IsWaitingForChild: true })
            return null;
        if (_sunIsNext.Active)
            return _sun;
        return MainMenuManager.currentAttraction is { isInFocus: true, Store: not { ProductsList: [{ IsOnItsWay: true }, ..] } } ride
            ? ride.Get<AttractionTapBehavior>()!.playButton.Transform
            : null;
    }

    protected override void Show(Transform button) => _hand.Tap(button);

    protected override void Hide()
    {
        _hand.Hide();
        _sunIsNext.Active = false;
    }
}
