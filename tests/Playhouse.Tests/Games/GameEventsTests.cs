using Playhouse.Games.Cars;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Games.Boats;
using Playhouse.Tests.Services;

namespace Playhouse.Tests.Games;

/// <summary>What analytics hear of the ways through the games.</summary>
public sealed class GameEventsTests : GameTests
{
    public static TheoryData<string> Garages => [ConstantsCars.GetScenePathByName("Garage_Zoo"), BoatScenes.Boathouse];

    public static TheoryData<string> Rows => [ConstantsCars.GetScenePathByName("OutDoorHD"), BoatScenes.Harbor, "planes/OutDoor"];

    [Theory]
    [MemberData(nameof(Garages))]
    public void The_spray_is_counted_in_the_garage_of_the_cars_alone(string garage)
    {
        OpenCounted(garage);
        foreach (var tool in (string[])["brush", "spray", "pencil", "spray"])
            Running.Tap(tool);

        var tap = $"vehicles_ingame_tapon_spray_button str_0=MainMenu str_1={Scenes.Active.Name}";
        Assert.Equal(garage == BoatScenes.Boathouse ? [] : [tap, tap], QueuedEvents.All);
    }

    [Theory]
    [MemberData(nameof(Rows))]
    public void The_first_swipe_of_a_row_of_vehicles_is_counted(string row)
    {
        OpenCounted(row);
        for (var swipe = 0; swipe < 2; swipe++)
        {
            Running.Drag((1300, 500), (900, 500));
            Running.Play(1);
        }

        Assert.Equal(["indoor_scroll str_0=MainMenu"], QueuedEvents.All);
    }

    [Theory]
    [InlineData(PictureBooks.Nook)]
    [InlineData(PictureBooks.Valley)]
    public void The_way_back_to_the_fair_is_counted(string scene)
    {
        OpenCounted(scene);
        Running.Tap("Fair");
        PlayUntil(() => Running.IsIn(PictureBooks.Fair));

        Assert.Single(QueuedEvents.All, "tapon_backingame str_0=MainMenu str_1=MainMenu str_2=");
    }

    [Fact]
    public void The_way_home_from_the_sea_answers_after_a_second_and_is_counted()
    {
        OpenCounted(BoatScenes.Sea, seconds: 0);
        Running.Tap("Home");
        Running.Play(1.1f);
        Assert.True(Running.IsIn(BoatScenes.Sea));

        Running.Tap("Home");
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
        Assert.Single(QueuedEvents.All, "tapon_home str_0=MainMenu");
        AssertNothingFailed();
    }

    [Fact]
    public void Quick_presses_of_the_back_key_count_once()
    {
        OpenCounted("ColoringByCodePicture");
        for (var press = 0; press < 3; press++)
            Running.Back();
        Running.Play(2);

        Assert.Equal(["tapon_backingame str_0=MainMenu str_1=MainMenu str_2="], QueuedEvents.All);
    }

    private void OpenCounted(string scene, float seconds = 2)
    {
        Open(scene);
        Running.Play(seconds);
        AppSettings.Set("analytics-service", "https://analytics.invalid");
    }
}
