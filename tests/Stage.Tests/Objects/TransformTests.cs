/*
 * Checks how transforms carry points, directions, scales and turns between an object and the
 * world, also where a scale is zero, mirrored or uneven. The tests place objects under the host's
 * root, change a parent and compare positions through Near, which allows for rounding.
 */
namespace Stage.Tests;

public sealed class TransformTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1, 1, 0, 2, 3)]
    [InlineData(2, 2, 90, -3, 3)]
    [InlineData(-1, 1, 0, 0, 3)]
    [InlineData(-1, 1, 90, -1, 0)]
    [InlineData(1, 0, 0, 2, 1)]
    public void Points_go_out_to_the_world_and_back(float scaleX, float scaleY, float angle, float worldX, float worldY)
    {
        // In the second row (1, 2) is scaled to (2, 4), turned by 90 degrees to (-4, 2) and moved
        // by (1, 1) to (-3, 3).
        var parent = _host.Root.Add("Parent", at: (1, 1)).Transform;
        parent.Scale = new Vector3(scaleX, scaleY, 0);
        parent.Angle = angle;

        // A depth scale of 0 is kept, and takes nothing from the depths below.
        var world = parent.ToWorld((1, 2, 5));
        Near((worldX, worldY, 5), world);
        Assert.Equal(0, parent.Scale.Z);
        // A height scale of 0 puts all heights on one line, so the way back can't know the 2 and
        // gives 0.
        Near((1, scaleY == 0 ? 0 : 2, 5), parent.ToLocal(world));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_new_parent_changes_nothing_that_is_seen(float mirror)
    {
        var first = _host.Root.Add("First", at: (3, 1)).Transform;
        first.Scale = (mirror * 2, 2, 1);
        first.Angle = 30;
        var second = _host.Root.Add("Second", at: (-2, 0)).Transform;
        second.Scale = (0.5f, 0.5f, 1);
        second.Angle = -45;
        var child = first.SceneObject.Add("Child", at: (1, 1)).Transform;
        child.Angle = 10;
        // Two points besides the child's origin would give away a wrong turn, size or mirroring,
        // not just a wrong place.
        Vector3 corner = child.ToWorld((1, 1)), up = child.ToWorld((0, 1));

        child.SetParent(second);

        Near(corner, child.ToWorld((1, 1)));
        Near(up, child.ToWorld((0, 1)));
    }

    [Fact]
    public void A_flat_parent_takes_nothing_of_its_childs_depth()
    {
        var flat = _host.Root.Add("Flat", at: (1, 2, 3)).Transform;
        flat.Scale = (2, 2, 0);
        var child = _host.Root.Add("Child", at: (4, 5, 6)).Transform;
        // Dividing by the parent's depth scale of 0 would lose the child's depth. The way in and
        // out has to return both the 6 and the scale of 1.
        child.SetParent(flat);
        child.SetParent(null);

        Near((4, 5, 6), child.Position);
        Near((1, 1, 1), child.Scale);
    }

    [Fact]
    public void Directions_come_back_from_a_figure_that_sways()
    {
        var figure = _host.Root.Add("Figure", at: (1, 2)).Transform;
        figure.SetAnimationOffset(Matrix.From((0, 1), Quaternion.AboutZ(90), (2, 2, 1)));

        // (1, 2, 3) is scaled to (2, 4, 3) and turned to (-4, 2, 3). Neither the figure's place
        // nor the offset's shift counts for a direction.
        Near((-4, 2, 3), figure.DirectionToWorld((1, 2, 3)));
        Near((1, 2, 3), figure.DirectionToLocal((-4, 2, 3)));
    }

    [Theory]
    [InlineData(0, 2, 1)]
    [InlineData(90, 1, 2)]
    [InlineData(180, 2, 1)]
    [InlineData(45, 1.5f, 1.5f)]
    public void What_lies_across_a_stretched_parent_is_stretched_across(float angle, float width, float height)
    {
        var parent = _host.Root.Add("parent");
        parent.Transform.Scale = (2, 1, 1);
        var child = parent.Add("child").Transform;
        child.Angle = angle;

        // At 45 degrees each side gets half of either stretch: 2 * 0.5 + 1 * 0.5 = 1.5. The full
        // length of the slanted axis would be 1.58.
        Near((width, height, 1), child.WorldScale);
        child.SetParent(null);
        Near((width, height, 1), child.Scale);
        child.SetParent(parent.Transform);
        Near((1, 1, 1), child.Scale);
    }

    [Fact]
    public void A_moved_ancestor_counts_as_a_change()
    {
        var top = _host.Root.Add("Top").Transform;
        var below = top.SceneObject.Add("Middle").Add("Below", at: (1, 0)).Transform;
        var seen = below.Version;

        Assert.False(below.ChangedSince(ref seen));
        // Two levels up, so the change has to be noticed without anything being set on Below
        // itself.
        top.LocalPosition = (5, 0);
        Assert.True(below.ChangedSince(ref seen));
        Near((6, 0), below.Position);
    }

    [Fact]
    public void A_half_turn_about_y_mirrors_what_is_below()
    {
        var parent = _host.Root.Add("Parent").Transform;
        parent.LocalAngles = (0, 180, 0);
        Near((-2, 1, 0), parent.ToWorld((2, 1)));
        // The same turn could also be read as (180, 0, 180), which would not pass.
        Near((0, 180, 0), parent.LocalAngles);
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(300, 200, 100)]
    [InlineData(90, 40, 0)]
    public void Angles_are_read_back_as_they_were_set(float x, float y, float z) =>
        Near((x, y, z), Quaternion.FromAngles((x, y, z)).Angles, 0.1f);

    [Theory]
    [InlineData(80, 0.3f, 0.3f)]
    [InlineData(-80, -0.3f, 0.3f)]
    public void A_turn_can_be_held_back_by_its_z_part(float angle, float z, float within)
    {
        var car = _host.Root.Add("Car").Transform;
        car.Angle = angle;
        // Z is the sine of half the angle: 80 degrees give 0.64, cut to 0.3. Cutting Z alone
        // leaves a rotation whose length is not 1, and evening that out raises Z again, so it
        // takes repeated frames to settle at 0.3, which is 34.9 degrees.
        for (var frame = 0; frame < 20; frame++)
            car.Rotation = car.Rotation with { Z = Calc.Clamp(car.Rotation.Z, -within, within) };

        Assert.Equal(z, car.Rotation.Z, 0.001f);
        Assert.Equal(1, car.Right.Length, 0.0001f);
        Assert.Equal(MathF.Asin(z) * 2 * Calc.ToDegrees, Calc.AngleBetween(0, car.Angle), 0.1f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(-2)]
    public void A_look_along_the_flat_gives_its_angle_when_x_and_y_are_left_out(float rise)
    {
        // Without X and Y only the turn about z is left. It runs 90 degrees ahead of the
        // direction: a rise of 0 reads as 90.
        var look = Quaternion.LookAt((5, rise), up: Vector3.Forward) with { X = 0, Y = 0 };
        Assert.Equal(MathF.Atan2(rise, 5) * Calc.ToDegrees, look.Angles.Z - 90, 0.001f);
    }

    [Fact]
    public void An_object_cant_move_below_itself()
    {
        var top = _host.Root.Add("Top");
        var below = top.Add("Below");
        Assert.Throws<InvalidOperationException>(() => top.SetParent(below));
        // The refused move must leave the tree as it was.
        Assert.Same(top, below.Parent);
    }

    /// <summary>
    /// Takes the plain distance, so angles of 0 and 360 count as far apart.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual, float by = 0.001f) =>
        Assert.True((expected - actual).Length < by, $"{actual} is not {expected}");
}
