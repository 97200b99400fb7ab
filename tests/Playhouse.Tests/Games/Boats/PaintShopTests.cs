using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The island that leads to the boathouse.</summary>
public sealed class PaintShopTests : GameTests
{
    [Fact]
    public void A_tap_on_the_paint_shop_takes_boat_and_raccoon_to_the_boathouse()
    {
        Open(BoatScenes.Sea);
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        var (boat, hero) = (BoatDrag.instance!, Hero.instance);
        var shop = Scenes.Find("Island paint(copy)")!;
        boat.rigid.Position = (shop.Transform.Position.X + 4, boat.yPosition);
        PlayUntil(() => Scenes.Find("button-paint-boat") is { ActiveInTree: true });
        Running.Play(1);

        Running.Tap(At((Vector2)shop.Transform.Position + (1, 2)));
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Running.Play(1);
        Assert.Same(boat, BoatData.instance!.CurrentBoatDrag);
        Assert.Same(hero, Hero.instance);
        AssertNothingFailed();
    }
}
