/*
 * Brings the Sailboat to the leftmost island and watches the hint hand there. The hand's place is
 * compared with the middle of the visit button or with the helm, and its Alpha or IsGesturing
 * tells whether it is shown. SailToFirstIsland must run before anything is asked of the button,
 * and the boat and SailOut come from SailingTests.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The hand that shows how an island is opened.</summary>
public sealed class VisitHintTests : SailingTests
{
    private static bool IsInvitedOn => Scenes.Find<StartButtonBoats>()!.startButton.Active;

    private static HintHand Hand => Scenes.Find<VisitHint>()!._hand;

    [Fact]
    public void A_child_who_rests_at_an_island_is_shown_its_button_and_is_invited_on_after_a_touch_elsewhere()
    {
        SailToFirstIsland();
        PlayUntil(() => Hand.IsGesturing);
        // The hand must still be at it after six more seconds, and the start button must not have
        // come in the meantime.
        Running.Play(6);
        Assert.True(Hand.IsGesturing);
        Assert.InRange(Vector2.Distance(Hand.Position, ((LayoutRect)Scenes.Find("button-visit")!.Transform).WorldBounds.Center), 0, 60);
        Assert.False(IsInvitedOn);

        Running.Tap((500, 120));
        PlayUntil(() => IsInvitedOn);
        Assert.False(Hand.IsGesturing);
        Running.Tap("button-visit");
        PlayUntil(() => Island.opened != null);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_rests_after_taps_on_the_boat_is_shown_the_island_and_can_try_that_without_another_hand()
    {
        SailToFirstIsland();
        for (var tap = 0; tap < 4; tap++)
        {
            Running.Tap(At(Boat.Transform.Position));
            Running.Play(0.3f);
        }
        PlayUntil(() => Hand.Alpha == 1);
        Assert.InRange(Vector2.Distance(Hand.Position, Scenes.Find("button-visit")!.Rect.WorldBounds.Center), 0, 60);

        // The finger is held, not lifted, and the hand must be gone while it is down.
        Running.Press((500, 120));
        Running.Play(2);
        Assert.Equal(0, Hand.Alpha);
    }

    [Fact]
    public void The_hand_that_had_the_child_tap_the_helm_goes_on_to_the_button_of_the_island_where_the_boat_stops()
    {
        SailOut("Sailboat");
        // 22 units before the island the visit button is not there yet, so the hand first shows
        // the helm.
        Boat.rigid.Position = (Scenes.FindAll<Island>(Search.All).Min(island => island.Transform.Position.X) - 22, Boat.yPosition);
        PlayUntil(() => Hand.Alpha == 1);
        Running.Tap(SailButton.Place);
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Boat.StopBoatMove();
        var button = Scenes.Find("button-visit")!.Rect;
        PlayUntil(() => Hand.Alpha == 1 && Vector2.Distance(Hand.Position, button.WorldBounds.Center) < 60, seconds: 8);
        // The hand does not stay at the island's button but comes back to the helm within 30 s.
        PlayUntil(() => Hand.Alpha == 1 && Vector2.Distance(Hand.Position, SailButton.Place) < 1, seconds: 30);
    }

    /// <summary>
    /// Holds the helm for 3 s, then stops the boat and sets it 2 units before the leftmost island.
    /// Without the zeroed speed it would drift on.
    /// </summary>
    private void SailToFirstIsland()
    {
        SailOut("Sailboat");
        Running.Press(SailButton.Place);
        Running.Play(3);
        Running.Release();
        Boat.rigid.Velocity = default;
        Boat.rigid.Position = (Scenes.FindAll<Island>(Search.All).Min(island => island.Transform.Position.X) - 2, Boat.yPosition);
    }
}
