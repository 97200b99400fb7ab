using Playhouse.Games.Cars;
using Stage;

namespace Bench.Fixtures;

/// <summary>The cars' race with a finger that drives.</summary>
internal sealed class RacingScene : CarsScene
{
    public RacingScene(string name = ConstantsCars.CityScene)
        : base(name)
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

    /// <summary>On the last piece of a race in the snow, with the tracks of the whole way behind the car.</summary>
    public static RacingScene AtEndOfSnow()
    {
        var scene = new RacingScene(ConstantsCars.XmasScene);
        var lastPiece = (RaceKind.Snow.PieceCount - 1) * RoadPiece.Length;
        scene.PlayUntil(() => Car.Position.X > lastPiece + 30, seconds: 60);
        return scene;
    }
}
