using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The hand taps the island in front. It stays away while its game or book is on its way: a tap opens nothing then.</summary>
internal sealed class MenuHint : Hints<Transform>
{
    internal HintHand _hand = null!;

    /// <summary>What the hand taps: a place, since the wheel brings ever other islands to it.</summary>
    internal Transform _front = null!;
    internal ArrivalCelebration[] _celebrations = [];

    protected override Transform? NextTarget() =>
        UIController.Instance is { HasActiveScreens: true }
        || Array.Exists(_celebrations, static celebration => celebration is { IsInFront: true, IsExpected: true }) ? null : _front;

    protected override void Show(Transform place) => _hand.Tap(place);

    protected override void Hide() => _hand.Hide();
}
