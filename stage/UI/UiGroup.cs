namespace Stage;

/// <summary>
/// Fades everything on and below its object as one, sprites too, and opens or closes its controls to pointers. Groups nest.
/// </summary>
public sealed class UiGroup : Component
{
    private NearestAncestor<UiGroup> _above;

    public float Alpha { get; set; } = 1;

    /// <summary>False grays its controls out; they still keep pointers from what lies behind.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            TellControls();
        }
    } = true;

    /// <summary>False lets pointers through to what lies behind.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Set by a control on the same object that is switched off.</summary>
    internal float ControlAlpha { get; set; } = 1;

    internal float TotalAlpha => (Enabled ? Alpha : 1) * ControlAlpha * (Above?.TotalAlpha ?? 1);

    internal bool LetsPointersThrough => (Enabled && !TakesPointers) || Above?.LetsPointersThrough == true;

    internal bool IsInteractable => (!Enabled || Interactable) && Above?.IsInteractable != false;

    private UiGroup? Above => _above.From(SceneObject.Parent);

    // Those below look for it anew.
    internal override void OnAdded()
    {
        SceneObject.Host.Ui.HasGroups = true;
        SceneObject.Host.TreeVersion++;
    }

    internal override void Enter() => TellControls();

    internal override void Leave()
    {
        SceneObject.Host.TreeVersion++;
        TellControls();
    }

    private void TellControls()
    {
        if (!IsAttached)
            return;
        foreach (var control in SceneObject.GetAllBelow<UiControl>())
            control.ShowState();
    }
}
