namespace Bookmaker;

// What fingers do, and what happens while they rest.
public abstract partial class Page
{
    /// <summary>
    /// Answers a finger in the moment in which it comes down, however fast it taps: with a bounce, and a sound of their own. 0.1 is a usual
    /// bounce, 0 none. Several things bounce together.
    /// </summary>
    protected internal Tap Tap(Things things, string? sound = null, float bounce = 0.1f, float seconds = 0.15f)
    {
        var tap = Touch(things, waits: false, bounce, seconds);
        return sound is null ? tap : tap.With(Play(sound));
    }

    /// <summary>
    /// As <see cref="Tap"/>, but it only bounces with the finger: sound and orders wait until that lifts, and never come if it slips
    /// away. For signposts and whatever else turns the page.
    /// </summary>
    protected internal Tap Choose(Things things, string? sound = null, float bounce = 0.1f, float seconds = 0.15f)
    {
        var tap = Touch(things, waits: true, bounce, seconds);
        return sound is null ? tap : tap.Set("audio", Book.Sound(this, sound)).Set("tag", "SoundFX");
    }

    /// <summary>
    /// Shows a child who rests what can be touched next: these hop now and then, each of them until it was touched. The HUD's arrow waits
    /// for that, but not for ever.
    /// </summary>
    /// <param name="after">Seconds without a touch.</param>
    /// <param name="by">What it does instead of hopping.</param>
    protected internal Beckon Beckon(Things things, float after = 8, Order? by = null) => new(this, things, after, by);

    /// <summary>Tells the HUD that the child is busy.</summary>
    internal Plain Stir() => new Plain(this, "Sender", "Start").Set("dispatchers", new Reference(from =>
        from.Book.AllPages.OfType<HudPage>().SelectMany(page => page.Stirred).Select(listener => listener.Id).ToArray()));

    private Tap Touch(Things things, bool waits, float bounce, float seconds)
    {
        var tap = new Tap(this, waits, bounce == 0 ? null : Squash(things, bounce, seconds)).Set("objects", Reference.ToBodies(things));
        foreach (var thing in things)
            thing.Tap = thing.Tap is null ? tap : throw Fault($"\"{thing.Name}\" answers touches already: put all into one Tap");
        return tap;
    }

    /// <summary>Down quickly, so that the first frame shows it, and up slowly.</summary>
    private Motion Squash(Things things, float bounce, float seconds) =>
        Motion("scale", things, (1 - bounce, 1 + bounce, 1), seconds / 2, Ease.OutQuad, isOffset: false).By(things, isShare: true)
            .AndBack(seconds * 1.5f);

    /// <summary>Every touch begins the child's rest anew.</summary>
    private void WatchRest()
    {
        var taps = AllCues(Cues).OfType<Tap>().ToArray();
        if (taps.Length == 0)
            return;
        Order[] stirred = [Stir(), .. AllCues(Cues).OfType<Beckon>().Select(beckon => (Order)beckon.Rest)];
        foreach (var tap in taps)
            tap.Connect("MouseDown", stirred);
    }
}
