using Director;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The boathouse: how boats stand in it, and the ways in and out.</summary>
public sealed class BoathouseTests : GameTests
{
    public static TheoryData<string> Boats => SeaRig.Boats;

    [Theory]
    [MemberData(nameof(Boats))]
    public void The_boat_stands_on_its_cradle_and_no_tool_hides_any_of_it(string boat)
    {
        Open(GlobalSceneManager.Menu);
        EnterWith(boat);

        var hull = BoatData.instance!.CurrentBoatView!.BodySprite.WorldBounds;
        Assert.Equal(Slipway.Middle, hull.Center.X, 0.05f);
        Assert.InRange(hull.Size.X, 5.4f, 8.1f);
        var board = Scenes.Find("Board")!.Get<SpriteRenderer>()!.WorldBounds;
        foreach (var part in BoatData.instance.CurrentBoatView.SceneObject.GetAllBelow<SpriteRenderer>())
        {
            // The corners of sails and hats are free.
            var (name, bounds) = (part.SceneObject.Name, part.WorldBounds);
            Assert.True(bounds.Max.Y < board.Min.Y || bounds.Center.X < board.Min.X, $"{board} hides the top of {name} at {bounds}");
            Assert.True(bounds.Center.Y < board.Min.Y || bounds.Max.X < board.Min.X, $"{board} hides the side of {name} at {bounds}");
            Assert.True(bounds.Max.Y < 5.4f, $"{name} is cut off at {bounds}");
        }
        var face = Rect.Around(Hero.instance!.Transform.Position, (1.3f, 0.8f));
        foreach (var tool in PaintDepartment.Instance!.SceneObject.GetAllBelow<BoxCollider>())
        {
            var bounds = tool.WorldBounds;
            var area = new Rect(bounds.Min.X, bounds.Min.Y, bounds.Size.X, bounds.Size.Y);
            Assert.False(area.Overlaps(face), $"{tool.SceneObject.Name} hides the face");
            Assert.False(bounds.Min.Y < hull.Max.Y && bounds.Max.Y > hull.Min.Y, $"{tool.SceneObject.Name} is before the hull");
        }
        Running.Tap(At((Vector2)Hero.instance.Transform.Position));
        Assert.Contains(Hero.instance.heroAnimation.Current.StateName, (string[])["Cough", "Sneeze"]);
        AssertNothingFailed();
    }

    [Fact]
    public void What_to_do_with_stickers_is_said_once_they_have_come_and_made_their_noise()
    {
        Open(BoatScenes.Boathouse);
        var narrator = Scenes.Find<Narrator>()!;
        Running.Play(0.5f);
        PlayUntil(() => !narrator.IsSpeaking);

        Running.Tap("Next");
        PlayUntil(() => narrator.IsSpeaking);
        Assert.False(GarageNavigation.instance!.IsMoving);
        Assert.Equal(1, GarageNavigation.instance.CurrentDepartmentIndex);
    }

    [Fact]
    public void Left_in_the_middle_of_a_wash_or_a_step_nothing_stays() => AssertLeavesNothing(BoatScenes.Boathouse,
        () =>
        {
            Running.Tap("sponge");
            Running.Press((960, 450));
            Running.Play(1.8f);
        },
        () =>
        {
            Running.Tap("Next");
            Running.Play(0.5f);
        });

    [Theory]
    [InlineData(false, "Boat is null in Garage")]
    [InlineData(true, "Nobody sails the boats of Zoo: the garage has no hero for them")]
    public void Without_a_boat_or_without_a_hero_the_boathouse_opens_and_the_way_back_works(bool hasBoat, string error)
    {
        Open(BoatScenes.Harbor);
        if (hasBoat)
            BoatData.instance!.SetVehicleInMemoryAddress(Templates.Find("Boats/Tug")!, IslandType.Zoo);
        else
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Boathouse, canHideLoadingScreen: false);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Running.Play(1);
        Assert.Equal([error], Running.Host.Entries.Where(entry => entry.Level >= LogLevel.Warning).Select(entry => entry.Text));

        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(BoatScenes.Harbor));
    }

    [Fact]
    public void In_the_last_department_a_button_rises_that_leads_to_the_map_and_back()
    {
        Open(BoatScenes.Boathouse);
        for (var visit = 0; visit < 3; visit++)
        {
            Running.Play(1);
            Assert.True(GarageNavigation.instance!.raceButton.Transform.Position.Y < 0);
            Running.Tap("Next");
            Running.Play(2.5f);
            Running.Tap("Race");
            PlayUntil(() => Running.IsIn(BoatScenes.Map));
            Assert.False(BoatData.instance!.CurrentBoatView!.SceneObject.Active);
            Running.Play(1);
            Running.Tap(Corner.Button);
            PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
            Assert.True(BoatData.instance!.CurrentBoatView!.SceneObject.Active);
            Assert.Single(Scenes.FindAll<Hero>(Search.All));
        }
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0, 500, 350, 900, 380, false)]
    [InlineData(0, 1640, 950, 1690, 640, true)]
    [InlineData(1, 960, 130, 900, 500, false)]
    [InlineData(1, 500, 350, 900, 380, true)]
    public void The_hand_comes_to_whoever_drags_in_vain_and_not_to_whoever_paints_or_carries_a_sticker(
        int department, float fromX, float fromY, float toX, float toY, bool comes)
    {
        Open(BoatScenes.Boathouse);
        Running.Play(1);
        if (department > 0)
            Running.Tap("Next");
        Running.Play(2.5f);
        for (var pull = 0; pull < 7; pull++)
        {
            Running.Drag((fromX, fromY), (toX, toY));
            Running.Play(1);
        }

        Assert.Equal(comes, Running.TryPlayUntil(static () => ShownHand.FindAll().Count > 0, seconds: 2));
    }

    [Fact]
    public void The_pirates_washing_dries_only_in_the_boathouse()
    {
        Open(GlobalSceneManager.Menu);
        EnterWith("PirateShip");
        Assert.True(IsDrying());
        GoTo(BoatScenes.Sea);
        Assert.False(IsDrying());
        GoTo(BoatScenes.Boathouse);
        Assert.True(IsDrying());

        static bool IsDrying() =>
            BoatData.instance!.CurrentBoatView!.SceneObject.GetBelow<Headquarters>(Search.All)!._headquarters[0].Active;
    }

    private void EnterWith(string boat)
    {
        DefaultBoat.Choose(boat);
        GoTo(BoatScenes.Boathouse);
    }

    private void GoTo(string scene)
    {
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(scene);
        PlayUntil(() => Running.IsIn(scene));
        Running.Play(1);
    }
}
