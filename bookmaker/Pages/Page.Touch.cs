namespace Bookmaker;

// What fingers do, and what happens while they rest.
public abstract partial class Page
{
    /// <summary>Cues for which fingers go across the page.</summary>
    private static readonly string[] _drags = ["Drag", "DragPath", "Influence", "CameraZone", "ScreenTap", "Coloring"];

    /// <summary>So many touches in a row may move nothing on, before the hand no longer waits for the child to rest.</summary>
    private const int Tries = 3;

    private readonly List<Wait> _rests = [];
    private readonly List<Order> _stopsWithTouch = [];

    private bool _turnsBySwipe;
    private Plain? _progress;

    /// <summary>
    /// Tells that the child got on, so whatever shows what to do waits again. What beckons, and the games over a page, start it by
    /// themselves.
    /// </summary>
    protected internal Plain Progress => _progress ??= Together();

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
    /// away. For signposts and whatever else turns the page. Without a bounce, a stroke across the page can begin on it.
    /// </summary>
    protected internal Tap Choose(Things things, string? sound = null, float bounce = 0.1f, float seconds = 0.15f)
    {
        var tap = Touch(things, waits: true, bounce, seconds);
        return sound is null ? tap : tap.Set("audio", Book.Sound(this, sound)).Set("tag", "SoundFX");
    }

    /// <summary>
    /// Each of these things can be carried. Let go near the place, it settles there; anywhere else, it goes home. When it has settled, it
    /// can't be carried any more.
    /// </summary>
    /// <param name="within">How near is near enough.</param>
    protected internal Carry Carry(Things things, Spot to, float within = 1.2f, float seconds = 0.4f) =>
        new(this, things, to, within, seconds);

    /// <summary>A thing can be pulled along a path, at whose beginning it stands then.</summary>
    /// <param name="reach">How far the finger may be ahead. Bends of the path lie farther apart.</param>
    protected internal Pull PullAlong(Thing thing, Thing path, float reach = 2.5f) => new(this, thing, path, reach);

    /// <summary>A thing that a finger turns, and flings.</summary>
    protected internal Wheel Wheel(Thing thing) => new(this, thing);

    /// <summary>A thing goes to wherever this zone is tapped, and faces its way. It is drawn as it looks to the right.</summary>
    /// <param name="over">From <see cref="TapZone(string, Spot, float, float, Thing?)"/>.</param>
    /// <param name="speed">In a second.</param>
    protected internal Lead Lead(Thing thing, Thing over, float speed, Ease ease = Ease.InOutSine) => new(this, thing, over, speed, ease);

    /// <summary>Whenever a thing touches one of the others.</summary>
    protected internal Meeting WhenMeets(Thing thing, Things others, params ReadOnlySpan<Order> orders) => new(this, thing, others, orders);

    /// <summary>Fingers draw with these copies wherever they go: each leads one along, until it lifts.</summary>
    protected internal Fingers Fingers(Copies copies) => new(this, copies);

    /// <summary>Feels a finger wherever it comes down. What lies there feels it too.</summary>
    protected internal Fingers Fingers() => new(this, copies: null);

    /// <summary>
    /// When a finger strokes across the page. One that is on a thing that answers it does no such thing. For pages on which nothing is
    /// dragged.
    /// </summary>
    protected internal Swipe WhenSwiped(Order? left = null, Order? right = null, Order? up = null, Order? down = null) =>
        new(this, ("Left", left), ("Right", right), ("Up", up), ("Down", down));

    /// <summary>A finger that strokes across the page turns it, unless something on it is dragged.</summary>
    protected internal void TurnBySwipe() => _turnsBySwipe = true;

    /// <summary>
    /// Shows a child who rests what can be touched next: these hop now and then, each of them until it was touched. The HUD's arrow waits
    /// for that, but not for ever.
    /// </summary>
    /// <param name="after">Seconds without a touch.</param>
    /// <param name="by">What it does instead of hopping.</param>
    protected internal Beckon Beckon(Things things, float after = 8, Order? by = null) => new(this, things, after, by);

    /// <summary>
    /// Is over when the child has rested for so long. Each touch begins it anew, but for a child who keeps trying in vain: for that one it
    /// goes on until there is <see cref="Progress"/>.
    /// </summary>
    protected internal Wait Rest(float seconds)
    {
        var rest = Wait(seconds);
        _rests.Add(rest);
        return rest;
    }

    /// <summary>Whatever begins each <see cref="Rest"/> anew stops this.</summary>
    protected internal void StopWithTouch(Cue cue) => _stopsWithTouch.Add(cue.Off);

    /// <summary>
    /// Gives this order whenever a child rests, until it is stopped: one that asks what is still missing, and lets a hand show that.
    /// </summary>
    /// <param name="after">Seconds without a touch.</param>
    protected internal Beckon Beckon(Order by, float after = 8) => new(this, after, by);

    /// <summary>Tells the HUD that the child is busy.</summary>
    internal Plain Stir() => new Plain(this, "Sender", "Start").Set("dispatchers", new Reference(from =>
        from.Book.AllPages.OfType<HudPage>().SelectMany(page => page.Stirred).Select(listener => listener.Id).ToArray()));

    private Tap Touch(Things things, bool waits, float bounce, float seconds)
    {
        var squash = bounce == 0 || IsPrinted ? null : Squash(things, bounce, seconds);
        var tap = new Tap(this, waits, squash).Set("objects", Reference.ToTouched(things));
        foreach (var thing in things)
            thing.Tap = thing.Tap is null ? tap : throw Fault($"\"{thing.Name}\" answers touches already: put all into one Tap");
        return tap;
    }

    /// <summary>A bounce: down quickly, so that the first frame shows it, and up slowly.</summary>
    private Motion Squash(Things things, float bounce, float seconds) =>
        Motion("scale", things, (1 - bounce, 1 + bounce, 1), seconds / 2, Ease.OutQuad, isOffset: false).By(things, isShare: true)
            .AndBack(seconds * 1.5f);

    internal Thing Zone(Thing zone) => zone.Look is TapZoneLook ? zone : throw Fault($"\"{zone.Name}\" is no TapZone");

    private void AddSwipe()
    {
        if (_turnsBySwipe && !IsSpread && !AllCues(Cues).Any(cue => _drags.Contains(cue.Kind)))
            WhenSwiped(left: TurnPage(), right: TurnBack());
    }

    /// <summary>Where fingers are felt anywhere, no other touch counts.</summary>
    private void WatchRest()
    {
        var touches = AllCues(Cues).Where(cue => cue.ExitOfTouch != null).ToArray();
        if (Array.Exists(touches, touch => touch is Fingers))
            touches = [.. touches.OfType<Fingers>()];
        if (touches.Length == 0)
            return;
        WatchReading();
        // A window has hands of its own. Behind it the child is as new to the page.
        foreach (var window in AllCues(Cues).Where(static cue => cue.Kind == Popup).ToArray())
            foreach (var exit in (string[])["Start", "Complete", "Stop"])
                window.Connect(exit, [Progress]);
        Order[] anew = [Stir(), .. _stopsWithTouch, .. _rests];
        var tries = Counter();
        tries.Then(Is(tries, Tries + 1).Less(anew));
        _progress?.With([tries.Zero, .. anew]);
        foreach (var touch in touches)
            touch.Connect(touch.ExitOfTouch!, [tries]);
    }
}
