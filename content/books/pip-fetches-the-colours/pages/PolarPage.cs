namespace Books.PipFetchesTheColours;

/// <summary>What the pages have in common: a tune, Pip, and the cap in which he carries the colours home.</summary>
internal abstract class PolarPage : StoryPage
{
    /// <summary>As they lie in the cap, from the brim up.</summary>
    protected static readonly string[] Colours = ["red", "orange", "yellow", "green", "blue", "violet"];

    protected Sound Open() => Open("polar");

    /// <summary>Pip, who laughs, flaps and twirls his bobble when he is touched.</summary>
    /// <param name="colours">How many his cap has already; the stripes of the others wait to be shown.</param>
    protected Thing PutPip(Spot at, float scale = 0.55f, int colours = 0, Thing? inside = null)
    {
        var pip = Put("pip", at, scale, inside: inside);
        foreach (var colour in Colours[colours..])
            pip["stripe-" + colour].Hidden();
        pip["bobble"].Sway(7, 1.1f);
        pip["scarf"].Breathe(0.015f, 1.7f);
        pip["tail"].Sway(8, 0.9f);
        Blink(pip["lids.closed"], every: 3.6f);
        pip.Answers("pip-giggle",
            Laugh(pip),
            Together(Laugh(pip), Flap(pip)),
            Together(Turn(pip["bobble"], 360, 0.7f), Turn(pip["head"], -8, 0.35f).AndBack()));
        return pip;
    }

    /// <summary>Both flippers, up and down.</summary>
    protected Plain Flap(Thing pip) => Together(
        For(0.9f, Turn(pip["arm-left"], -50, 0.1f).AndBack()), For(0.9f, Turn(pip["arm-right"], 50, 0.1f).AndBack()));
}
