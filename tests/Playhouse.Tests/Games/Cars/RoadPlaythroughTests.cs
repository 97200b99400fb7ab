using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The whole road of the town, with a finger that is held at the picture's right edge.</summary>
public sealed class RoadPlaythroughTests
{
    // The slowest car with the smallest wheels takes 12 s.
    private const float LongestOnPiece = 15;

    private const int MostTaps = 60;

    private static RoadPiece[] Pieces =>
        [.. from piece in RoadPieces.All from toys in piece.Toys select piece with { Toys = [toys], Sceneries = [] }];

    [Theory]
    [MemberData(nameof(RoadRig.CarsAndWheels), MemberType = typeof(RoadRig))]
    public void Each_car_comes_through_every_set_of_toys_of_every_piece(string car, float wheels)
    {
        using var rig = new RoadRig(car, pieces: Pieces.Length + 1, wheels: wheels);
        var road = LayAll(rig);
        rig.HoldRight();
        foreach (var (i, piece) in Pieces.Index())
        {
            rig.PlayUntil(() => IsBehind(rig, road, i), LongestOnPiece, $"{car} at the end of \"{piece.Name}\" with its toys {i % 2}");
            Assert.InRange(rig.Body.Angle, -50, 50);
        }
        Assert.Empty(rig.Errors);
    }

    [Theory]
    [MemberData(nameof(RoadRig.CarsAndWheels), MemberType = typeof(RoadRig))]
    public void Taps_a_second_apart_bring_it_there_too(string car, float wheels)
    {
        using var rig = new RoadRig(car, pieces: Pieces.Length + 1, wheels: wheels);
        var camera = Camera.Main!;
        var road = LayAll(rig);
        foreach (var (i, piece) in Pieces.Index())
        {
            var taps = 0;
            for (; !IsBehind(rig, road, i) && taps < MostTaps; taps++)
            {
                camera.Transform.SetPositionXY((rig.Body.Position.X, 0));
                camera.Enabled = true;
                rig.Tap((1700, 360));
                camera.Enabled = false;
                rig.Play(0.85f);
            }
            var way = rig.Body.Position.X - i * RoadPiece.Length;
            Assert.True(taps < MostTaps, $"{car} at x {way:0} of \"{piece.Name}\" with its toys {i % 2}");
        }
    }

    private static PieceRow LayAll(RoadRig rig)
    {
        // The first once more, to drive out of the last.
        var road = rig.Lay([.. Pieces, Pieces[0]]);
        // Nobody looks, and drawing takes most of the time.
        Camera.Main!.Enabled = false;
        return road;
    }

    private static bool IsBehind(RoadRig rig, PieceRow road, int piece)
    {
        road.Follow(rig.Body.Position.X);
        return rig.Body.Position.X > (piece + 1) * RoadPiece.Length;
    }
}
