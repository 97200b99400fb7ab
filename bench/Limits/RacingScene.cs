using Playhouse.Games.Cars;
using Stage;

namespace Bench.Limits;

/// <summary>The cars' race with a finger that drives.</summary>
internal sealed class RacingScene : CarsScene
{
    public RacingScene()
        : base(ConstantsCars.CityScene)
    {
        while (TracksGenerator.instance is not { IsReady: true })
            Frame();
        // The engine starts, and what runs for the first time takes longer than ever after.
        Play(5);
        Press((1900, 200));
        Play(6);
        LongestFrame = 0;
    }

    public static Body Car => CarWheel.instance!.rb2d;
}
