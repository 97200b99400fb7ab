using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>One guest at a time wishes for something to eat. When it comes true, all are happy.</summary>
internal sealed class Wishes : Component
{
    internal SceneObject[] _guests = [];
    internal WishBubble _bubble = null!;
    internal CloudHintShowDispatcher _next = null!;
    internal HappyReactionDispatcher _joy = null!;

    /// <summary>Tells when the guest has waited long.</summary>
    internal InactivityHandler _patience = null!;

    /// <summary>What the room has ready, or can have in the next moment. The room sets it as it is made.</summary>
    internal Func<IReadOnlyList<CafeId>> _inReach = NothingInReach;

    /// <summary>What is seen in the cloud. A room sets it whose tastes look otherwise there, such as a flavor of ice cream.</summary>
    internal Func<CafeId, SceneObject> _picture = DrawnByName;

    /// <summary>Seconds before a wish is shown.</summary>
    private const float Pause = 1;

    /// <summary>Seconds after which a guest who still waits points at its mouth again.</summary>
    private const float Patience = 15;

    /// <summary>The one who wishes, or will in a moment: a tapped dish goes there.</summary>
    public SceneObject Guest { get; private set; } = null!;

    /// <summary>What the cloud shows; null while there is none.</summary>
    public CafeId? Wished { get; private set; }

    public static Wishes AddTo(SceneObject root, SceneObject[] guests)
    {
        var wishes = root.Add(new Wishes
        {
            _guests = guests,
            _bubble = WishBubble.AddTo(root),
            _next = root.Add(new CloudHintShowDispatcher()),
            _joy = root.Add(new HappyReactionDispatcher()),
            _patience = root.Add(new InactivityHandler { _inactivityDelay = Patience }),
        });
        root.ListenTo<MiniGamesChannel.EffectEndedSignal>(wishes.Begin);
        root.ListenTo<MiniGamesChannel.CloudHintShowSignal>(wishes.Show);
        root.ListenTo<MiniGamesChannel.ReturnBeganSignal>(wishes.End);
        return wishes;
    }

    protected override void OnWake()
    {
        Guest = Chance.Pick(_guests);
        _patience._inactive.Add(Beg);
    }

    /// <summary>Lets a guest have a wish after a short pause.</summary>
    public void Begin()
    {
        CancelDelays();
        Delay(_next.DispatchCloudHintShow, Pause);
    }

    /// <summary>Ends all wishes until the next room begins them.</summary>
    public void End()
    {
        Forget();
        (_inReach, _picture) = (NothingInReach, DrawnByName);
    }

    /// <summary>Shows a wish of <see cref="Guest"/>, who points at its mouth, since two heads are near some clouds.</summary>
    public void Show()
    {
        var inReach = _inReach();
        if (inReach.Count == 0)
        {
            Begin();
            return;
        }
        var taste = Chance.Pick(inReach);
        Wished = taste;
        _bubble.Show(Array.IndexOf(_guests, Guest), taste, _picture(taste));
        Beg();
        _patience.StartWaiting();
    }

    /// <summary>Checks whether a dish that was eaten is what was wished for.</summary>
    public void Judge(SceneObject guest, IObjectIdentifier dish)
    {
        if (guest == Guest)
        {
            if (Wished is { } wished && dish.Identifiers.Contains((int)wished))
                ComeTrue();
            Guest = NextAfter(guest);
        }
        else if (Wished is { } wished && _inReach().Contains(wished))
        {
            return;
        }
        Forget();
        Begin();
    }

    /// <summary>Picks the next guest, preferably one that could eat at once.</summary>
    private SceneObject NextAfter(SceneObject guest)
    {
        SceneObject[] others = [.. _guests.Where(other => other != guest)];
        SceneObject[] free = [.. others.Where(static other => !other.Get<CommonCharacterAnimator>()!.IsBusy())];
        return Chance.Pick(free.Length > 0 ? free : others);
    }

    private void Beg()
    {
        StopCoroutines();
        StartCoroutine(PointAtMouth(Guest.Get<CommonCharacterAnimator>()!));
    }

    private static IEnumerator<Wait> PointAtMouth(CommonCharacterAnimator guest)
    {
        // It may still cheer for another one, and forgets what is asked of it as it comes to rest.
        yield return Wait.While(guest.IsBusy);
        yield return Wait.Seconds(0.1f);
        guest.PlayAttention();
    }

    private void Forget()
    {
        CancelDelays();
        StopCoroutines();
        _patience.StopWaiting();
        Wished = null;
        _bubble.Hide();
    }

    private void ComeTrue()
    {
        _bubble.Burst();
        _joy.DispatchHappyAnimation();
    }

    private static IReadOnlyList<CafeId> NothingInReach() => [];

    private static SceneObject DrawnByName(CafeId taste) => Content.Figure(Taste.Of(taste).Name);
}
