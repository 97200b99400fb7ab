/*
 * Hangs a rope from the origin to an end point in a bare host and checks its number of segments
 * and its sag.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class CableTests
{
    /// <summary>
    /// A given total is taken as it is. With a total of 0, a length of 1.2 makes 3 segments, and
    /// there is one point more than segments.
    /// </summary>
    [Theory]
    [InlineData(5, 1.2f, 5)]
    [InlineData(0, 1.2f, 3)]
    public void Its_segments_are_counted_or_found_by_its_length(int total, float length, int segments)
    {
        using var host = new TestHost();
        var cable = Hang(host, end: (1, 0), length, total);
        Assert.Equal((segments, segments + 1), (cable.segments, cable.points.Count));
    }

    [Fact]
    public void A_slack_rope_sags_between_its_ends_also_when_both_were_in_one_place()
    {
        using var host = new TestHost();
        var cable = Hang(host, end: (0, 0), length: 2, segments: 6);
        cable.endPoint.Position = (1, 0);
        host.Play(3);
        var drawn = cable.line!.Points;
        Assert.Equal((Vector3.Zero, new Vector3(1, 0, 0)), (drawn[0], drawn[^1]));
        // Pulled straight down in its middle, a rope of 2 over a gap of 1 would reach 0.87 deep,
        // so the sag must lie around that.
        Assert.InRange(drawn.Min(static point => point.Y), -1.1f, -0.6f);
        Assert.Empty(host.Errors);
    }

    private static CableComponent Hang(TestHost host, Vector2 end, float length, int segments)
    {
        var cable = new CableComponent
        {
            endPoint = host.Root.Add("End", at: end).Transform,
            cableLength = length,
            totalSegments = segments,
            solverIterations = 3,
        };
        host.Root.Add("Rope", cable);
        host.Play(0.1f);
        return cable;
    }
}
