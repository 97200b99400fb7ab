namespace Stage;

// Its part in layouts.
public partial class LayoutRect
{
    private LayoutGroup? _groupAbove;

    /// <summary>The group that arranges what lies directly below.</summary>
    internal LayoutGroup? Group { get; set; }

    internal LayoutGroup? ActiveGroup => Group is { Enabled: true, IsGone: false } ? Group : null;

    /// <summary>It belongs to no layout above it, but may have one of its own.</summary>
    internal bool IgnoresLayout => SceneObject.Get<LayoutOverrides>() is { Enabled: true, IgnoresLayout: true };

    internal bool IsMarked { get; set; }

    internal int LayoutPass { get; set; }

    /// <summary>How much room its content wants; <see cref="LayoutOverrides"/> have the last word.</summary>
    public SizeRequest SizeRequestOn(Axis axis)
    {
        var request = new SizeRequest();
        LayoutOverrides? overrides = null;
        foreach (var component in SceneObject.ComponentList)
        {
            if (!component.Enabled)
                continue;
            if (component is ISizedContent content)
                request = request.Or(content.SizeRequestOn(axis));
            else if (component is LayoutOverrides found)
                overrides = found;
        }
        return overrides?.Apply(axis, request) ?? request;
    }

    /// <summary>Its content wants another size, or its layout another look: answered before the next picture.</summary>
    public void InvalidateLayout() => SceneObject.Host.Ui.Layouts.Mark(this);

    /// <summary>Arranges everything of its layout inside this call.</summary>
    public void RebuildLayout() => SceneObject.Host.Ui.Layouts.Rebuild(this);

    internal override void OnChildOrderChanged() => Group?.InvalidateLayout();

    internal override void Enter() => TellGroups();

    internal override void Leave() => TellGroups();

    /// <summary>It came, went or was switched: both the group that has it now and the one that had it look again.</summary>
    private void TellGroups()
    {
        var group = (Parent as LayoutRect)?.Group;
        if (_groupAbove != group)
            _groupAbove?.InvalidateLayout();
        _groupAbove = group;
        group?.InvalidateLayout();
    }

    private void MarkIfArranged()
    {
        if (Group != null || (Parent as LayoutRect)?.Group != null)
            InvalidateLayout();
    }
}
