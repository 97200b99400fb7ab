namespace Books.PipFetchesTheColours;

/// <summary>The buttons above all pages. They also know how many finished toys wait for their reward.</summary>
internal sealed class Buttons() : Hud(Does.Open<Title>())
{
    protected override void Direct()
    {
        base.Direct();
        var toys = Score(PolarPage.Toys);
        WhenAppCalls("DecrementSticker", toys.Back);
    }
}
