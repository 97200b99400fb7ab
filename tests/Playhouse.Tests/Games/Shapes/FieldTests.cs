using Playhouse.Games.Shapes;
using static Playhouse.Tests.Games.Shapes.FieldRig;

namespace Playhouse.Tests.Games.Shapes;

public sealed class FieldTests
{
    [Fact]
    public void Each_piece_finds_room_wherever_the_file_puts_it()
    {
        Vector2[] wanted = [(0, 0), (0, 0), (0, 0), (0.5f, 0.2f), (50, 50), (-6.6f, 5.3f), (-5, 4), (0, -30), (-6, -5), (-6, -5)];
        using var rig = new FieldRig([string.Concat(wanted.Select((at, i) => Piece("circle", at, isHole: i % 2 == 0)))]);
        rig.Field.StartLevel(1);
        rig.Play(2);

        DriftingPiece[] pieces = [.. rig.Shapes, .. rig.Holes];
        Assert.Equal(wanted.Length, pieces.Length);
        Assert.All(pieces, piece =>
        {
            Vector2 at = piece.Transform.Position;
            Assert.InRange(at.X, -9.6f + piece.Radius - 0.001f, 9.6f - piece.Radius + 0.001f);
            Assert.InRange(at.Y, -5.4f + piece.Radius - 0.001f, 5.4f - piece.Radius + 0.001f);
            Assert.False(piece.Get<Collider>()!.Overlaps(rig.Field._corner!));
            Assert.All(pieces.Where(other => other != piece), other =>
                Assert.True(Vector2.Distance(at, other.Transform.Position) >= piece.Radius + other.Radius - 0.001f));
        });
    }

    [Fact]
    public void A_level_goes_on_past_a_step_without_a_pair_and_ends_once_though_a_shape_is_left_over()
    {
        using var rig = new FieldRig([Piece("square", (0, 3)), Pair("circle")]);
        rig.Field.StartLevel(1);
        rig.Play(1);
        Assert.Equal(2, rig.Field.StepId);

        Fit(rig.Shapes.Single(shape => shape.FormId == "circle"), rig.Holes.Single());
        rig.Play(0.5f);
        Assert.Equal(0, rig.Completions);
        rig.Play(2);
        Assert.Empty(rig.Shapes);
        Assert.Equal(1, rig.Completions);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(7, 2)]
    [InlineData(-1, 2)]
    public void Instead_of_a_level_that_the_file_lacks_the_last_one_starts(int stored, int started)
    {
        using var rig = new FieldRig([Pair("circle")], [Pair("square")]);
        rig.Field.StartLevel(stored);
        rig.Play(1);
        Assert.Equal(started, rig.Field.LevelId);
        Assert.Equal("square", rig.Shapes.Single().FormId);
    }

    [Fact]
    public void A_level_that_starts_while_pieces_come_brings_only_its_own()
    {
        using var rig = new FieldRig([Pair("circle") + Pair("circle")], [Pair("square")]);
        rig.Field.StartLevel(1);
        rig.Play(0.15f);
        rig.Field.StartLevel(2);
        rig.Play(2);
        Assert.Equal(["square", "square"], [.. rig.Shapes.Select(shape => shape.FormId), .. rig.Holes.Select(hole => hole.FormId)]);
    }

    [Fact]
    public void Pieces_that_come_during_a_pause_wait_for_its_end()
    {
        using var rig = new FieldRig([Piece("circle", (0, 0), speed: 100, direction: EntityDirection.Up) + Pair("square")]);
        rig.Field.Pause();
        rig.Field.StartLevel(1);
        rig.Play(1);
        var drifting = rig.Shapes.Single(shape => shape.Speed > 0);
        Assert.Equal(0, drifting.Transform.Position.Y, 0.001f);

        rig.Field.Continue();
        rig.Play(1);
        Assert.Equal(1, drifting.Transform.Position.Y, 0.05f);
    }

    [Fact]
    public void A_hole_that_is_being_filled_takes_no_second_shape()
    {
        using var rig = new FieldRig([Pair("circle") + Piece("circle", (-3, 3))]);
        rig.Field.StartLevel(1);
        rig.Play(1);
        var (first, second, hole) = (rig.Shapes[0], rig.Shapes[1], rig.Holes.Single());

        Fit(first, hole);
        Fit(second, hole);
        Assert.Equal((ShapeMode.Fix, ShapeMode.Drag), (first.Mode, second.Mode));
    }
}
