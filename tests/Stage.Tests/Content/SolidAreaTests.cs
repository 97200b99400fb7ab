namespace Stage.Tests;

public sealed class SolidAreaTests
{
    [Theory]
    [InlineData("M0 0H300V200H0Z", 1, "0 0 300 200")]
    [InlineData("M0 0H300V200H0Z", 0.99, "")]
    [InlineData("M0 0H100V90H0Z", 1, "0 120 88 80")]
    [InlineData("M0 0H100V50H0Z", 1, "")]
    [InlineData("M0 0H300V200H0ZM96 80V120H200V80Z", 1, "0 128 300 72, 0 0 300 72, 208 72 92 56, 0 72 88 56")]
    [InlineData("M0 0H300V200H200V96H0Z", 1, "0 112 300 88, 208 0 92 112")]
    [InlineData("M0 0H300V200H0Z", 1, "0 0 300 200", "repeat toy")]
    [InlineData("M0 100H300V200H0Z", 1, "0 8 300 80", "repeat toy")]
    [InlineData("M0 0H200V200H0Z", 1, "8 0 184 200", "repeat toy")]
    public void They_keep_away_from_all_that_is_clear(string shape, double opacity, string solid, string settings = "")
    {
        using var folder = new PackedFolder(
            ("toys/pack.txt", $"scale 1 toy\n{settings}"),
            ("toys/toy.svg",
                FormattableString.Invariant(
                    $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 300 200'><path d='{shape}' opacity='{opacity}'/></svg>")));
        using var host = folder.Open();
        Content.Load("toys");
        host.Frame();

        var toy = Content.Art("toys/toy");
        Assert.Equal(solid, string.Join(", ", toy.Solid.Select(area =>
            $"{area.X - toy.Source.X} {area.Y - toy.Source.Y} {area.Width} {area.Height}")));
    }
}
