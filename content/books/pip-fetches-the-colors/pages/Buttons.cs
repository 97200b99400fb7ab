namespace Books.PipFetchesTheColors;

/// <summary>The buttons above all pages. They also know how many finished toys wait for their reward.</summary>
internal sealed class Buttons() : Hud(Does.Open<Title>())
{
    protected override void Direct()
    {
        base.Direct();
        Score(PolarPage.Toys);
        // The color of each area of the curtain, which hangs at the window when the lights come.
        foreach (var area in Bedroom.Areas)
            Score(area);
        // How often each color was used for the quilt.
        foreach (var color in PolarPage.Colors)
            Score(Bedroom.Quilt + color);
        Score(Bedroom.Quilt);
        Score(Night.Stars);
    }
}
