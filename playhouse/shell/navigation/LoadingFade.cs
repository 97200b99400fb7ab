namespace Playhouse.Shell;

/// <summary>Shows the loading picture while a switch is on, and lets it melt away afterwards.</summary>
internal sealed class LoadingFade : Component
{
    /// <summary>Seconds for which it stays over a scene that is ready: what only flashes up startles.</summary>
    public const float Rest = 0.25f;

    private const float MeltSeconds = 0.2f;

    internal SceneObject _switch = null!;
    internal UiGroup _picture = null!;

    /// <summary>Makes the loading screen and the manager that works it. They need the pack "loading" for the whole run.</summary>
    public static SceneObject MakeWithManager()
    {
        var (loading, picture) = (new SceneObject("Loading screen"), LoadingPicture.Make());
        return new SceneObject("Scene manager", loading, picture,
            new GlobalSceneManager { _loadingScreen = loading },
            new LoadingFade { _switch = loading, _picture = picture.Add(new UiGroup()) });
    }

    // Without a tween: every load kills them all.
    protected override void OnLateFrame()
    {
        Scenes.AreHidden = _switch.Active;
        _picture.Alpha = _switch.Active ? 1 : MathF.Max(0, _picture.Alpha - Clock.UnscaledFrameTime / MeltSeconds);
        _picture.TakesPointers = _switch.Active;
        _picture.SceneObject.Active = _picture.Alpha > 0;
    }
}
