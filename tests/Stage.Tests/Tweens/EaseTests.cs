/*
 * Checks the curves that Eases.At gives for a share of the time between 0 and 1. One test samples
 * every member of Ease for its ends and for jumps, another compares single points with known
 * values. The rest cover the optional third argument, which is an overshoot for the back eases and
 * a number of swings for the flash.
 */
namespace Stage.Tests;

public sealed class EaseTests
{
    public static TheoryData<Ease> All => [.. Enum.GetValues<Ease>()];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_ease_runs_from_0_to_1_without_a_jump(Ease ease)
    {
        var largest = 0f;
        // A run from 0 to 1 in 1000 steps must have one of at least 0.001, so that bound catches a
        // curve that stands still; a step above 0.05 counts as a jump.
        for (var i = 0; i < 1000; i++)
            largest = MathF.Max(largest, MathF.Abs(Eases.At(ease, (i + 1) / 1000f) - Eases.At(ease, i / 1000f)));

        Assert.Equal(0, Eases.At(ease, 0));
        Assert.Equal(1, Eases.At(ease, 1));
        Assert.InRange(largest, 0.001f, 0.05f);
    }

    [Theory]
    [InlineData(Ease.Linear, 0.25f, 0.25f)]
    [InlineData(Ease.OutSine, 0.5f, 0.7071f)]
    [InlineData(Ease.InQuad, 0.25f, 0.0625f)]
    [InlineData(Ease.InOutCubic, 0.25f, 0.0625f)]
    [InlineData(Ease.OutQuart, 0.5f, 0.9375f)]
    [InlineData(Ease.InExpo, 0.5f, 0.03125f)]
    [InlineData(Ease.InCirc, 0.6f, 0.2f)]
    [InlineData(Ease.InBack, 0.5f, -0.0877f)]
    [InlineData(Ease.OutBack, 0.5f, 1.0877f)]
    [InlineData(Ease.OutElastic, 0.15f, 1.3536f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.7656f)]
    [InlineData(Ease.InOutFlash, 0.25f, 0.125f)]
    public void Eases_follow_their_formulas(Ease ease, float share, float expected) =>
        Assert.Equal(expected, Eases.At(ease, share), 0.0005f);

    [Theory]
    [InlineData(Ease.InBack)]
    [InlineData(Ease.OutBack)]
    [InlineData(Ease.InOutBack)]
    public void All_back_eases_mean_the_same_by_an_overshoot(Ease ease) =>
        Assert.Equal(Eases.At(ease, 0.2f), Eases.At(ease, 0.2f, 1.70158f));

    [Fact]
    public void Flash_with_swings_settles_on_the_end_in_smaller_and_smaller_ones()
    {
        var swings = new List<float> { 0 };
        // The curve starts below 1, so the first entry is the way up. Each change of side opens
        // another entry, which keeps the farthest distance from 1: the way up and 15 swings make
        // 16.
        var side = -1;
        for (var i = 1; i <= 10000; i++)
        {
            var beyond = Eases.At(Ease.InOutFlash, i / 10000f, 15) - 1;
            if (beyond != 0 && MathF.Sign(beyond) != side)
            {
                side = -side;
                swings.Add(0);
            }
            swings[^1] = MathF.Max(swings[^1], MathF.Abs(beyond));
        }

        Assert.Equal(16, swings.Count);
        Assert.Equal(swings.OrderDescending(), swings);
    }
}
