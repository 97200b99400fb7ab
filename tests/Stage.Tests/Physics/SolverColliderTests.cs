/*
 * Lets colliders and bodies fall, roll and slide in a small world and checks where they are after
 * some seconds of play. The first two tests need no world and ask ConvexDecomposition directly for
 * the pieces of an outline. xUnit builds a new instance, and with it a new _host, for each test
 * case; a test fills the tree under Root, calls Play to let time pass and then reads the body.
 * Dispose closes the host and fails the test if errors were gathered on the way.
 */
namespace Stage.Tests;

public sealed class SolverColliderTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose()
    {
        // Copied before the host goes and checked after it is disposed, so that a failed check
        // cannot keep the host open.
        string[] errors = [.. _host.Errors];
        _host.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>
    /// Outlines are parted by '|' and their points by spaces. The outer outline comes first, and
    /// the last number is the highest count of pieces allowed.
    /// </summary>
    [Theory]
    [InlineData("L", "0,0 2,0 2,1 1,1 1,2 0,2", 2)]
    [InlineData("wound to the right", "0,2 1,2 1,1 2,1 2,0 0,0", 2)]
    [InlineData("frame", "0,0 4,0 4,4 0,4|1,1 1,3 3,3 3,1", 6)]
    [InlineData("two holes", "0,0 7,0 7,3 0,3|1,1 2,1 2,2 1,2|4,1 6,1 6,2 4,2", 12)]
    [InlineData("island in a hole", "0,0 6,0 6,6 0,6|1,1 5,1 5,5 1,5|2,2 4,2 4,4 2,4", 7)]
    [InlineData("comb", "0,0 7,0 7,3 6,3 6,1 5,1 5,3 4,3 4,1 3,1 3,3 2,3 2,1 1,1 1,3 0,3", 8)]
    public void A_shape_is_cut_into_few_convex_pieces_of_the_same_area(string name, string lines, int most)
    {
        var shape = lines.Split('|').Select(Points).ToList();
        var pieces = ConvexDecomposition.Of(shape);
        Assert.All(pieces, p => Assert.True(ConvexDecomposition.IsConvex(p)));
        Assert.True(pieces.Count <= most, $"{name} in {pieces.Count} pieces");
        // Outlines may be wound either way, so their areas are taken without sign. The pieces are
        // summed with their sign, so a piece wound the other way would spoil the sum.
        var areas = shape.Select(l => MathF.Abs(ConvexDecomposition.Area(l))).ToArray();
        // Holes are taken off the outer outline: "two holes" gives 21 - 1 - 2 = 18. An island is
        // solid again, so it is 36 - 16 + 4 = 24, where the general rule would give 16.
        Assert.Equal(name == "island in a hole" ? 24 : areas[0] - areas[1..].Sum(), pieces.Sum(ConvexDecomposition.Area), 0.001f);
    }

    [Fact]
    public void Any_lines_give_some_shape()
    {
        // The fixed seed gives the same outlines on the next run, so a failure can be repeated.
        var chance = new Random(1);
        for (var i = 0; i < 2000; i++)
        {
            // Three to thirteen points on a grid of 6 x 6 places in any order, so lines may cross
            // and touch themselves. Distinct can leave fewer than three, which make no outline and
            // are skipped.
            var line = Enumerable.Range(0, chance.Next(3, 14)).Select(_ => new Vector2(chance.Next(6), chance.Next(6))).Distinct().ToList();
            if (line.Count > 2)
                Assert.All(ConvexDecomposition.Of([line]), p => Assert.True(ConvexDecomposition.IsConvex(p)));
        }
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(-1, 1, 1)]
    [InlineData(2, 0.5f, 0.5f)]
    public void A_hollow_shape_holds_what_falls_into_it_mirrored_and_stretched_too(float width, float height, float floor)
    {
        var cup = new PolygonCollider { Points = [(-2, 0), (3, 0), (3, 3), (2, 3), (2, 1), (-1, 1), (-1, 3), (-2, 3)] };
        _host.Root.Add("Ground", (0, -0.5f), new BoxCollider { Size = (40, 1) });
        var holder = _host.Root.Add("Cup", cup, new Body { Mass = 10 });
        holder.Transform.Scale = new Vector3(width, height, 0);
        // Dropped over the middle of the hollow, which runs from x -1 to 2; the factor follows the
        // cup when it is mirrored or stretched.
        var ball = _host.Root.Add("Ball", (0.5f * width, 4), Shapes.Make("dot"), new Body()).Get<Body>()!;
        _host.Play(3);
        // The cup stands on ground with its top at 0, so its inner floor, drawn at 1, lies at 1 *
        // height. A hull without the hollow would hold the ball near the rim, at 3 * height.
        Assert.Equal(floor + 0.1f, ball.Position.Y, 0.03f);
    }

    [Theory]
    [InlineData("itself turned over")]
    [InlineData("parent turned over")]
    [InlineData("parent mirrored")]
    [InlineData("parent turned")]
    public void A_mirrored_or_turned_body_lies_as_it_is_drawn(string how)
    {
        _host.Root.Add("Ground", (0, -0.5f), new BoxCollider { Size = (60, 1) });
        var shape = new PolygonCollider { Points = [(0, 0), (3, 0), (0, 2)] };
        var parent = _host.Root.Add("Parent", (1, 0));
        var wedge = parent.Add("Wedge", (1, 3), shape, new Body());
        switch (how)
        {
            // Half a turn about y shows the triangle from behind, which swaps left and right as a
            // mirror does.
            case "itself turned over": wedge.Transform.LocalAngles = (0, 180, 20); break;
            case "parent turned over": parent.Transform.LocalAngles = (0, 180, 0); break;
            case "parent mirrored": parent.Transform.Scale = new Vector3(-1, 1, 1); break;
            default: parent.Transform.LocalAngles = (0, 0, 70); break;
        }
        wedge.Get<Body>()!.AngularVelocity = 200;
        _host.Play(4);
        // The ground ends at 0. If the solver's shape differed from the collider's bounds, the
        // lowest point would hang above the ground or sink into it.
        Assert.Equal(0, shape.WorldBounds.Min.Y, 0.03f);
        // Compared without tolerance: the body must have come to a full rest, not just be slow.
        Assert.Equal(Vector2.Zero, wedge.Get<Body>()!.Velocity);
    }

    [Fact]
    public void A_body_that_breathes_can_sleep()
    {
        _host.Root.Add("Ground", (0, -0.5f), new BoxCollider { Size = (60, 1) });
        var bear = _host.Root.Add("Bear", (0, 1), new BoxCollider { Size = (1, 1) }, new Body(), new SceneObject("body"));
        bear.Add(new ClipPlayer()).Play(Movements.Squash);
        _host.Play(0.2f);
        // Makes sure that the clip is really stretching the body, or the check below would prove
        // nothing.
        Assert.NotEqual(1, bear.Transform.World.YAxis.Y);
        var solid = bear.Get<Body>()!.Solver.FixtureList[0];
        _host.Play(0.3f);
        // The same object as 0.3 seconds before, so the small changes of size did not make the
        // solver build a new fixture.
        Assert.Same(solid, bear.Get<Body>()!.Solver.FixtureList[0]);
    }

    [Fact]
    public void Colliders_may_change_move_come_and_go_while_something_rests_on_them()
    {
        var shelf = new BoxCollider { Size = (4, 1) };
        var shelves = _host.Root.Add("Shelves", shelf);
        var ball = _host.Root.Add("Ball", (1, 1), new CircleCollider(), new Body()).Get<Body>()!;
        // The shelf is 1 high around 0, so its top at 0.5 and the radius of 0.5 give 1. The later
        // heights follow the same sum, such as 1 + 0.5 after the shelf grew to 2.
        AssertRests(1);
        shelf.Size = (4, 2);
        AssertRests(1.5f);
        // The box now spans 0 to 2 while the ball's center is at 1.5, so the ball has to be pushed
        // out through the top.
        shelves.Transform.Position = (0, 1, 0);
        AssertRests(2.5f);
        ball.Get<CircleCollider>()!.Radius = 0.25f;
        AssertRests(2.25f);
        // A trigger holds nothing up, so the ball falls on to the lower box: -1.5 + 0.25 = -1.25.
        shelf.IsTrigger = true;
        var lower = _host.Root.Add("Lower", (0, -2), new BoxCollider { Size = (4, 1) });
        AssertRests(-1.25f);
        lower.Active = false;
        _host.Play(1);
        Assert.True(ball.Position.Y < -2);

        void AssertRests(float height)
        {
            _host.Play(2);
            Assert.Equal(height, ball.Position.Y, 0.03f);
        }
    }

    [Fact]
    public void A_ball_rolls_over_the_seams_of_edges_and_from_one_ground_to_the_next_without_a_hitch()
    {
        // Four grounds of 10 units join to one line from 0 to 40. In 3 seconds at speed 10 the
        // ball gets from 1 to 31 and crosses the joints at 10, 20 and 30.
        for (var i = 0; i < 4; i++)
            _host.Root.Add("Ground", (i * 10, 0), new EdgeCollider { Points = [(0, 0), (1, 0), (2.5f, 0), (6, 0), (10, 0)] });
        var ball = _host.Root.Add("Ball", (1, 0.5f), new CircleCollider(), new Body()).Get<Body>()!;
        var sledge = _host.Root.Add("Sledge", (3, 0.5f), new BoxCollider { Size = (1, 1), Friction = 0 }, new Body()).Get<Body>()!;
        ball.Velocity = sledge.Velocity = (10, 0);
        // Rolling without slipping needs speed / radius = 20 radians a second, clockwise and so
        // negative. With another spin, friction would change the speed that is checked below.
        ball.AngularVelocity = -10 / 0.5f * Calc.ToDegrees;
        _host.Play(3);
        Assert.Equal(10, ball.Velocity.X, 0.1f);
        Assert.Equal(10, sledge.Velocity.X, 0.1f);
        Assert.Equal(0.5f, ball.Position.Y, 0.02f);
        Assert.Equal(0, sledge.Angle, 0.5f);
    }

    [Fact]
    public void A_pointed_hull_slides_over_the_seams_of_tiles()
    {
        for (var i = 0; i < 20; i++)
            _host.Root.Add("Tile", (i * 2, -0.5f), new BoxCollider { Size = (2, 1), Friction = 0 });
        var hull = new PolygonCollider { Points = [(-1, 0), (1, 0), (0.5f, 1), (-0.5f, 1)], Friction = 0 };
        var sledge = _host.Root.Add("Sledge", (1.5f, 0.02f), hull, new Body()).Get<Body>()!;
        // Settles from 0.02 above the tiles first, so that the slide begins in contact.
        _host.Play(0.5f);
        sledge.Velocity = (8, 0);
        _host.Play(4);
        Assert.Equal(8, sledge.Velocity.X, 0.05f);
        Assert.Equal(0, sledge.Position.Y, 0.03f);
    }

    [Fact]
    public void What_was_put_into_the_ground_comes_out_again()
    {
        _host.Root.Add("Ground", (0, -1), new BoxCollider { Size = (40, 2) });
        var ball = _host.Root.Add("Ball", (0, 1), new CircleCollider(), new Body()).Get<Body>()!;
        _host.Play(1);
        // The ground spans -2 to 0, so the whole ball is below the surface, but the top is still
        // the nearest way out.
        ball.Position = (0, -0.6f);
        _host.Play(2);
        Assert.Equal(0.5f, ball.Position.Y, 0.03f);
    }

    [Theory]
    [InlineData("wall", false)]
    [InlineData("body", true)]
    public void Quick_things_never_pass_through(string what, bool isQuick)
    {
        var wall = _host.Root.Add("Wall", (10, 0), new BoxCollider { Size = (0.1f, 8) });
        if (what == "body")
            wall.Add(new Body { Mass = 1000, GravityFactor = 0 });
        // At 90 units a second a step of 1/60 second would cover 1.5 units, far more than the 0.1
        // of the wall. Against a wall with a body of its own the ball asks for continuous
        // collision; against the plain wall it does without.
        var ball = _host.Root.Add("Ball", Shapes.Make("dot"), new Body { GravityFactor = 0, UsesContinuousCollision = isQuick })
            .Get<Body>()!;
        ball.Velocity = (90, 0);
        _host.Play(1);
        Assert.True(ball.Position.X < 10.5f);
    }

    [Fact]
    public void Hosts_on_several_threads_leave_each_others_bodies_alone()
    {
        var ends = new Vector2[4];
        List<Thread> threads = [.. ends.Select((_, i) => new Thread(() => ends[i] = Roll()))];
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());

        // The threads run the same scene, so their sums must agree to the last bit; state shared
        // between hosts would let them drift apart.
        Assert.Single(ends.Distinct());

        static Vector2 Roll()
        {
            using var host = new TestHost();
            // A zigzag with corners at heights 0 and 0.2, which keeps the balls in contact with
            // many edges.
            host.Root.Add("Ground", new EdgeCollider { Points = [.. Enumerable.Range(0, 100).Select(x => new Vector2(x, x % 2 * 0.2f))] });
            var balls = Enumerable.Range(0, 20)
                .Select(i => host.Root.Add("Ball", (2 + i * 4, 1), new CircleCollider(), new Body()))
                .ToList();
            host.Play(5);
            return balls.Aggregate(Vector2.Zero, (sum, ball) => sum + ball.Get<Body>()!.Position);
        }
    }

    private static List<Vector2> Points(string line) =>
        [.. line.Split(' ').Select(p => p.Split(',')).Select(p => new Vector2(int.Parse(p[0]), int.Parse(p[1])))];
}
