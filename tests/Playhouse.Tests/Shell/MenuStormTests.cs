using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

[Collection(nameof(MeadowTests))]
public sealed class MenuStormTests
{
    [Fact]
    public void After_any_storm_the_back_key_finds_a_menu_that_rests_on_an_island_and_turns()
    {
        using var show = new Show("Menu");
        for (var seed = 1; seed <= 12; seed++)
        {
            show.Storm(60, seed);
            show.Play(3.5f);
            for (var press = 0; press < 4 && (Scenes.Active.Name != "Menu" || !Scenes.Find<ScreenController>()!.IsClear); press++)
            {
                show.Back();
                show.Play(1.2f);
            }

            var before = InFront();
            show.Drag((1200, 900), (800, 900));
            show.Play(3);
            Assert.NotEqual(before, InFront());
            Assert.Equal((5, false), (Camera.Main!.Size, UIController.Instance!.HasActiveScreens));
        }
        Assert.Empty(show.Errors);
    }

    private static SceneObject InFront() => Assert.Single(Scenes.Find<MenuScroll>()!._platformObjects,
        island => MathF.Abs(Calc.AngleBetween(0, island.Transform.Angles.Z)) < 0.01f && island.Get<MenuContentView>()!.CanTap);
}
