namespace Stage.Tests;

public sealed class CurveTests
{
    [Theory]
    [InlineData(-1f, 2f)]
    [InlineData(0.5f, 3f)]
    [InlineData(1f, 4f)]
    [InlineData(2f, 4f)]
    [InlineData(3f, 8f)]
    [InlineData(9f, 8f)]
    public void A_curve_meets_its_keys_and_is_held_at_the_ends(float time, float expected)
    {
        var curve = new Curve(new CurveKey(1, 4, 0, float.PositiveInfinity), (0, 2), (3, 8));

        Assert.Equal(expected, curve.At(time), 0.0001f);
    }

    [Fact]
    public void A_smooth_curve_takes_its_slopes_from_the_neighbors()
    {
        var curve = Curve.Through((0, 0), (1, 2), (2, 2));

        Assert.Equal([2, 1, 0], Enumerable.Range(0, 3).Select(i => curve[i].In));
        Assert.Equal(1.125f, curve.At(0.5f), 0.0001f);
    }

    [Fact]
    public void A_written_key_moves_to_its_place_in_time()
    {
        var curve = Curve.Line((0, 0), (1, 10));
        Assert.Equal(2.5f, curve.At(0.25f), 0.0001f);

        curve[0] = (2, 20);

        Assert.Equal([10, 20], Enumerable.Range(0, curve.Count).Select(i => curve[i].Value));
        Assert.Equal(20, curve.At(2));
    }

    [Theory]
    [InlineData(0f, 1f, 1f)]
    [InlineData(0.5f, 0.5f, 0.5f)]
    [InlineData(0.75f, 0.25f, 0f)]
    [InlineData(2f, 0f, 0f)]
    public void A_gradient_blends_its_colors_and_alphas_apart(float time, float red, float alpha)
    {
        var gradient = new Gradient(new Color(1, 0, 0), new Color(0, 0, 1)) { Alphas = [(0.25f, 1), (0.75f, 0)] };

        Assert.Equal(new Color(red, 0, 1 - red, alpha), gradient.At(time));
    }
}
