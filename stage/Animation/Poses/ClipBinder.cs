/*
 * Turns the part names in a clip into slots of the pose's row of numbers and into properties to
 * switch. Bind searches once for each clip and keeps the result, so a part renamed later is not
 * noticed by that clip. Clips that name the same property share one object, which Pose applies
 * every frame.
 */
namespace Stage;

/// <summary>Finds what clips name in one figure.</summary>
internal sealed class ClipBinder(Transform figure, PosePart[] parts)
{
    private readonly Dictionary<Clip, BoundClip> _clips = [];
    /// <summary>
    /// Null is kept as well, so a name that the figure lacks is searched for only once.
    /// </summary>
    private readonly Dictionary<(string, DiscretePropertyKind), DiscreteProperty?> _properties = [];

    /// <summary>All that the clips so far can choose.</summary>
    public List<DiscreteProperty> Properties { get; } = [];

    public BoundClip Bind(Clip clip) => _clips.TryGetValue(clip, out var bound) ? bound : _clips[clip] = Find(clip);

    private BoundClip Find(Clip clip)
    {
        var numbers = new List<BoundNumber>();
        foreach (var track in clip.Numbers)
        {
            var name = clip.ForFigures ? StandInFor(track.Part) : track.Part;
            // Figure clips give places as shares of the height: 0.1 moves a part by 0.4 where its
            // FigureHeight is 4.
            var isShareOfHeight = clip.ForFigures && track.Channel is PoseChannel.X or PoseChannel.Y;
            for (var i = 0; i < parts.Length; i++)
            {
                if (!IsMeant(name, parts[i]))
                    continue;
                // A slot takes one number only, since Playback.Mix adds up what each number
                // brings.
                var slot = Pose.SlotOf(i, track.Channel);
                // A later line says more about a part than one before, as after "arm*".
                numbers.RemoveAll(n => n.Slot == slot);
                numbers.Add(new(track, slot, isShareOfHeight ? parts[i].FigureHeight : 1));
            }
        }
        var properties = new List<(DiscreteTrack, DiscreteProperty)>();
        foreach (var track in clip.DiscreteTracks)
            if (PropertyOf(track.Part, track.Kind) is { } property)
                properties.Add((track, property));
        // Only a clip that finds nothing at all is reported; a single missing part is just left
        // out.
        if (numbers.Count + properties.Count == 0)
            figure.SceneObject.Host.Animators.ReportLost(figure, clip);
        return new(clip, [.. numbers], [.. properties]);
    }

    /// <summary>A fish nods with all of itself, and an apple too: what has neither that part nor legs moves as a whole.</summary>
    private string StandInFor(string name)
    {
        if (name is not ("head" or "body"))
            return name;
        // One leg, wheel or shadow is enough to keep the name: a figure with legs but no head then
        // ignores "head" instead of nodding as a whole.
        foreach (var part in parts)
            if (part is not RootPart && (IsMeant(name, part) || FigureShape.IsGrounded(part.Transform)))
                return name;
        return name == "head" ? Clip.Middle : Clip.Whole;
    }

    private DiscreteProperty? PropertyOf(string name, DiscretePropertyKind kind)
    {
        if (_properties.TryGetValue((name, kind), out var known))
            return known;
        DiscreteProperty? property = kind == DiscretePropertyKind.Variant ? FindVariants(name) : FindPart(name);
        _properties[(name, kind)] = property;
        // Listed once, on the first search: Apply clears Wanted, so a second call in the same
        // frame would undo the choice.
        if (property != null)
            Properties.Add(property);
        return property;
    }

    private VariantProperty? FindVariants(string place)
    {
        var variants = parts.Where(p => p is not RootPart).Select(p => p.Transform.SceneObject)
            .Where(o => Figure.IsVariantOf(place, o.Name)).ToList();
        return variants.Count > 0 ? new(place, variants) : null;
    }

    /// <summary>
    /// Takes the first match only, while a number track moves all parts that match.
    /// </summary>
    private ActiveProperty? FindPart(string name) =>
        Array.Find(parts, p => IsMeant(name, p)) is { } part ? new ActiveProperty(part.Transform.SceneObject) : null;

    private bool IsMeant(string path, PosePart part) =>
        part is RootPart whole ? path == whole.Name : IsMeant(path, part.Transform);

    /// <summary>"hand*" or "arm-left/hand", from the last name up.</summary>
    private bool IsMeant(ReadOnlySpan<char> path, Transform part)
    {
        var slash = path.LastIndexOf('/');
        var name = path[(slash + 1)..];
        var own = part.SceneObject.Name.AsSpan();
        if (!(name.EndsWith("*") ? own.StartsWith(name[..^1]) : own.SequenceEqual(name)))
            return false;
        // Each further name must fit the direct parent, and the climb ends below the figure:
        // "arm-left/hand" needs a hand right under arm-left.
        return slash < 0 || (part.Parent is { } parent && parent != figure && IsMeant(path[..slash], parent));
    }
}
