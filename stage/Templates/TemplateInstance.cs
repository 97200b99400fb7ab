namespace Stage;

/// <summary>
/// An object that was asked for by its template's key. Releasing it destroys the object. Nothing is made, nor completed, when
/// nobody wants it any more: it was released, or its asker or its place is gone.
/// </summary>
public sealed class TemplateInstance : Loading<TemplateInstance>
{
    private readonly ContentLoad? _art;
    private bool _isReleased;

    internal TemplateInstance(string key, Template? template, Func<Template, SceneObject> make, SceneObject? parent, Component? asker)
    {
        Key = key;
        var place = parent ?? Host.Current.Scenes.Active.Root;
        if (template is { ArtFolders.Count: > 0 })
            _art = Content.Load(template.ArtFolders).BoundTo(place);
        // Handed on, not kept: what has arrived may outlive the scene that asked for it.
        Arrive(template, make, place, asker);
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

    private async void Arrive(Template? template, Func<Template, SceneObject> make, SceneObject place, Component? asker)
    {
        await Soon;
        if (_art != null)
            await _art;
        Done = true;
        // Its place or its asker may be among them.
        Host.Current.Destruction.RunReleased();
        _isReleased |= place.IsGone || asker is { IsGone: true } or { IsRunning: false };
        if (_isReleased)
        {
            _art?.Release();
            return;
        }
        if (template == null)
            Log.Error($"No template has the key \"{Key}\": register it at the app's start");
        else if (_art is not { Failed: true })
            Make(template, make);
        if (Result == null)
            _art?.Release();
        else
            _art?.BoundTo(Result);
        Complete();
    }

    private void Make(Template template, Func<Template, SceneObject> make)
    {
        try
        {
            Result = make(template);
        }
        catch (Exception error)
        {
            Log.Error($"Template \"{Key}\" failed: {error.Message}", error);
        }
    }
}
