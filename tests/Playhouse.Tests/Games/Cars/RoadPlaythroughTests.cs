using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The whole road of the town, with a finger that is held at the picture's right edge.</summary>
public sealed class RoadPlaythroughTests
{
    // The slowest car with the smallest wheels takes 12 s.
    private const float LongestOnPiece = 15;

    [Theory]
    [MemberData(nameof(RoadRig.CarsAndWheels), MemberType = typeof(RoadRig))]
    public void Each_car_comes_through_every_set_of_toys_of_every_piece(string car, float wheels)
    {
        RoadPiece[] pieces = [.. from piece in RoadPieces.All from toys in piece.Toys select piece with { Toys = [toys], Sceneries = [] }];
        using var rig = new RoadRig(car, pieces: pieces.Length + 1, wheels: wheels);
        // The first once more, to drive out of the last.
        var road = rig.Lay([.. pieces, pieces[0]]);
        // Nobody looks, and drawing takes most of the time.
        Camera.Main!.Enabled = false;

        rig.HoldRight();
        foreach (var (i, piece) in pieces.Index())
        {
            rig.PlayUntil(() =>
            {
                road.Follow(rig.Body.Position.X);
                return rig.Body.Position.X > (i + 1) * RoadPiece.Length;
            }, LongestOnPiece, $"{car} at the end of \"{piece.Name}\" with its toys {i % 2}");
            Assert.InRange(rig.Body.Angle, -50, 50);
        }
        Assert.Empty(rig.Errors);
    }
}
