using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public class Form : StateComponent
{
    internal FormType mType = FormType.Basic;

    public FormManager? Manager { get; private set; }
    public Canvas? Canvas { get; private set; }
    public bool Activated { get; private set; }
    public bool AutoDestroy { get; set; }
    public EventHandlers<Form> BeforeActivate { get; } = new();
    public EventHandlers<Form> AfterDeactivate { get; } = new();

    public Form OnDeactivateAction(Action? action) => this;

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }

    protected virtual void OnBeforeActivate() { }

    protected virtual void OnAfterDeactivate() { }

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    public virtual void GotTop() { }

    public virtual void LostTop() { }

    public virtual void BackButton() { }

    public virtual void DeactivateSelf() { }
}
