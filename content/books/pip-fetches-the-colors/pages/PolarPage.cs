namespace Books.PipFetchesTheColors;

/// <summary>What the pages have in common: a tune, Pip, and the cap in which he carries the colors home.</summary>
internal abstract class PolarPage : StoryPage
{
    /// <summary>As they lie in the cap, from the brim up.</summary>
    internal static readonly string[] Colors = ["red", "orange", "yellow", "green", "blue", "violet"];

    /// <summary>The score of those that are finished and not yet rewarded: each of them says <c>Raise(Toys)</c>.</summary>
    internal const string Toys = "toys";

    protected Sound Open() => Open("polar");

    /// <summary>Pip, who laughs, flaps and twirls his bobble when he is touched.</summary>
    /// <param name="colors">How many his cap has already; the stripes of the others wait to be shown.</param>
    protected Thing PutPip(Spot at, float scale = 0.55f, int colors = 0, Thing? inside = null)
    {
        var pip = Put("pip", at, scale, inside: inside);
        foreach (var color in Colors[colors..])
            pip["stripe-" + color].Hidden();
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

    /// <summary>Sparkles fly in all directions when everything is done.</summary>
    protected Pouring Feast(Spot at, Thing? inside = null) => Pour(
        PutSwarm("stardust", at, Swarm.Sparks with { AtOnce = 40, Speed = 5, Seconds = (0.9f, 1.8f) }, scale: 0.9f, inside: inside));

    /// <summary>A gull, who beats her wings and has an opinion.</summary>
    protected Thing PutGull(Spot at, float scale = 1, Thing? inside = null)
    {
        var gull = Put("gull", at, scale, inside: inside).Float(0.25f, 1.1f);
        gull["wing-near"].Sway(22, 0.45f);
        gull["wing-far"].Sway(-20, 0.45f);
        Blink(gull["eyes.closed"], every: 3.3f);
        gull.Answers("gull-cry",
            Together(Briefly(gull["beak.open"], gull["beak.closed"], 0.7f), Turn(gull["head"], 14, 0.3f).AndBack()),
            Turn(gull, 360, 0.8f));
        return gull;
    }

    /// <summary>A snowman, who greets with his hat, and sneezes his nose away.</summary>
    protected Thing PutSnowman(Spot at, float scale = 1)
    {
        var snowman = Put("snowman", at, scale);
        snowman["arm-right"].Sway(6, 1.3f);
        Blink(snowman["eyes.closed"], every: 4.4f);
        snowman.Answers("snow-crunch",
            Together(MoveBy(snowman["hat"], 0, 0.7f, 0.3f).AndBack(), Turn(snowman["arm-left"], -30, 0.3f).AndBack()),
            Together(MoveBy(snowman["nose"], 0.9f, 0, 0.2f, Ease.OutQuad).AndBack(), Turn(snowman["nose"], 360, 0.6f)),
            Turn(snowman["head"], 360, 0.9f));
        return snowman;
    }

    /// <summary>An owl, who sleeps until somebody opens her eyes.</summary>
    protected Thing PutOwl(Spot at, float scale)
    {
        var owl = Put("owl", at, scale);
        owl.Answers("owl-hoot", Turn(owl["owl"], 10, 0.3f).AndBack(), MoveBy(owl["owl"], 0, 0.4f, 0.25f).AndBack());
        return owl;
    }

    /// <summary>What stands on the snow darkens it a little.</summary>
    protected Thing Shadow(Spot at, float width, Thing? inside = null) => Put("shadow", at, scale: width / 4, inside: inside);

    /// <summary>A hare in a scarf, whose ears are never quite still.</summary>
    protected Thing PutHare(Spot at, float scale = 1)
    {
        var hare = Put("hare", at, scale);
        hare["ear-left"].Sway(5, 1.9f);
        hare["ear-right"].Sway(-6, 1.5f);
        Blink(hare["lids.closed"], every: 3.9f);
        hare.Answers("hop",
            Together(Laugh(hare), MoveBy(hare, 0, 0.7f, 0.2f, Ease.OutQuad).AndBack()),
            Together(Turn(hare["ear-left"], 70, 0.25f).AndBack(), Turn(hare["ear-right"], -70, 0.25f).AndBack()));
        return hare;
    }
}
