using Playhouse.Games.Cars;
using Playhouse.Shell;

namespace Director;

/// <summary>The cars' game with one race that leads over every piece of its road, with each set of its toys in turn.</summary>
internal static class LongRoad
{
    public static int PiecesOf(RaceKind race) => OverAll(race).PieceCount;

    public static GameModule GameWith(RaceKind race)
    {
        var game = CarsGame.Module;
        return game with
        {
            Scenes =
            [
                .. game.Scenes.Select(scene =>
                    scene.Name == race.Scene ? scene with { Make = () => new RaceScene(OverAll(race)) } : scene),
            ],
        };
    }

    private static RaceKind OverAll(RaceKind race)
    {
        RoadPiece[] pieces =
        [
            .. from piece in race.Pieces
               from toys in piece.Toys.DefaultIfEmpty([])
               select piece with { Toys = [toys] },
        ];
        return race with { Pieces = pieces, PieceCount = pieces.Length };
    }
}
