namespace Playhouse.Games.Boats;

/// <summary>
/// The penguins' game: each is brought to one of the places, by a drag or a tap. Once all places are taken they give a concert, then hop
/// home, and the game begins anew.
/// </summary>
public sealed class PenguinBand : Component
{
    internal PenguinDrag[] _penguins = [];
    internal PenguinDrop[] _places = [];

    /// <summary>One voice of the concert for each place. All run in step, and a place turns its own up while it is taken.</summary>
    internal SoundSource[] _tunes = [];

    /// <summary>Falls silent while any place is taken.</summary>
    internal IslandMusicPlayer _seaMusic = null!;

    /// <summary>All places are taken.</summary>
    internal readonly SceneEvent _onComplete = new();

    /// <summary>The concert is over, and all still sit in their places.</summary>
    internal readonly SceneEvent _onFinale = new();

    internal const float ConcertSeconds = 5.5f;

    /// <summary>Seconds from the end of the concert until the first hops home.</summary>
    private const float SurpriseSeconds = 0.8f;

    /// <summary>Seconds from one penguin that hops home to the next, another one after each concert.</summary>
    private static readonly float[] _leaveSeconds = [0.18f, 0, 0.3f];

    /// <summary>How near a place's middle a finger must let a penguin go for it to hop there.</summary>
    private const float Reach = 1.3f;

    private float _seaVolume;
    private int _concerts;

    /// <summary>When the concert began. Null before it.</summary>
    private float? _startTime;

    /// <summary>The one at home who stands nearest to the places. Null while there is none.</summary>
    public PenguinDrag? Waiting => Array.FindLast(_penguins, static penguin => penguin is { isOnIsland: true, isDropped: false });

    public PenguinDrop? FreePlace => Array.Find(_places, static place => place.Penguin == null);

    /// <summary>From 0 to 1: the first half counts the places that are taken, the second one the concert's time.</summary>
    public float Progress => _startTime is { } start
        ? 0.5f + 0.5f * Calc.Clamp01((Clock.Time - start) / ConcertSeconds)
        : 0.5f * CountTaken() / _places.Length;

    private IEnumerable<PenguinDrop> FreePlaces => _places.Where(static place => place.Penguin == null);

    protected override void OnWake()
    {
        foreach (var penguin in _penguins)
        {
            penguin._onClick.Add(() => FindAnyPlace(penguin));
            penguin._onEndDrag.Add(() => FindPlaceNearFinger(penguin));
        }
        _seaVolume = _seaMusic.onBoatVolume;
        foreach (var place in _places)
        {
            place._onDropIn.Add(PlayAlong);
            place._onDropOut.Add(StopConcert);
        }
    }

    internal int CountTaken()
    {
        var count = 0;
        foreach (var place in _places)
            count += place.Penguin != null ? 1 : 0;
        return count;
    }

    /// <summary>Puts back in their places those who sat there when the island was closed.</summary>
    public void Begin()
    {
        foreach (var place in _places)
            place.DropInDefaultPenguin();
    }

    /// <summary>Ends the play. Penguins in their places stay there, unless all places are taken; everybody else is home at once.</summary>
    public void End()
    {
        var isOver = FreePlace == null;
        StopConcert();
        StopCoroutines();
        foreach (var place in _places)
        {
            place._defaultPenguinDrag = isOver ? null : place.Penguin;
            if (place.Penguin is { } penguin)
                place.DropOut(penguin);
        }
        foreach (var penguin in _penguins)
            penguin.ResetPenguin();
        // They are seen there from the sea, too.
        foreach (var place in _places)
            place._defaultPenguinDrag?.DropToIsland(place.Transform);
        foreach (var tune in _tunes)
            tune.Stop();
    }

    /// <summary>Answers a tap on a place: whoever sits there hops on the spot, or else one comes from home.</summary>
    public void Invite(PenguinDrop place)
    {
        if ((place.Penguin ?? Waiting) is { isActive: true, IsTouching: false } penguin)
            place.DropIn(penguin, withAnimation: true);
    }

    /// <summary>The finger's place counts: in a quick drag the penguin is still on its way there.</summary>
    private void FindPlaceNearFinger(PenguinDrag penguin)
    {
        if (penguin.isDropped)
            return;
        var goal = penguin.joint!.Target;
        var nearest = FreePlaces.MinBy(place => Vector2.Distance(place.Transform.Position, goal));
        if (nearest != null && Vector2.Distance(nearest.Transform.Position, goal) < Reach)
            nearest.DropIn(penguin, withAnimation: true);
    }

    private void FindAnyPlace(PenguinDrag penguin)
    {
        // One that sits in a place already hops on the spot.
        if (penguin.isDropped)
            return;
        PenguinDrop[] free = [.. FreePlaces];
        if (free.Length > 0)
            Chance.Pick(free).DropIn(penguin, withAnimation: true);
        else
            penguin.HopHome();
    }

    private void PlayAlong()
    {
        QuietSea(0);
        foreach (var tune in _tunes)
            if (!tune.IsPlaying)
                tune.Play();
        if (_startTime != null || !_places.All(static place => place.Penguin is { isOnIsland: true }))
            return;
        _startTime = Clock.Time;
        _onComplete.Raise();
        Delay(() => StartCoroutine(Leave()), ConcertSeconds);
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
        var pause = _leaveSeconds[_concerts++ % _leaveSeconds.Length];
        _onFinale.Raise();
        yield return Wait.Seconds(SurpriseSeconds);
        foreach (var place in _places)
        {
            if (place.Penguin is not { IsTouching: false } penguin)
                continue;
            place.DropOut(penguin);
            penguin.HopHome();
            yield return Wait.Seconds(pause);
        }
    }
}
