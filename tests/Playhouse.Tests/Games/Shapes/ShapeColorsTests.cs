using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class ShapeColorsTests
{
    private const float LeastContrast = 1.4f;
    private const float LeastBlue = 0.3f;

    /// <param name="red">The share that red has in what such a child sees of red and green; all that it sees besides is blue.</param>
    [Theory]
    [InlineData(0.11f)]
    [InlineData(0.29f)]
    public void Children_who_see_red_and_green_alike_tell_any_two_colors_apart(float red)
    {
        var seen = ShapeTables.Colors
            .Select(color => (color.Id, Light: Calc.Lerp(LightOf(color.Color.G), LightOf(color.Color.R), red), Blue: color.Color.B))
            .ToArray();

        Assert.Empty(
            from bright in seen
            from dark in seen
            where bright.Light > dark.Light
                && bright.Light < dark.Light * LeastContrast
                && MathF.Abs(bright.Blue - dark.Blue) < LeastBlue
            select $"{bright.Id} and {dark.Id}");
    }

    private static float LightOf(float value) => MathF.Pow(value, 2.2f);
}
