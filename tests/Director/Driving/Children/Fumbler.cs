using Playhouse.Gameplay;
using Stage;

namespace Director;

/// <summary>
/// Keeps doing what leads nowhere, whatever the hand shows. By its seed, it presses whom it loves, or else where nothing answers; or it
/// drags where nothing answers; or it takes things to where the hand points. The first two go away when no hand comes for them, unless they
/// get along all the same.
/// </summary>
internal sealed class Fumbler(Driver driver, int seed = 1) : Child(driver, seed)
{
    /// <summary>Seconds.</summary>
    private const float LongestPress = 4;

    /// <summary>In pixels, of a drag.</summary>
    private const float ShortestWay = 400;

    /// <summary>Of a finger on its way.</summary>
    private const int Steps = 10;

    /// <summary>Whoever finds no empty way in so many is where all can be painted or scrolled.</summary>
    private const int MostWays = 500;

    private readonly bool _presses = seed % 3 == 1;
    private readonly bool _covers = seed % 3 == 0;
    private readonly List<PointerHit> _hits = [];

    /// <summary>Here a finger can't be wrong.</summary>
    private bool _isAllUseful;

    // A garage's hand comes after six misses, which may be long presses.
    protected override float Patience => 30;

    protected override bool IsLed => false;

    protected override bool IsContent => Watch.Hand != null || _isAllUseful || _covers;

    protected override bool Act()
    {
        Vector2[]? way = _presses && FindFace() is { } face ? [face + (Luck.Next(-300, 100), Luck.Next(-150, 30))]
            : _covers && Watch.Hand is { } hand && FindThing(hand.Tip) is { } thing ? WayFrom(thing, hand.Tip)
            : FindEmptyWay();
        _isAllUseful = way == null;
        if (way != null && _presses)
            Press(way[0]);
        else if (way != null)
            Drag(way);
        Wait(0.5f + Luck.NextSingle());
        return true;
    }

    /// <summary>The one in the middle: the picture is about that.</summary>
    private Vector2? FindFace() => Surroundings.All
        .Where(static part => part is Renderer && part.SceneObject.Name.StartsWith("eye", StringComparison.Ordinal))
        .Select(static eye => Place.Of(eye.SceneObject))
        .Where(static place => place is { } face && !Corner.Contains(face))
        .MinBy(static place => Vector2.Distance(place!.Value, Screen.All.Center));

    /// <summary>Whatever may go with the finger, and come to lie over what the hand shows. Nearer to that, a drag is a tap.</summary>
    private Vector2? FindThing(Vector2 shown)
    {
        Vector2[] places = [.. Surroundings.All.Where(static part => part is Collider or IDrag)
            .Select(static thing => Place.Of(thing.SceneObject)).OfType<Vector2>()
            .Where(place => !Corner.Contains(place) && Vector2.Distance(place, shown) > 2 * Pointers.TapSlip)];
        return places.Length == 0 ? null : places[Luck.Next(places.Length)];
    }

    private Vector2[]? FindEmptyWay()
    {
        for (var i = 0; i < MostWays; i++)
        {
            var (from, to) = (AnyPlace(), AnyPlace());
            if (Vector2.Distance(from, to) < ShortestWay)
                continue;
            var way = WayFrom(from, to);
            if (!Array.Exists(way, Answers))
                return way;
        }
        return null;
    }

    private static Vector2[] WayFrom(Vector2 from, Vector2 to) =>
        [.. Enumerable.Range(0, Steps + 1).Select(step => Calc.Lerp(from, to, step / (float)Steps))];

    private Vector2 AnyPlace() => (Luck.Next((int)Screen.Width), Luck.Next((int)Screen.Height));

    /// <summary>But for toys, which answer and lead nowhere.</summary>
    private bool Answers(Vector2 place)
    {
        Pointers.FindAll(place, _hits);
        var top = _hits.Find(static hit => hit.Blocks).Object;
        return Corner.Contains(place)
            || (Pointers.FindHandler<IDrag>(top) ?? Pointers.FindHandler<IPointerClick>(top)) != null
            || (Pointers.FindHandler<IPointerDown>(top) is { } thing && thing.Get<TouchReaction>() == null);
    }

    private void Press(Vector2 place)
    {
        var seconds = Luck.Next(2) == 0 ? 0.1f : Luck.NextSingle() * LongestPress;
        Tell($"presses {place.X:0} {place.Y:0} for {seconds:0.0} s");
        Driver.Press(place);
        Wait(seconds);
        Driver.Release();
    }

    private void Drag(Vector2[] way)
    {
        Tell($"drags {way[0].X:0} {way[0].Y:0} {way[^1].X:0} {way[^1].Y:0}");
        Driver.Press(way[0]);
        foreach (var place in way)
        {
            Driver.Move(place, seconds: 0);
            Wait(Glance);
        }
        Driver.Release();
    }

    private void Tell(string deed) => Note(Watch.Hand == null ? deed : $"{deed}, and sees a hand");
}
