using Playhouse.Gameplay;
using Stage;

namespace Director;

/// <summary>
/// Notices what hops, swells or pulses by itself: something that answers a finger has rested, and now moves a little on the spot.
/// </summary>
internal sealed class Invitations
{
    // In pixels.
    private const float Unseen = 4;
    private const float LargestHop = 160;

    /// <summary>Seconds for which a thing must have rested before its movement means anything.</summary>
    private const float Rest = 2.5f;

    /// <summary>So often in a row a child touches the same thing, before that is no longer new.</summary>
    private const int Touches = 2;

    private readonly Dictionary<SceneObject, (Rect Place, float Since)> _resting = [];
    private readonly Dictionary<SceneObject, int> _touched = [];
    private readonly List<PointerHit> _hits = [];

    /// <summary>To be called again and again. Null while nothing invites.</summary>
    public Vector2? Find(Surroundings surroundings)
    {
        (SceneObject Thing, Vector2 Place)? found = null;
        foreach (var thing in Answering(surroundings))
        {
            if (PlaceOf(thing) is not { } place)
                continue;
            var (rested, since) = _resting.GetValueOrDefault(thing, (place, Clock.UnscaledTime));
            var way = Vector2.Distance(rested.Center, place.Center) + MathF.Abs(rested.Width - place.Width);
            if (way < Unseen)
            {
                _resting[thing] = (rested, since);
                continue;
            }
            if (way < LargestHop && Clock.UnscaledTime - since > Rest && IsOpen(thing, place.Center))
                found ??= (thing, place.Center);
            _resting[thing] = (place, Clock.UnscaledTime);
        }
        if (found is not { } invitation)
            return null;
        _touched[invitation.Thing] = _touched.GetValueOrDefault(invitation.Thing) + 1;
        return invitation.Place;
    }

    /// <summary>Watches anew. What it has touched stays known.</summary>
    public void Forget() => _resting.Clear();

    public void ForgetAll()
    {
        _resting.Clear();
        _touched.Clear();
    }

    /// <summary>But for toys, which move now and then to be seen.</summary>
    private IEnumerable<SceneObject> Answering(Surroundings surroundings) => surroundings.All
        .Where(static part => part is IPointerDown or IPointerClick && part.Enabled)
        .Select(static part => part.SceneObject)
        .Distinct()
        .Where(thing => thing.Get<TouchReaction>() == null && _touched.GetValueOrDefault(thing) < Touches);

    private static Rect? PlaceOf(SceneObject thing)
    {
        var pictures = thing.GetAllBelow<Renderer>();
        if (pictures.Count == 0 || Place.Of(thing) is not { } middle || Corner.Contains(middle))
            return null;
        var bounds = Bounds.Around(pictures.Select(static picture => picture.WorldBounds));
        // What fills the picture invites nobody.
        return bounds.Size.X > 9 ? null : Rect.Around(middle, (bounds.Size.X * Screen.PixelsPerUnit, bounds.Size.Y * Screen.PixelsPerUnit));
    }

    private bool IsOpen(SceneObject thing, Vector2 place)
    {
        Pointers.FindAll(place, _hits);
        var top = _hits.Find(static hit => hit.Blocks).Object;
        return top != null && thing.Transform.IsSelfOrAncestorOf(top.Transform);
    }
}
