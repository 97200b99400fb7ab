namespace Stage;

/// <summary>
/// An object that was asked for by its template's key. Releasing it destroys the object. Nothing is made, nor completed, when
/// nobody wants it any more: it was released, or its asker or its place is gone.
/// </summary>
public sealed class TemplateInstance : AsyncOperation<TemplateInstance>
{
    private readonly Template? _template;
    private readonly Func<Template, SceneObject> _make;
    private readonly Scene _scene = Host.Current.Scenes.Active;
    private readonly SceneObject? _parent;
    private readonly Component? _asker;
    private readonly ContentLoad? _art;
    private bool _isReleased;

    internal TemplateInstance(string key, Template? template, Func<Template, SceneObject> make, SceneObject? parent, Component? asker)
    {
        Key = key;
        _template = template;
        _make = make;
        _parent = parent;
        _asker = asker;
        if (template is { ArtFolders.Count: > 0 })
            _art = Content.Load(template.ArtFolders).BoundTo(parent ?? _scene.Root);
        Arrive();
    }

    public string Key { get; }

    public SceneObject? Result { get; private set; }

    public bool Succeeded => Result != null;

    /// <summary>
    /// False once it was released, or its object went with its scene. What code destroyed by itself still wants its release.
    /// </summary>
    public bool Valid => !_isReleased && Result?.Scene is not { Root.IsGone: true };

    internal override bool CanEndAtOnce => true;

    public void Release()
    {
        _isReleased = true;
        _art?.Release();
        if (Result.Alive() is { } made)
            made.Host.Destruction.Release(made);
    }

    private async void Arrive()
    {
        await Soon;
        if (_art != null)
            await _art;
        Done = true;
        // Its place or its asker may be among them.
        Host.Current.Destruction.RunReleased();
        _isReleased = !IsWanted;
        if (_isReleased)
        {
            _art?.Release();
            return;
        }
        if (_template == null)
            Log.Error($"No template has the key \"{Key}\": register it at the app's start");
        else if (_art is not { Failed: true })
            Make(_template);
        if (Result == null)
            _art?.Release();
        else
            _art?.BoundTo(Result);
        Complete();
    }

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
