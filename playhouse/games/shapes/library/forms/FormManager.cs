namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class FormManager
{
    public EventHandlers<FormManager, Form> ActivateEvent { get; } = new();
    public EventHandlers<FormManager, Form> DeactivateEvent { get; } = new();
    public Form? TopForm => null;

    public static FormManager GetInstance(FormSettings settings) => new();

    public Form? Activate(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null) => null;

    public bool Deactivate(string formName) => false;

    public void DeactivateAll() { }

    public void DestroyAll() { }

    public void ClearPool() { }

    public TForm? Get<TForm>() where TForm : Form => null;
}
