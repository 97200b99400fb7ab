namespace Books.CompCantSleep;

/// <summary>How everybody comes to bed: Comp tries it too, somebody brings what is missing, and the light goes out.</summary>
internal abstract partial class BedtimePage
{
    private Counter? _dark;
    private Chain? _pointAtLamp;

    /// <summary>Those that were taken. The light, when it is out, is one of them.</summary>
    protected Counter Steps => field ??= Counter();

    /// <summary>0 until a friend is asleep.</summary>
    protected Counter Asleep => field ??= Counter();

    /// <summary>A blossom that shines until it is touched.</summary>
    protected void PutLamp(Spot at, float scale, bool isMirrored = false)
    {
        var bell = at.Beside((isMirrored ? -1.66f : 1.66f) * scale, 2.8f * scale);
        var shine = Put("lamp-light", bell, scale: 0.9f * scale).Breathe(0.05f, 1.4f);
        var lamp = Put("lamp", at, scale);
        if (isMirrored)
            lamp.Mirrored();
        lamp["bell"].Sway(5, 1.5f);
        _dark = Counter();
        var goesOut = Together(_dark, Steps, Change(lamp["light.off"]), Hide(shine, 0.6f));
        var lights = Together(_dark.Zero, Steps.Back, Change(lamp["light.on"]), Show(shine, 0.3f));
        Tap(lamp, bounce: 0.05f).With(
            Turn(lamp["bell"], 14, 0.2f).AndBack(), Toggle(goesOut, lights), Is(_dark, 0).Yes(Play("lamp-on")).No(Play("lamp-out")));
        _pointAtLamp = Gesture(0.4f, bell);
    }

    /// <summary>What a friend needs for the night can be carried to it.</summary>
    /// <param name="within">So far from there it may be let go: anywhere on the friend.</param>
    /// <param name="friend">Who may be away. Then it goes back to where it was.</param>
    /// <returns>A hand that shows it.</returns>
    protected Chain Bring(Thing missing, Spot to, float within, Thing? friend, params ReadOnlySpan<Order> orders)
    {
        Tap(missing, "pick-up");
        var carry = Carry(missing, to, within, seconds: friend is null ? 0.5f : 0.25f).FromTheStart();
        var tucksIn = Together([Progress, Steps, Hide(missing, 0), Play("tuck-in"), .. orders]);
        carry.Then(friend is null ? tucksIn
            : IsAt(friend, friend, within: 1).Yes(tucksIn).No(Move(missing, missing, 0.6f).Then(carry.Off, carry)));
        return Gesture(1.4f, missing, to);
    }

    /// <summary>
    /// Comp does as his friend does whenever he is touched, each time in another way. What is still missing for the night is what a hand
    /// shows, one thing after the other.
    /// </summary>
    /// <param name="missing">What is to be brought, and the hand that shows it.</param>
    protected void Try(Thing comp, (Thing Thing, Chain Point) missing, params Chain[] ways)
    {
        var (tip, tries, busy) = (TipAfterRest(), Counter(), Counter());
        foreach (var way in ways)
            // He only laughs for a while, so that his friend is at home when something is brought.
            way.Then(busy, IsVisible(missing.Thing).Yes(Wait(10).Then(busy.Zero)).No(busy.Zero));
        Tap(comp, "comp-giggle").With(tip.Off, tries, Is(busy, 0).Yes(busy, ByTurns([.. ways]).Forever()));
        var next = Is(tries, 0).Yes(Gesture(0.4f, ((Spot)comp).Beside(0.2f, 0.9f))).No(
            IsVisible(missing.Thing).Yes(missing.Point).No(Is(_dark!, 0).Yes(_pointAtLamp!)));
        Beckon(by: Is(busy, 1).No(Is(Asleep, 0).Yes(next)), after: 5);
    }

    /// <summary>Once all steps are taken, a friend is asleep: a star wakes for it, and the app hears of it.</summary>
    /// <param name="nose">Where the sleeper's breath is.</param>
    protected void FallAsleep(string friend, int steps, Spot nose, Spot star, params ReadOnlySpan<Order> orders)
    {
        var snore = PutSnore(nose, scale: 0.55f, seconds: 2).Hidden();
        var sleepy = Put("star", star, scale: 0.9f).Hidden();
        sleepy.Breathe(0.1f, 1.5f);
        sleepy.Answers("star-wakes", Turn(sleepy, 360, 0.9f), MoveBy(sleepy, 0, -0.5f, 0.4f).AndBack());
        Asleep.Reaches(1,
        [
            CallApp("RecieveMessage", "method=" + friend, PutHost()), Play("star-wakes"), Show([snore, sleepy], 0.5f),
            Resize(sleepy, 1.5f, 0.4f).AndBack(), .. orders,
        ]);
        Steps.Reaches(steps, Asleep);
    }
}
