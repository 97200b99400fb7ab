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
        SailOut("Sailboat");
        Running.Press((1640, 420));
        Running.Play(3);
        Running.Release();
        Boat.rigid.Velocity = default;
        Boat.rigid.Position = (Scenes.FindAll<Island>(Search.All).Min(island => island.Transform.Position.X) - 2, Boat.yPosition);

        PlayUntil(() => Hand.IsGesturing);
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
    public void The_hand_that_had_the_child_tap_the_helm_goes_on_to_the_button_of_the_island_where_the_boat_stops()
    {
        SailOut("Sailboat");
        Boat.rigid.Position = (Scenes.FindAll<Island>(Search.All).Min(island => island.Transform.Position.X) - 22, Boat.yPosition);
        PlayUntil(() => Hand.Alpha == 1);
        Running.Tap(SailButton.Place);
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Boat.StopBoatMove();
        var button = Scenes.Find("button-visit")!.Rect;
        PlayUntil(() => Hand.Alpha == 1 && Vector2.Distance(Hand.Position, button.WorldBounds.Center) < 60, seconds: 8);
        PlayUntil(() => Hand.Alpha == 1 && Vector2.Distance(Hand.Position, SailButton.Place) < 1, seconds: 30);
    }
}
