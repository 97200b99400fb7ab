namespace Books;

/// <summary>What the pages of all stories have in common: the picture, the text, a tune, and small motions.</summary>
internal abstract partial class StoryPage : Page
{
    /// <summary>Seconds after which somebody who reads alone is told what to do. No narrator takes so long for a page.</summary>
    private const float Patience = 20;

    /// <summary>Reads the text on the paper. Pause it before somebody else speaks, or stop it.</summary>
    protected Reading? Narrator { get; private set; }

    /// <summary>The picture and the text. The tune begins while the page is still turning, by an arrow or a stroke of the finger.</summary>
    protected Sound Open(string tune)
    {
        TurnBySwipe();
        Backdrop();
        Narrator = ReadAloud();
        ReadAndRepeat(Narrator);
        var music = Music(tune, volume: 0.4f);
        WhenAnyOpened(music);
        return music;
    }

    /// <summary>Begins with the page, and anew whenever the words on the paper are touched.</summary>
    protected void ReadAndRepeat(Reading reading) =>
        Choose(Box("Words", at: (0, -4.05f), width: 14.4f, height: 2.5f, "#ffffff", inside: OnScreen).SeeThrough(0), bounce: 0)
            .With(reading.FromTheStart());

    /// <summary>Comes unless it is stopped before.</summary>
    protected Wait TipAfterRest() => Wait(Patience).Then(Tip(Name + "-tip"));

    /// <summary>
    /// A hand shows what to do: it comes, presses, and draws along these points. For <see cref="Page.Beckon(Things, float, Order?)"/>.
    /// </summary>
    /// <param name="seconds">From each point to the next.</param>
    protected Chain Gesture(float seconds, params Spot[] way) =>
        this.ShowOnce(Kind == PageKind.Page3D ? OnScreen : null, seconds, way);

    /// <summary>A hand shows what to do, as a part of another thing, such as <see cref="Page.OnScreen"/>.</summary>
    protected Chain Gesture(Thing inside, float seconds, params Spot[] way) => this.ShowOnce(inside, seconds, way);

    /// <summary>A button that is worth a touch grows for a moment.</summary>
    protected Motion Invite(Thing button) => Resize(button, 1.15f, 0.3f).AndBack();

    /// <summary>For everybody who has lids and a mouth.</summary>
    protected Plain Laugh(Thing friend) =>
        Together(Briefly(friend["mouth.open"], friend["mouth.smile"]), Briefly(friend["lids.happy"], friend["lids.open"]));

    /// <summary>Changes to one variant, and then to the usual one.</summary>
    protected Plain Briefly(Thing variant, Thing usual, float seconds = 1) =>
        Together(Change(variant), Wait(seconds).Then(Change(usual)));

    /// <summary>Shows its second picture for a moment.</summary>
    protected Frames Peek(Thing sleeper, float seconds = 1.4f) =>
        PlayFrames(sleeper, 1, 2, secondsEach: 0.05f).Then(Wait(seconds).Then(PlayFrames(sleeper, 2, 1, secondsEach: 0.05f)));

    /// <summary>A motion that goes on for some seconds only.</summary>
    protected Plain For(float seconds, Motion motion) => Together(motion.Forever().HomeIfStopped(), Wait(seconds).Then(motion.Off));

    /// <summary>Appears at one point, goes to another and is gone.</summary>
    protected Chain Fly(Thing thing, Spot from, Spot to, float seconds, Ease ease = Ease.OutQuad, float fade = 0.2f) =>
        OneByOne(Move(thing, from, 0).With(Show(thing, 0)), Move(thing, to, seconds, ease), Hide(thing, fade));

    /// <summary>Comes by again and again, and is already on its way when the page opens.</summary>
    protected void Pass(Thing thing, (float X, float Y) from, (float X, float Y) to, float seconds)
    {
        var share = (to.X - thing.At.X + to.Y - thing.At.Y) / (to.X - from.X + to.Y - from.Y);
        Move(thing, to, seconds * share, Ease.Linear).Then(Move(thing, from, 0).Then(Move(thing, to, seconds, Ease.Linear).Forever()));
    }
}
