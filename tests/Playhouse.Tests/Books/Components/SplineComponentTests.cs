/*
 * Checks the curve through three points: how finely it is sampled, how index and length turn into
 * each other, and how the nearest place and the direction are found. Make hangs a new spline below
 * the root of a host and fills it from a record, and each test then asks it for points, lengths or
 * rotations.
 */
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class SplineComponentTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Three points times the smoothness, plus one: 3 * 4 + 1 = 13. The smoothness is held between
    /// 1 and 50, so 0 gives 4 and 80 gives 151.
    /// </summary>
    [Theory]
    [InlineData(4, 13)]
    [InlineData(0, 4)]
    [InlineData(80, 151)]
    public void It_has_as_many_samples_as_the_book_asks_for(int smooth, int samples) =>
        Assert.Equal(samples, Make(isClosed: false, smooth).points.Length);

    /// <summary>
    /// The numbers are the X of the first point and of the place one unit past the total length.
    /// The open line stays at its last point, the closed one lands on its start.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 4)]
    [InlineData(true, 0, 0)]
    public void Beyond_its_end_an_open_line_stays_and_a_closed_one_begins_anew(bool isClosed, float start, float end)
    {
        var spline = Make(isClosed);
        Assert.Equal((start, end), (spline.GetPointAt(0).X, spline.GetPointAt(spline.LengthToIndex(spline.totalLength + 1)).X));
        Assert.Equal(spline.totalLength, spline.IndexToLength(1));
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    [InlineData(0.77f)]
    public void The_nearest_place_to_a_point_of_it_is_that_point(float index)
    {
        var spline = Make(isClosed: false);
        // Moved and scaled, so that the search has to work with places in the world and not with
        // those of the record.
        spline.Transform.Position = (5, 5);
        spline.Transform.Scale = (2, 2, 1);
        var place = spline.GetPointAt(index);
        var nearest = spline.GetClosestPoint(place, out var found, out var length, out var distance);
        Assert.Equal((0, 0, 0), ((nearest - place).Length, distance, found - index), Near);
        Assert.Equal(index, spline.LengthToIndex(length), 3);
        Assert.Equal(length, spline.IndexToLength(index), 3);
    }

    [Fact]
    public void It_tells_the_turn_into_its_direction()
    {
        var turned = Make(isClosed: false).GetRotationAt(1, Vector3.Up) * Vector3.Up;
        // The line ends on its way from (2, 2) to (4, 0), so up must turn to about (1, -1). The
        // bound of 0.95 allows some 18 degrees, and 1.01 leaves room for rounding.
        Assert.InRange(Vector3.Dot(turned, new Vector3(1, -1).Normalized), 0.95f, 1.01f);
    }

    private static bool Near((float A, float B, float C) wanted, (float A, float B, float C) found) =>
        MathF.Abs(wanted.A - found.A) + MathF.Abs(wanted.B - found.B) + MathF.Abs(wanted.C - found.C) < 0.001f;

    private SplineComponent Make(bool isClosed, int smooth = 10)
    {
        var spline = _host.Root.Add("Line").Add(new SplineComponent());
        spline.Initialize(new Table
        {
            ["points"] = new[] { new Vector3(0, 0), new Vector3(2, 2), new Vector3(4, 0) },
            ["smooth"] = smooth,
            ["closed"] = isClosed,
        });
        return spline;
    }
}
