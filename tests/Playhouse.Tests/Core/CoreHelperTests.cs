using static Playhouse.Core.GameUtils;

namespace Playhouse.Tests.Core;

public sealed class CoreHelperTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(2340, 1080, GameAspectRatio.NineteenToNine)]
    [InlineData(1920, 1080, GameAspectRatio.SixteenToNine)]
    [InlineData(2048, 1536, GameAspectRatio.FourToThree)]
    [InlineData(1080, 1920, GameAspectRatio.NineteenToNine)]
    public void Screens_are_told_apart_by_their_shape(int width, int height, GameAspectRatio expected) =>
        Assert.Equal(expected, GetAspectRatio(width, height));

    [Theory]
    [InlineData(1.9, 1)]
    [InlineData(-1.9, -1)]
    [InlineData(4e9, 4_000_000_000)]
    public void Dates_count_whole_seconds_from_1970(double seconds, long expected)
    {
        var date = new DateTime(1970, 1, 1, 0, 0, 0, DateTimeKind.Local) + TimeSpan.FromSeconds(seconds);
        Assert.Equal(expected, date.UnixTime());
        Assert.Equal(expected, expected.ToDateTime().UnixTime());
        Assert.Equal(DateTimeKind.Utc, expected.ToDateTime().Kind);
    }

    [Theory]
    [InlineData(1.5f, true)]
    [InlineData(0.5f, true)]
    [InlineData(1.6f, false)]
    [InlineData(float.NaN, false)]
    public void Numbers_are_nearly_equal_up_to_and_with_the_given_distance(float number, bool expected) =>
        Assert.Equal(expected, number.IsNearlyEqual(1, 0.5f));
}
