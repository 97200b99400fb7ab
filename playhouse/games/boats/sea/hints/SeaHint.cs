using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Helps a child who can sail, while the boat rests at sea. All such hints share one hand, and take turns.</summary>
internal abstract class SeaHint<T> : Hints<T> where T : Component
{
    internal HintHand _hand = null!;
    internal SailHint _sailing = null!;

    /// <summary>Units a second: a faster boat would sail past.</summary>
    private const float Resting = 1;

    protected override bool CountsTouches => false;

    private protected static bool IsAtRest => BoatDrag.instance is { } boat && boat.rigid.Velocity.Length <= Resting;

    protected sealed override T? NextTarget()
    {
        if (!Island.IsSeaSeen)
        {
            // The picture still moves for a while after an island.
            ReportActivity();
            return null;
        }
        if (!_sailing.LetsOthersHelp || Finish.isFinish || BoatDrag.instance is not { isTouchable: true } boat)
            return null;
        // Another hint has it. While this one does, the boat may rock a little.
        if (Shown == null && (_hand.IsGesturing || !IsAtRest))
            return null;
        return Find(boat);
    }

    protected override void Hide() => _hand.Hide();

    /// <summary>What the hand is to show beside this boat: as long as that helps, the same as before.</summary>
    protected abstract T? Find(BoatDrag boat);
}
