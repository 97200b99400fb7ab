using Playhouse.Tests.Services;

namespace Playhouse.Tests.Games;

/// <summary>What analytics hear of the ways through the games.</summary>
public sealed class GameEventsTests : GameTests
{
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
