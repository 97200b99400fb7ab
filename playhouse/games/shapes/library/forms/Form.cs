using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>A screen or popup. It needs a canvas on the same object; a <see cref="FormManager"/> shows it and takes it off.</summary>
public class Form : StateComponent
{
    internal FormType mType = FormType.Basic;

    private bool _isShown;

    public FormManager? Manager { get; private set; }
    public Canvas? Canvas { get; private set; }
    public FormType Type => mType;
    public LayoutRect? UiTransform => Transform as LayoutRect;

    /// <summary>It is on its manager's stack.</summary>
    public bool Activated { get; private set; }

    /// <summary>Taken off, it is not kept for the next time.</summary>
    public bool AutoDestroy { get; set; }

    /// <summary>Calls each handler once, and then forgets it.</summary>
    public EventHandlers<Form> BeforeActivate { get; } = new();

    /// <inheritdoc cref="BeforeActivate"/>
    public EventHandlers<Form> AfterDeactivate { get; } = new();

    public bool HasTop => Manager != null && Manager.TopForm == this;
    public bool HasFocus => Manager != null && Manager.FocusForm == this;

    public bool Visible
    {
        get => SceneObject.Active;
        set
        {
            if (SceneObject.Active == value)
                return;
            SceneObject.Active = value;
            UpdateVisibility();
        }
    }

    // Without the base's: whoever fills it before it wakes may have asked for a redraw already.
    protected override void OnExpose()
    {
        _isShown = Activated = false;
        Canvas = Get<Canvas>();
    }

    protected override void OnDispose()
    {
        if (Activated)
            Manager?.Deactivate(SceneObject);
        Canvas = null;
        Manager = null;
        BeforeActivate.Clear();
        AfterDeactivate.Clear();
    }

    public void Activate(FormManager manager)
    {
        Manager = manager;
        if (Activated)
            return;
        Activated = true;
        OnBeforeActivate();
        OnActivate();
    }

    public void Deactivate(FormManager manager)
    {
        if (manager != Manager || !Activated)
            return;
        Activated = false;
        OnDeactivate();
        OnAfterDeactivate();
    }

    /// <summary>Tells of a change since the last time.</summary>
    public void UpdateVisibility()
    {
        if (_isShown == SceneObject.Active)
            return;
        _isShown = SceneObject.Active;
        if (_isShown)
            OnShow();
        else
            OnHide();
    }

    /// <summary>Runs it once, when the form is taken off.</summary>
    public Form OnDeactivateAction(Action? action)
    {
        if (action != null)
            AfterDeactivate.Add(_ => action());
        return this;
    }

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }

    protected virtual void OnBeforeActivate() => BeforeActivate.RaiseOnce(this);

    protected virtual void OnAfterDeactivate() => AfterDeactivate.RaiseOnce(this);

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    public virtual void GotTop() { }

    public virtual void LostTop() { }

    /// <summary>The back key was pressed while no popup was open.</summary>
    public virtual void BackButton() { }

    public virtual void DeactivateSelf() => Manager?.Deactivate(SceneObject);
}
