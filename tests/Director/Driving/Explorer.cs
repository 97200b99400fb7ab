using Stage;

namespace Director;

/// <summary>
/// A curious child, who taps whatever answers, and so gets into any game without knowing it. Things that were tapped least come first,
/// and before them the buttons, from the right: there are those that lead on.
/// </summary>
internal sealed class Explorer(Driver driver)
{
    /// <summary>It looks for things to tap in steps of so many pixels. Nothing that answers is much smaller.</summary>
    private const int Step = 60;

    /// <summary>An arrow may lead through several rooms to what is new.</summary>
    private const int PressesInARow = 3;

    private readonly Dictionary<string, int> _taps = [];
    private readonly List<PointerHit> _hits = [];

    /// <summary>Returns what it tapped; null when nothing answers at the moment.</summary>
    public SceneObject? Tap()
    {
        var (thing, place) = Answering().OrderBy(choice => RankOf(choice.Thing, choice.Place)).FirstOrDefault();
        if (thing == null)
            return null;
        _taps[thing.Path] = _taps.GetValueOrDefault(thing.Path) + 1;
        driver.Tap(place);
        return thing;
    }

    private IEnumerable<(SceneObject Thing, Vector2 Place)> Answering()
    {
        for (var x = Step; x < Screen.Width; x += Step)
            for (var y = Step; y < Screen.Height; y += Step)
                if (!Corner.Contains((x, y)) && AnsweringAt((x, y)) is { } thing)
                    yield return (thing, (x, y));
    }

    private SceneObject? AnsweringAt(Vector2 point)
    {
        Pointers.FindAll(point, _hits);
        var top = _hits.Find(static hit => hit.Blocks).Object;
        return Pointers.FindHandler<IPointerClick>(top) ?? Pointers.FindHandler<IPointerDown>(top);
    }

    /// <summary>The lowest comes first.</summary>
    private (int Taps, bool IsThing, float Way) RankOf(SceneObject thing, Vector2 place)
    {
        var taps = _taps.GetValueOrDefault(thing.Path);
        return thing.Get<Button>() != null
            ? (taps / PressesInARow, false, -place.X)
            : (taps, true, Vector2.Distance(place, Screen.All.Center));
    }
}
