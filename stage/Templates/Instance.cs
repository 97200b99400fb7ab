namespace Stage;

/// <summary>An object that was asked for by its template's key. Releasing it destroys the object.</summary>
public sealed class Instance : Wait, IWaiting
{
    private readonly Template? _template;
    private readonly Func<Template, SceneObject> _make;
    private readonly Scene _scene = Host.Current.Scenes.Active;
    private readonly SceneObject? _parent;
    private readonly Component? _asker;
    private bool _isReleased;

    internal Instance(string key, Template? template, Func<Template, SceneObject> make, SceneObject? parent, Component? asker)
    {
        Key = key;
        _template = template;
        _make = make;
        _parent = parent;
        _asker = asker;
    }

    public string Key { get; }

    public SceneObject? Result { get; private set; }

    public bool Done { get; private set; }

    public bool Succeeded => Result != null;

    /// <summary>False once it was released, or the object went with its scene.</summary>
    public bool Valid => !_isReleased && (!Done || Result.Alive() != null);

    /// <summary>Not when nobody wants it any more: it was released, or its asker or its place is gone.</summary>
    public event Action<Instance>? Completed;

    bool IWaiting.HasEnded => false;

    internal override bool CanEndAtOnce => true;

    internal override bool IsOverAlready => Done;

    public void Release()
    {
        _isReleased = true;
        Result.Alive()?.Destroy();
    }

    internal override bool IsOver(HostClock clock, double due) => Done;

    void IWaiting.GoOn()
    {
        Done = true;
        if (!IsWanted)
            return;
        if (_template == null)
            Log.Error($"No template has the key \"{Key}\": register it at the app's start");
        else
            Make(_template);
        Completed?.Invoke(this);
    }

    void IWaiting.Fail(Exception error) => throw new NotSupportedException();

    private void Make(Template template)
    {
        try
        {
            Result = _make(template);
        }
        catch (Exception error)
        {
            Log.Error($"Template \"{Key}\" failed: {error.Message}", error);
        }
    }

    private bool IsWanted =>
        !_isReleased
        && _parent is not { IsGone: true }
        && _asker is not ({ IsGone: true } or { IsRunning: false })
        && (_parent != null || !_scene.Root.IsGone);
}
