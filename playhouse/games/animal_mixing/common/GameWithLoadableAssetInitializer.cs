/*
 * Runs one coroutine from scene start to first play: it requests the drawings, rests, waits for
 * the template and hands its SceneController to Play. Without a controller it logs an error and
 * returns to the menu. The template's handle is kept, to be released when this component is
 * destroyed.
 */
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Makes the template that its scene was loaded with, lets it play, and takes the loading screen away.</summary>
internal sealed class GameWithLoadableAssetInitializer : Component
{
    private static readonly PerRun<GameWithLoadableAssetInitializer?> _instance = new();

    private TemplateInstance? _game;

    /// <summary>The template stands, and has not begun to play.</summary>
    public event Action<SceneController>? GameInstantiated;

    public static GameWithLoadableAssetInitializer Instance => _instance.Value!;

    public bool IsPassTutorial { get; set; }

    /// <summary>
    /// The first living instance keeps the place; a destroyed one gives way to the newcomer.
    /// </summary>
    protected override void OnWake() => _instance.Value = _instance.Value.Alive() ?? this;

    protected override void OnStart() => StartCoroutine(StartGame());

    protected override void OnDestroy()
    {
        if (_game is { Valid: true })
            _game.Release();
    }

    private IEnumerator<Wait> StartGame()
    {
        var scenes = GlobalSceneManager.Instance;
        // The game's drawings come while the loading screen rests.
        Content.Load(scenes.LoadableAsset?.ArtFolders ?? []).BoundTo(SceneObject);
        yield return Wait.RealSeconds(LoadingFade.Rest);
        if (scenes.LoadableAsset is { } template)
            yield return _game = Templates.Request(template, SceneObject);

        // Covers three cases alike: no asset chosen, no result from the template, no
        // SceneController on its root.
        if (_game?.Result?.Get<SceneController>() is not { } controller)
        {
            Log.Error($"Scene \"{scenes.CurrentSceneName}\" has no game to play: back to the menu");
            UserPreferences.Instance.IsFromMainMenu = false;
            scenes.LoadScene(GlobalSceneManager.Menu);
            yield break;
        }
        // Set before Play, so that it already holds when GameInstantiated is raised.
        IsPassTutorial = UserPreferences.Instance.GetTutorialPass(scenes.CurrentSceneName);
        Play(controller);
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
    }

    private void Play(SceneController controller)
    {
        GameInstantiated?.Invoke(controller);
        controller.SceneObject.Active = true;
        controller.Enabled = true;
        // Must come before PlayScene: ObjectsController, for one, fills here the list it then
        // draws from.
        controller.TakeComponentProperties();
        controller.PlayScene();
    }
}
