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
    private readonly RootPart _feet;
    private readonly RootPart _middle;
    private readonly ClipBinder _binder;
    private readonly int _body;
    private readonly BodyPose? _bodyPose;
    private readonly int[] _held;
    private int _heldCount;

    public Pose(SceneObject figure)
    {
        _figure = figure.Transform;
        var shape = new FigureShape(figure);
        _feet = new RootPart(Clip.Whole, _figure, shape.Height, pivot: shape.Bottom);
        _middle = new RootPart(Clip.Middle, _figure, shape.Height, pivot: shape.Bottom + shape.Height / 2);
        _parts = [_feet, _middle, .. shape.Parts.Select(p => new PosePart(p.Part, shape.Height / p.Size))];
        _binder = new ClipBinder(_figure, _parts);
        _held = new int[_parts.Length];
        _body = Array.FindIndex(_parts, p => p.Transform != _figure && p.Transform.SceneObject.Name == "body");
        _bodyPose = _body < 0 ? null : new BodyPose(_parts[_body]);
        Values = new float[_parts.Length * Channels];
        Scratch = new float[Values.Length];
        for (var i = 0; i < _parts.Length; i++)
            _neutral.CopyTo(Values, i * Channels);
    }

    public static ReadOnlySpan<float> Neutral => _neutral;

    /// <summary>The numbers of this frame, which clips write over each other.</summary>
    public float[] Values { get; }

    /// <summary>A buffer as long as <see cref="Values"/>, for mixing poses.</summary>
    public float[] Scratch { get; }

    public static bool IsTurn(int slot) => slot % Channels == (int)PoseChannel.Turn;

    /// <summary>The place of a part's number in the row.</summary>
    public static int SlotOf(int part, PoseChannel channel) => part * Channels + (int)channel;

    public BoundClip Bind(Clip clip) => _binder.Bind(clip);

    /// <summary>Adds a clip to what will be held; <see cref="Hold"/> then lets go of all that none asked for.</summary>
    public void Want(BoundClip clip)
    {
        var movesBody = false;
        foreach (ref readonly var number in clip.Numbers.AsSpan())
        {
            var (part, channel) = Math.DivRem(number.Slot, Channels);
            _parts[part].Wanted |= GroupOf((PoseChannel)channel);
            movesBody |= part == _body;
        }
        if (!movesBody)
            return;
        foreach (var part in _parts)
        {
            if (!FigureShape.HangsOn(_parts[_body].Transform, part.Transform))
                continue;
            part.IsCarried = clip.Clip.ForFigures;
            if (part.IsCarried)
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
        foreach (var property in _binder.Properties)
            property.Apply();

        foreach (var i in _held.AsSpan(0, _heldCount))
            _neutral.CopyTo(values, i * Channels);
    }

    /// <summary>Puts everything that clips ever moved back to where it was drawn.</summary>
    public void Reset()
    {
        Hold(keep: false);
        foreach (var part in _parts)
            part.Rest(part.Known);
        WriteWhole();
        foreach (var property in _binder.Properties)
            property.Apply();
    }

    private void WriteWhole()
    {
        if (_feet.IsStale || _middle.IsStale)
            _figure.SetAnimationOffset(_feet.Take() * _middle.Take());
    }

    private static PoseGroups GroupOf(PoseChannel channel) => channel switch
    {
        PoseChannel.X or PoseChannel.Y => PoseGroups.Place,
        PoseChannel.Turn => PoseGroups.Turn,
        PoseChannel.ScaleX or PoseChannel.ScaleY => PoseGroups.Size,
        _ => PoseGroups.Color,
    };
}
