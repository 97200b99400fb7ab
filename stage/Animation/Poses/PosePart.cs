namespace Stage;

/// <summary>One part of a figure with its rest pose, from which clips move it.</summary>
internal class PosePart(Transform transform, float figureHeight)
{
    // A rectangle's place follows from its anchors; what it keeps is the way from them.
    private readonly LayoutRect? _rect = transform as LayoutRect;
    private float _turn;
    private Quaternion _rotation = transform.LocalRotation;
    private (Renderer Renderer, Color Own)[]? _colors;

    public Transform Transform => transform;

    /// <summary>The height of the whole figure, in the units of the part's parent.</summary>
    public float FigureHeight => figureHeight;

    public Vector3 RestPosition { get; } = transform is LayoutRect rect ? rect.AnchoredPosition : transform.LocalPosition;
    private Quaternion RestRotation { get; } = transform.LocalRotation;
    private Vector3 RestScale { get; } = transform.Scale;

    public PoseGroups Held { get; private set; }

    /// <summary>All that clips ever moved of it.</summary>
    public PoseGroups Known { get; private set; }

    /// <summary>What is to be held from now on; gathered before <see cref="Hold"/>.</summary>
    public PoseGroups Wanted { get; set; }

    /// <summary>True when it hangs on the body and the clips in play carry it along.</summary>
    public bool IsCarried { get; set; }

    public void Hold()
    {
        var dropped = Held & ~Wanted;
        Held = Wanted;
        Known |= Wanted;
        if (dropped != 0)
            Rest(dropped);
    }

    /// <summary>Goes back to where it was drawn.</summary>
    public void Rest(PoseGroups groups) => Write(Pose.Neutral, groups, null);

    public virtual void Write(ReadOnlySpan<float> values, PoseGroups groups, BodyPose? body)
    {
        if ((groups & PoseGroups.Place) != 0)
        {
            var place = body == null ? RestPosition : body.Carry(RestPosition);
            place += new Vector3(values[(int)PoseChannel.X], values[(int)PoseChannel.Y]);
            if (_rect == null)
                transform.LocalPosition = place;
            else
                _rect.AnchoredPosition = new(place.X, place.Y);
        }
        if ((groups & PoseGroups.Turn) != 0)
        {
            if (_turn != values[(int)PoseChannel.Turn])
            {
                _turn = values[(int)PoseChannel.Turn];
                _rotation = _turn == 0 ? RestRotation : RestRotation * Quaternion.AboutZ(_turn);
            }
            transform.LocalRotation = _rotation;
        }
        if ((groups & PoseGroups.Size) != 0)
            transform.Scale = Vector3.Scale(RestScale, new(values[(int)PoseChannel.ScaleX], values[(int)PoseChannel.ScaleY], 1));
        if ((groups & PoseGroups.Color) != 0)
            Paint(values);
    }

    protected void Paint(ReadOnlySpan<float> values)
    {
        // Looked up late: it may wear something by now.
        _colors ??= [.. transform.SceneObject.GetAllBelow<Renderer>(Search.All).Select(r => (r, r.Color))];
        foreach (var (renderer, own) in _colors)
            renderer.Color = new Color(
                own.R * values[(int)PoseChannel.Red],
                own.G * values[(int)PoseChannel.Green],
                own.B * values[(int)PoseChannel.Blue],
                own.A * values[(int)PoseChannel.Alpha]);
        if ((Held & PoseGroups.Color) == 0)
            _colors = null;
    }
}
