namespace Stage;

// Its part in layouts.
public partial class LayoutRect
{
    private LayoutGroup? _groupAbove;

    /// <summary>The group that arranges what lies directly below.</summary>
    internal LayoutGroup? Group { get; set; }

    internal LayoutGroup? ActiveGroup => Group is { Enabled: true, IsGone: false } ? Group : null;

    /// <summary>It belongs to no layout above it, but may have one of its own.</summary>
    internal bool StaysOut => SceneObject.Get<LayoutLimits>() is { Enabled: true, StaysOut: true };

    internal bool IsMarked { get; set; }

    internal int LayoutPass { get; set; }

    /// <summary>How much room its content wants; <see cref="LayoutLimits"/> have the last word.</summary>
    public SizeWish WishOn(Axis axis)
    {
        var wish = new SizeWish();
        LayoutLimits? limits = null;
        foreach (var component in SceneObject.ComponentList)
        {
            if (!component.Enabled)
                continue;
            if (component is ISizedContent content)
                wish = wish.Or(content.WishOn(axis));
            else if (component is LayoutLimits found)
                limits = found;
        }
        return limits?.Apply(axis, wish) ?? wish;
    }

    /// <summary>Its content wants another size, or its layout another look: answered before the next picture.</summary>
    public void MarkLayout() => SceneObject.Host.Interface.Layouts.Mark(this);

    /// <summary>Arranges everything of its layout inside this call.</summary>
    public void RebuildLayout() => SceneObject.Host.Interface.Layouts.Rebuild(this);

    internal override void OnChildOrderChanged() => Group?.MarkLayout();

    internal override void Enter() => TellGroups();

    internal override void Leave() => TellGroups();

    /// <summary>It came, went or was switched: both the group that has it now and the one that had it look again.</summary>
    private void TellGroups()
    {
        var group = (Parent as LayoutRect)?.Group;
        if (_groupAbove != group)
            _groupAbove?.MarkLayout();
        _groupAbove = group;
        group?.MarkLayout();
    }

    private void MarkIfArranged()
    {
        if (Group != null || (Parent as LayoutRect)?.Group != null)
            MarkLayout();
    }
}
