using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>All that a race can bring, one after the other.</summary>
public sealed class LongRoadTests : CarsGameTests
{
    [Theory]
    [InlineData("City")]
    [InlineData("City_Xmas")]
    [InlineData("City_Halloween")]
    public void A_finger_at_the_right_edge_leads_past_every_toy_and_no_drawing_comes_late(string scene)
    {
        var race = new[] { RaceKind.Day, RaceKind.Snow, RaceKind.Night }.Single(race => race.Scene == scene);
        var end = LongRoad.PiecesOf(race) * RoadPiece.Length;
        Running.Games = [LongRoad.GameWith(race)];
        Open(ConstantsCars.GetScenePathByName(scene));
        Running.Play(5);

        Running.Press((1900, 200));

        PlayUntil(() => CarWheel.instance!.rb2d.Position.X > end, seconds: end / 15);
        AssertNothingFailed();
    }
}
