using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>
/// The forms on screen as a stack, which is also the order in which they are drawn. What was taken off is kept by its name for the
/// next time.
/// </summary>
public sealed class FormManager
{
    /// <summary>False for a form whose template has its own name.</summary>
    public delegate bool FormTemplateResolver(string formName, out string? templateName);

    private readonly FormSettings _settings;
    private readonly List<SceneObject> _forms = [];
    private readonly Dictionary<string, SceneObject> _pool = [];
    private FormTemplateResolver? _templateResolver;
    private SceneObject? _container;

    private FormManager(FormSettings settings) => _settings = settings;

    public EventHandlers<FormManager, Form> ActivateEvent { get; } = new();
    public EventHandlers<FormManager, Form> DeactivateEvent { get; } = new();

    public SceneObject? TopFormObject => _forms.LastOrDefault();
    public Form? TopForm => TopFormObject?.Get<Form>();
    public SceneObject? TopNormalFormObject => FindForm(form => form.Get<Form>() is { Type: FormType.Basic or FormType.Dialog });
    public Form? TopNormalForm => TopNormalFormObject?.Get<Form>();
    public SceneObject? TopDialogFormObject => FindForm(form => form.Get<Form>() is { Type: FormType.Dialog });
    public Form? TopDialogForm => TopDialogFormObject?.Get<Form>();

    /// <summary>Holds all forms, through scene changes too.</summary>
    public SceneObject Container
    {
        get
        {
            if (_container.Alive() is { } container)
                return container;
            _container = new SceneObject("UI");
            _container.MakePermanent();
            return _container;
        }
    }

    /// <summary>The object that has the focus. Only an active one can have it.</summary>
    public SceneObject? FocusObject
    {
        get => field.Alive();
        set => field = value.Alive() is { ActiveInTree: true } ? value : null;
    }

    public Form? FocusForm => FocusObject?.GetAbove<Form>();

    public static FormManager GetInstance(FormSettings settings) => new(settings);

    public void SetTemplateResolver(FormTemplateResolver? resolver) => _templateResolver = resolver;

    /// <inheritdoc cref="Activate{TForm}(string, string, Action{Form}?, Action{Form}?)"/>
    public Form? Activate(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null) =>
        Activate<Form>(formName, beforeActivate, afterDeactivate);

    /// <inheritdoc cref="Activate{TForm}(string, string, Action{Form}?, Action{Form}?)"/>
    public TForm? Activate<TForm>(string formName, Action<Form>? beforeActivate = null, Action<Form>? afterDeactivate = null)
        where TForm : Form
    {
        string? template = null;
        var isResolved = _templateResolver?.Invoke(formName, out template) == true;
        return Activate<TForm>(formName, isResolved ? template! : formName, beforeActivate, afterDeactivate);
    }

    /// <summary>Shows a form over all others. Null when one of its name is shown, or when there is no such template.</summary>
    public TForm? Activate<TForm>(string formName, string formTemplate, Action<Form>? beforeActivate, Action<Form>? afterDeactivate)
        where TForm : Form
    {
        if (Contains(formName) || Take<TForm>(formName, formTemplate) is not { } form)
            return null;

        var previousTop = TopForm;
        _forms.Add(form.SceneObject);
        form.BeforeActivate.Add(beforeActivate);
        form.AfterDeactivate.Add(afterDeactivate);
        form.Activate(this);
        form.UpdateVisibility();
        previousTop?.LostTop();
        form.GotTop();
        ActivateEvent.Raise(this, form);
        return form;
    }

    public bool Deactivate(string formName) => Deactivate(Get(formName));

    /// <summary>Takes a form off, wherever in the stack it is.</summary>
    public bool Deactivate(SceneObject? formObject)
    {
        if (formObject?.Get<Form>() is not { } form || !_forms.Remove(formObject))
            return false;

        form.LostTop();
        TopForm?.GotTop();
        DeactivateEvent.Raise(this, form);
        var hadFocus = form.HasFocus;
        form.Visible = false;
        form.Deactivate(this);
        if (hadFocus)
        {
            FocusObject = null;
            Canvas.ArrangeAll();
        }
        if (!form.Disposed)
            Free(form);
        for (var i = 0; i < _forms.Count; i++)
            _forms[i].Get<Canvas>()!.Order = i;
        return true;
    }

    /// <summary>Takes off all forms, from the top to the bottom.</summary>
    public void DeactivateAll()
    {
        while (TopFormObject is { } top)
            Deactivate(top);
    }

    /// <summary>Destroys all forms, with what holds them.</summary>
    public void DestroyAll() => _container.Alive()?.Destroy();

    public void ClearPool()
    {
        foreach (var form in _pool.Values)
            form.Destroy();
        _pool.Clear();
    }

    public bool Contains(string formName) => Get(formName) != null;

    public bool IsFormInCache(string formName) => _pool.ContainsKey(formName);

    public SceneObject? Get(string formName) => _forms.Find(form => form.Name == formName);

    public TForm? Get<TForm>(string formName) where TForm : Form => Get(formName)?.Get<TForm>();

    /// <summary>The lowest one of this class.</summary>
    public TForm? Get<TForm>() where TForm : Form => _forms.Find(form => form.Get<TForm>() != null)?.Get<TForm>();

    /// <summary>The topmost one that it is true for.</summary>
    public SceneObject? FindForm(Predicate<SceneObject> predicate) => _forms.FindLast(predicate);

    private TForm? Take<TForm>(string formName, string formTemplate) where TForm : Form
    {
        if (!_pool.Remove(formName, out var pooled) || pooled.Alive() == null)
            return Make<TForm>(formName, formTemplate);
        if (pooled.Get<TForm>() is not { } form)
        {
            pooled.Destroy();
            return null;
        }
        Place(pooled.Get<Canvas>()!);
        pooled.Active = true;
        form.Expose();
        return form;
    }

    private TForm? Make<TForm>(string formName, string formTemplate) where TForm : Form
    {
        var made = _settings.GetFormTemplate(formTemplate)?.MakeAsleep();
        if (made?.Get<TForm>() is not { } form || made.Get<Canvas>() is not { } canvas)
            return null;
        made.Name = formName;
        made.Add(new TapGuard());
        Place(canvas);
        made.SetParent(Container);
        return form;
    }

    // Before it wakes, so that it never sees a canvas of another size.
    private void Place(Canvas canvas)
    {
        canvas.SortingLayer = "Popup";
        canvas.Order = _forms.Count;
        canvas.Camera = Camera.Main;
    }

    private void Free(Form form)
    {
        var formObject = form.SceneObject;
        if (form.AutoDestroy || _pool.ContainsKey(formObject.Name))
        {
            formObject.Destroy();
            return;
        }
        formObject.Active = false;
        form.Dispose();
        _pool.Add(formObject.Name, formObject);
    }
}
