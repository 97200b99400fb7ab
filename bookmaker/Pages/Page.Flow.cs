namespace Bookmaker;

// What follows what.
public abstract partial class Page
{
    /// <summary>Each start gives the next of these orders, and then no more; or all again with <c>Forever</c>.</summary>
    protected internal ByTurns ByTurns(params ReadOnlySpan<Order> orders) => new(this, orders);

    /// <summary>
    /// For what one touch changes and the next one changes back: gives these orders by turns. Some hands touch twice where they mean once,
    /// so a start that soon follows another does nothing.
    /// </summary>
    protected internal Plain Toggle(Order change, Order back)
    {
        var toggle = Listener(ByTurns(change, back).Forever()).FromTheStart();
        return Together(Call(toggle), toggle.Off, Wait(0.5f).Then(toggle));
    }

    /// <summary>Each start gives one of these orders, by chance.</summary>
    protected internal AnyOf AnyOf(params ReadOnlySpan<Order> orders) => new(this, orders);

    /// <summary>Gives all of these orders in the same moment. <c>Then</c> follows at once; <see cref="AllOf"/> waits.</summary>
    protected internal Plain Together(params ReadOnlySpan<Order> orders) =>
        new Plain(this, "Tunnel", "Start", "Complete").With(orders);

    /// <summary>One after the other, each as soon as the one before is over.</summary>
    protected internal Chain OneByOne(params ReadOnlySpan<Cue> cues) => new(this, cues);

    /// <summary>All start in the same moment, and it is over when the last of them is.</summary>
    protected internal AllOf AllOf(params ReadOnlySpan<Cue> cues) => new(this, cues);

    /// <summary>All begin with the page, whoever else starts them.</summary>
    protected internal Group AtTheStart(params ReadOnlySpan<Cue> cues) => new(this, cues);

    protected internal Wait Wait(float seconds) => new(this, seconds);

    /// <summary>Gives these orders again and again, from the beginning of the page.</summary>
    protected internal Wait Every(float seconds, params ReadOnlySpan<Order> orders)
    {
        var wait = new Wait(this, seconds).FromTheStart().Then(orders);
        return wait.Then(wait);
    }

    /// <summary>Counts its starts.</summary>
    protected internal Counter Counter() => new(this);

    /// <summary>Waits for a <see cref="Call"/>, and then gives these orders.</summary>
    protected internal Listener Listener(params ReadOnlySpan<Order> orders) => new(this, orders);

    protected internal Call Call(params Listener[] listeners) => new(this, listeners);

    /// <summary>Asks how far something has counted.</summary>
    protected internal Check Is(Counter counter, int number) =>
        new Check(this).Set("counter", Reference.To(counter)).Set("int_value", number);

    /// <summary>Counts one more in a score of the HUD.</summary>
    protected internal Plain Raise(string score) =>
        new Plain(this, "Sender", "Start").Set("dispatcher", new Reference(from => ScoreOf(from, score).Raised.Id));

    /// <summary>Counts one less in a score of the HUD.</summary>
    protected internal Plain Lower(string score) =>
        new Plain(this, "Sender", "Start").Set("dispatcher", new Reference(from => ScoreOf(from, score).Lowered.Id));

    /// <summary>Sets a score of the HUD back to 0.</summary>
    protected internal Plain Clear(string score) =>
        new Plain(this, "Sender", "Start").Set("dispatcher", new Reference(from => ScoreOf(from, score).Cleared.Id));

    /// <summary>Asks how high a score of the HUD is.</summary>
    protected internal Check Is(string score, int number) =>
        new Check(this).Set("counter", new Reference(from => ScoreOf(from, score).Counter.Id)).Set("int_value", number);

    /// <summary>Asks whether a thing can be seen.</summary>
    protected internal Check IsVisible(Thing thing) => Ask("visible", Reference.ToShown(thing.Look != null ? thing
        : thing.Parts().FirstOrDefault(part => part is { Look: not null, IsHidden: false })
            ?? throw Fault($"\"{thing.Name}\" shows nothing, so it is never visible")));

    /// <summary>Asks which frame a thing shows.</summary>
    protected internal Check IsFrame(Thing frames, int number) => Ask("currentFrame", Reference.ToShown(frames)).Set("int_value", number);

    /// <summary>Asks whether a thing stands at a point, or as near to it as <paramref name="within"/>.</summary>
    protected internal Check IsAt(Thing thing, Spot at, float within = 0.5f) =>
        // The book counts the depth towards the reader here.
        Ask("position", Reference.ToPlace(thing)).Set("vector_value", Vector3.Scale(GoalOf(thing, at), (Unit, Unit, -Unit)))
            .Set("radius", within * Unit);

    /// <summary>Asks how far a thing is to the right of the middle: <c>Less</c> and <c>More</c>.</summary>
    protected internal Check IsAcross(Thing thing, float x) =>
        Ask("worldPositionX", Reference.ToPlace(thing)).Set("float_value", x * Unit * WorldScale);

    /// <summary>Asks how high a thing is above the middle: <c>Less</c> and <c>More</c>.</summary>
    protected internal Check IsAbove(Thing thing, float y) =>
        Ask("worldPositionY", Reference.ToPlace(thing)).Set("float_value", y * Unit * WorldScale);

    /// <summary>Asks how far apart two things are: <c>Less</c> and <c>More</c>.</summary>
    protected internal Check IsApart(Thing thing, Thing other, float distance) =>
        Ask("distance", Reference.ToPlace(thing)).Set("object2", Reference.ToPlace(other)).Set("float_value", distance * Unit * WorldScale);

    /// <summary>Tells where a thing has moved between two starts.</summary>
    protected internal Heading DirectionOf(Thing thing) => new Heading(this).Set("object", Reference.ToPlace(thing));

    private static Score ScoreOf(Page from, string name) =>
        from.Book.AllPages.OfType<HudPage>().FirstOrDefault(hud => hud.Scores.ContainsKey(name)) is { } hud
            ? hud.Scores[name] : throw from.Fault($"the HUD keeps no score \"{name}\"");

    private Check Ask(string property, Reference thing) => new Check(this).Set("property", property).Set("object", thing);
}
