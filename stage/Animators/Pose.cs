namespace Stage;

/// <summary>
/// What one figure does at the moment: a row of numbers for each part, neutral until the clips in play write theirs,
/// then written to the tree. Only what these clips move is held; the rest of the figure is free.
/// </summary>
internal sealed class Pose
{
    private const int Channels = 9;

    private static readonly float[] _neutral = [0, 0, 0, 1, 1, 1, 1, 1, 1];

    private readonly Transform _figure;
    private readonly PosePart[] _parts;
    private readonly WholePart _feet;
    private readonly WholePart _middle;
    private readonly float[] _heights;
    private readonly int _body;
    private readonly BodyPose? _bodyPose;
    private readonly Dictionary<Clip, BoundClip> _clips = [];
    private readonly Dictionary<(string, ChoiceKind), Choice?> _choices = [];
    private readonly List<Choice> _choiceList = [];
    private int[] _held = [];
    private int _heldCount;

    public Pose(SceneObject figure)
    {
        _figure = figure.Transform;
        var shape = new FigureShape(figure);
        _feet = new WholePart(_figure, shape.Bottom);
        _middle = new WholePart(_figure, shape.Bottom + shape.Height / 2);
        _parts = [_feet, _middle, .. shape.Parts.Select(p => new PosePart(p.Part))];
        _heights = [shape.Height, shape.Height, .. shape.Parts.Select(p => shape.Height / p.Size)];
        _held = new int[_parts.Length];
        _body = Array.FindIndex(_parts, p => p.Transform != _figure && p.Transform.SceneObject.Name == "body");
        _bodyPose = _body < 0 ? null : new BodyPose(_parts[_body]);
        Values = new float[_parts.Length * Channels];
        Shown = new float[Values.Length];
        Scratch = new float[Values.Length];
        for (var i = 0; i < _parts.Length; i++)
        {
            _neutral.CopyTo(Values, i * Channels);
            _neutral.CopyTo(Shown, i * Channels);
        }
    }

    public static ReadOnlySpan<float> Neutral => _neutral;

    /// <summary>The numbers of this frame, which clips write over each other.</summary>
    public float[] Values { get; private set; }

    /// <summary>The numbers of the frame before, from which blends start.</summary>
    public float[] Shown { get; private set; }

    /// <summary>As long as the others, for whoever mixes.</summary>
    public float[] Scratch { get; }

    public static bool IsTurn(int slot) => slot % Channels == (int)PoseChannel.Turn;

    public BoundClip Bind(Clip clip) => _clips.TryGetValue(clip, out var bound) ? bound : _clips[clip] = Find(clip);

    /// <summary>Adds a clip to what will be held; <see cref="Hold"/> then lets go of all that none asked for.</summary>
    public void Want(BoundClip clip)
    {
        foreach (ref readonly var number in clip.Numbers.AsSpan())
            _parts[number.Slot / Channels].Wanted |= GroupOf((PoseChannel)(number.Slot % Channels));
        if (!clip.Carries)
            return;
        foreach (var part in _parts)
            if (FigureShape.HangsOn(_parts[_body].Transform, part.Transform))
            {
                part.IsCarried = true;
                part.Wanted |= PoseGroups.Place;
            }
    }

    /// <param name="keep">Nothing is let go yet: a blend still leads away from it.</param>
    public void Hold(bool keep)
    {
        _heldCount = 0;
        for (var i = 0; i < _parts.Length; i++)
        {
            var part = _parts[i];
            if (keep)
                part.Wanted |= part.Held;
            part.Hold();
            part.Wanted = PoseGroups.None;
            if (part.Held == PoseGroups.None)
            {
                part.IsCarried = false;
                _neutral.CopyTo(Values, i * Channels);
                _neutral.CopyTo(Shown, i * Channels);
            }
            else
            {
                _held[_heldCount++] = i;
            }
        }
        WriteWhole();
    }

    /// <summary>Writes the numbers to the tree and begins a new row of neutral ones.</summary>
    public void Apply()
    {
        var values = Values;
        _bodyPose?.Set(values.AsSpan(_body * Channels, Channels));
        foreach (var i in _held.AsSpan(0, _heldCount))
        {
            var part = _parts[i];
            part.Write(values.AsSpan(i * Channels, Channels), part.Held, part.IsCarried ? _bodyPose : null);
        }
        WriteWhole();
        foreach (var choice in _choiceList)
            choice.Apply();

        (Values, Shown) = (Shown, Values);
        foreach (var i in _held.AsSpan(0, _heldCount))
            _neutral.CopyTo(Values, i * Channels);
    }

