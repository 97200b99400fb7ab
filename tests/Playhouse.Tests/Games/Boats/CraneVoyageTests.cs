using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The child finds the harbor crane on its way, sends a ship off, and sails on.</summary>
public sealed class CraneVoyageTests : GameTests
{
    [Fact]
    public void By_pointer_alone_from_the_sea_to_the_feast_and_back()
    {
        Open(BoatScenes.Sea);
        PlayUntil(static () => BoatDrag.instance is { isTouchable: true });
        var boat = BoatDrag.instance!;
        var island = Scenes.FindAll<Island>(Search.All).First(static island => island.SceneObject.Name.Contains("crane"));
        boat.Transform.Position = (island.Transform.Position.X, boat.yPosition);
        PlayUntil(static () => Scenes.Find("button-visit") != null);
        for (var visit = 0; visit < 2; visit++)
        {
            Running.Tap("button-visit");
            PlayUntil(() => Island.opened == island && !Island.IsChanging);
            Running.Play(1);
            Assert.False(Hero.instance!.SceneObject.ActiveInTree);

            var (hook, ship) = (Scenes.Find<Hook>()!, Scenes.Find<ShipContainer>()!);
            Running.Tap(On(0.4f, 1.5f));
            PlayUntil(() => hook.hasBlock);
            Running.Tap(On(6, 2));
            PlayUntil(() => hook.blocksContainer.CountOnShip() == 1 && !hook.hasBlock);
            Running.Play(1);
            Running.Drag(On(5, 0.5f), On(7, 0.5f));
            PlayUntil(() => ship.isShipSail);
            PlayUntil(() => !ship.isShipSail);
            Assert.Equal(0, hook.blocksContainer.CountOnShip());
            PlayUntil(IsLedOn, seconds: 10);

            Running.Tap("button-sail-on");
            PlayUntil(static () => Island.opened == null && !Island.IsChanging);
            Running.Play(1);
            Assert.True(Hero.instance!.SceneObject.ActiveInTree);
        }
        var x = boat.Transform.Position.X;
        Running.Press((1800, 500));
        PlayUntil(() => boat.Transform.Position.X > x + 5);
        AssertNothingFailed();

        static bool IsLedOn() => ((HandTarget)Scenes.Find("button-sail-on")!).OnScreen is { } button
            && Scenes.FindAll<HintHand>().Exists(hand => hand.Alpha > 0.9f && Vector2.Distance(hand.Position, button) < 80);

        Place On(float x, float y) => At((Vector2)island.Transform.Position + (x, y));
    }
}
