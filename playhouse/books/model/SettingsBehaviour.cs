/*
 * Loads a settings store in Initialize, by the element's uuid or, without one, from a store shared
 * under one name, and saves it on pause, unload and destruction.
 */
namespace Playhouse.Books;

/// <summary>An element with saved settings, in a store of its own for each book.</summary>
public abstract class SettingsBehaviour : BaseBehaviour
{
    internal Prefs.Data? settings;

    public override void Initialize()
    {
        if (data.Get("uuid", "") is { Length: > 0 } uuid)
            settings = Prefs.Load($"app-{uuid}");
        settings ??= Prefs.Load("book-player");
        base.Initialize();
    }

    public virtual void UnloadSettings()
    {
        settings?.Save();
        // With no store left, a later pause or OnDestroy saves nothing.
        settings = null;
    }

    public virtual void OnDestroyed() { }

    protected override void OnPause(bool paused)
    {
        if (paused)
            settings?.Save();
    }

    protected override void OnDestroy()
    {
        settings?.Save();
        OnDestroyed();
    }
}
