namespace Playhouse.Games.Boats;

/// <summary>
/// Penguins and a place for each: a tap sends one there too. Once all have theirs they play together, until they hop home laughing and
/// it begins anew.
/// </summary>
public sealed class PenguinBand : Component
{
    internal PenguinDrag[] _penguins = [];
    internal PenguinDrop[] _places = [];

    /// <summary>The voices of their tune, of which each place lets its own be heard.</summary>
    internal SoundSource[] _tunes = [];

    /// <summary>Silent as long as any of them plays.</summary>
    internal IslandMusicPlayer _seaMusic = null!;

    /// <summary>All places are taken.</summary>
    internal readonly SceneEvent _onComplete = new();

    /// <summary>They have played to the end.</summary>
    internal readonly SceneEvent _onFinale = new();

    private const float ConcertSeconds = 5.5f;

    /// <summary>In which all look up at the end, before the first hops home.</summary>
    private const float SurpriseSeconds = 0.8f;

    /// <summary>How far from a place's middle a penguin is let go for it.</summary>
    private const float Reach = 1.3f;

    /// <summary>From one penguin that hops home to the next.</summary>
    private const float LeaveSeconds = 0.18f;

    private float _seaVolume;

    /// <summary>When they began to play together.</summary>
    private float? _startTime;

    /// <summary>Where the hand may lead one. Null while all are busy.</summary>
    public PenguinDrag? Waiting => Array.Find(_penguins, static penguin => penguin is { isOnIsland: true, isDropped: false });

    public PenguinDrop? FreePlace => Array.Find(_places, static place => place.Penguin == null);

    /// <summary>How near the end is, from 0 to 1: the first half are the places that are taken.</summary>
    public float Progress => _startTime is { } start
        ? 0.5f + 0.5f * Calc.Clamp01((Clock.Time - start) / ConcertSeconds)
        : 0.5f * CountTaken() / _places.Length;

    protected override void OnWake()
    {
        foreach (var penguin in _penguins)
        {
            penguin._onClick.Add(() => FindPlace(penguin));
            penguin._onEndDrag.Add(() => Offer(penguin));
        }
        _seaVolume = _seaMusic.onBoatVolume;
        foreach (var place in _places)
        {
            place._onDropIn.Add(Listen);
            place._onDropOut.Add(StopConcert);
        }
    }

    /// <summary>They sit where they sat when the island was closed, unless all had found their places.</summary>
    public void Begin()
    {
        foreach (var place in _places)
            place.DropInDefaultPenguin();
    }

    public void End()
    {
        var isOver = FreePlace == null;
        StopConcert();
        StopRoutines();
        foreach (var place in _places)
        {
            place._defaultPenguinDrag = isOver ? null : place.Penguin;
            if (place.Penguin is { } penguin)
                place.DropOut(penguin);
        }
        foreach (var penguin in _penguins)
            penguin.ResetPenguin();
        // Seen from the sea, too.
        foreach (var place in _places)
            place._defaultPenguinDrag?.DropToIsland(place.Transform);
        foreach (var tune in _tunes)
            tune.Stop();
    }

    /// <summary>One that waits comes to this place, or whoever sits there hops.</summary>
    public void Call(PenguinDrop place)
    {
        if ((place.Penguin ?? Waiting) is { isActive: true, IsTouching: false } penguin)
            place.DropIn(penguin, withAnimation: true);
    }

    private int CountTaken()
    {
        var count = 0;
        foreach (var place in _places)
            count += place.Penguin != null ? 1 : 0;
        return count;
    }

    /// <summary>What counts is where the finger lets it go: in a quick drag the penguin is still on its way there.</summary>
    private void Offer(PenguinDrag penguin)
    {
        if (penguin.isDropped)
            return;
        var goal = penguin.joint!.Target;
        var nearest = _places.Where(static place => place.Penguin == null)
            .MinBy(place => Vector2.Distance(place.Transform.Position, goal));
        if (nearest != null && Vector2.Distance(nearest.Transform.Position, goal) < Reach)
            nearest.DropIn(penguin, withAnimation: true);
    }

    private void FindPlace(PenguinDrag penguin)
    {
        // One that sits in a place already hops on the spot.
        if (penguin.isDropped)
            return;
        PenguinDrop[] free = [.. _places.Where(static place => place.Penguin == null)];
        if (free.Length > 0)
            Chance.Pick(free).DropIn(penguin, withAnimation: true);
        else
            penguin.HopHome();
    }

    private void Listen()
    {
        QuietSea(0);
        foreach (var tune in _tunes)
            if (!tune.IsPlaying)
                tune.Play();
        if (_startTime != null || !_places.All(static place => place.Penguin is { isOnIsland: true }))
            return;
        _startTime = Clock.Time;
        _onComplete.Raise();
        Delay(() => StartRoutine(Leave()), ConcertSeconds);
    }

    private void StopConcert()
    {
        _startTime = null;
        CancelDelays();
        if (CountTaken() == 0)
            QuietSea(_seaVolume);
    }

    private void QuietSea(float volume)
    {
        _seaMusic.onBoatVolume = volume;
        _seaMusic.BoatEnter();
    }

    private IEnumerator<Wait> Leave()
    {
        _onFinale.Raise();
        yield return Wait.Seconds(SurpriseSeconds);
        foreach (var place in _places)
        {
            if (place.Penguin is not { IsTouching: false } penguin)
                continue;
            place.DropOut(penguin);
            penguin.HopHome();
            yield return Wait.Seconds(LeaveSeconds);
        }
    }
}
