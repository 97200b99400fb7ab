/*
 * Puts two friends into the valley, each a drawing whose parts sway and blink by themselves and
 * which has several answers to a touch. They share no state. PutIgua returns its figure for the
 * page to use further, while PutFlapper keeps its own.
 */
namespace Books.TheEggThatRolledAway;

internal abstract partial class ValleyPage
{
    /// <summary>A little flying reptile, who sat down on Igua's paint.</summary>
    protected void PutFlapper(Spot at, float scale)
    {
        var flapper = Put("flapper", at, scale);
        flapper["head"].Sway(8, 1.6f);
        Blink(flapper["lids.closed"], every: 3.1f);
        // The opposite angles make the wings beat as mirror images. A beat takes 0.18 seconds
        // there and back, so five fill the 0.9 seconds, just as long as the hop below.
        var flap = Together(
            For(0.9f, Turn(flapper["wing-left"], -40, 0.09f).AndBack()), For(0.9f, Turn(flapper["wing-right"], 40, 0.09f).AndBack()));
        flapper.Answers("flapper",
            Together(flap, MoveBy(flapper, 0, 0.9f, 0.45f).AndBack(), Briefly(flapper["beak.open"], flapper["beak.closed"], 0.8f)),
            Together(Turn(flapper["head"], 30, 0.25f).AndBack(), Briefly(flapper["beak.open"], flapper["beak.closed"], 0.4f)));
    }

    /// <summary>Igua measures the world with his thumb, as painters do, and paints on.</summary>
    protected Thing PutIgua(Spot at, float scale)
    {
        var igua = Put("igua", at, scale);
        igua["tail"].Sway(5, 2.3f);
        igua["head"].Sway(2.5f, 1.9f);
        igua["arm-near"].Sway(4, 1.4f);
        Blink(igua["lids.closed"], every: 3.9f);
        igua.Answers("igua-hm",
            Together(Turn([igua["arm-far"], igua["head"]], -9, 0.5f).AndBack(), Briefly(igua["lids.half"], igua["lids.open"])),
            Together(Laugh(igua), MoveBy(igua["hat"], 0, 0.7f, 0.25f).AndBack()),
            For(0.9f, Turn(igua["forearm-near"], 24, 0.15f).AndBack()));
        return igua;
    }
}
