namespace Books.PipFetchesTheColours;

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
        foreach (var colour in PolarPage.Colours)
            Score(Bedroom.Quilt + colour);
        Score(Bedroom.Quilt);
        Score(Night.Stars);
    }
}