    /// <summary>Puts everything that clips ever moved back to where it was drawn.</summary>
    public void Reset()
    {
        Hold(keep: false);
        foreach (var part in _parts)
            part.Rest(part.Known);
        WriteWhole();
        foreach (var choice in _choiceList)
            choice.Apply();
    }

    private void WriteWhole()
    {
        if (_feet.IsStale || _middle.IsStale)
            _figure.SwayBy(_feet.Take() * _middle.Take());
    }

    private BoundClip Find(Clip clip)
    {
        var numbers = new List<BoundNumber>();
        foreach (var track in clip.Numbers)
        {
            var part = clip.ForFigures ? StandInFor(track.Part) : track.Part;
            for (var i = 0; i < _parts.Length; i++)
                if (IsMeant(part, i))
                    numbers.Add(new(track, i * Channels + (int)track.Channel,
                        clip.ForFigures && track.Channel <= PoseChannel.Y ? _heights[i] : 1));
        }
        var choices = new List<(ChoiceTrack, Choice)>();
        foreach (var track in clip.Choices)
            if (ChoiceOf(track.Part, track.Kind) is { } choice)
                choices.Add((track, choice));
        var carries = clip.ForFigures && numbers.Exists(n => n.Slot / Channels == _body);
        return new(clip, [.. numbers], [.. choices], carries);
    }

    /// <summary>A fish nods with all of itself, and an apple too: what has neither that part nor legs moves as a whole.</summary>
    private string StandInFor(string part)
    {
        if (part is not ("head" or "body"))
            return part;
        for (var i = 2; i < _parts.Length; i++)
            if (IsMeant(part, i) || FigureShape.IsGrounded(_parts[i].Transform))
                return part;
        return part == "head" ? Clip.Middle : Clip.Whole;
    }

    private Choice? ChoiceOf(string part, ChoiceKind kind)
    {
        if (_choices.TryGetValue((part, kind), out var known))
            return known;
        var choice = MakeChoice(part, kind);
        _choices[(part, kind)] = choice;
        if (choice != null)
            _choiceList.Add(choice);
        return choice;
    }

    private Choice? MakeChoice(string part, ChoiceKind kind)
    {
        if (kind == ChoiceKind.Variant)
        {
            var variants = _parts.Skip(2).Select(p => p.Transform.SceneObject)
                .Where(o => o.Name.StartsWith(part + ".", StringComparison.Ordinal)).ToList();
            return variants.Count > 0 ? new VariantChoice(part, variants) : null;
        }
        var at = 0;
        while (at < _parts.Length && !IsMeant(part, at))
            at++;
        if (at == _parts.Length)
            return null;
        var found = _parts[at].Transform.SceneObject;
        if (kind == ChoiceKind.Active)
            return new ActiveChoice(found);
        return found.Get<ISpriteHolder>() is { } sprite ? new PictureChoice(sprite) : null;
    }

    private bool IsMeant(string path, int part) => part switch
    {
        0 => path == Clip.Whole,
        1 => path == Clip.Middle,
        _ => IsMeant(path.AsSpan(), _parts[part].Transform),
    };

    /// <summary>"hand*" or "arm-left/hand", from the last name up.</summary>
    private bool IsMeant(ReadOnlySpan<char> path, Transform part)
    {
        var slash = path.LastIndexOf('/');
        var name = path[(slash + 1)..];
        var own = part.SceneObject.Name.AsSpan();
        if (!(name.EndsWith("*") ? own.StartsWith(name[..^1]) : own.SequenceEqual(name)))
            return false;
        return slash < 0 || (part.Parent is { } parent && parent != _figure && IsMeant(path[..slash], parent));
    }

    private static PoseGroups GroupOf(PoseChannel channel) => channel switch
    {
        PoseChannel.X or PoseChannel.Y => PoseGroups.Place,
        PoseChannel.Turn => PoseGroups.Turn,
        PoseChannel.ScaleX or PoseChannel.ScaleY => PoseGroups.Size,
        _ => PoseGroups.Color,
    };
}
