using Playhouse.Books.FlipBook;
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Takes one scene of a book off the screen and brings the next one.</summary>
public sealed partial class SceneSwitch : Component
{
    public enum Direction
    {
        Forward,
        Backward,
    }

    public enum Effect
    {
        Fade,
        FlipBook,
        FlipScreen,
    }

    private const float HudSeconds = 0.2f;

    /// <summary>The parameter of the player's mix for the volume of pages.</summary>
    internal const string SceneVolume = "sceneVolume";

    internal Player player = null!;
    internal BaseEffect defaultEffect = null!;
    internal readonly Dictionary<Type, BaseEffect> effectsCache = [];

    /// <summary>Chooses the usual effect for a book that has opened.</summary>
    public void Initialize()
    {
        defaultEffect = player.flipBook == null ? GetEffect<ScreenFadeEffect>() : GetEffect<Flip3DBookEffect>();
        if (player.flipBook == null && player.defaultSceneSwitchEffect == Effect.FlipBook)
            player.defaultSceneSwitchEffect = Effect.Fade;
    }

    public T GetEffect<T>() where T : BaseEffect, new()
    {
        if (effectsCache.TryGetValue(typeof(T), out var known))
            return (T)known;
        var effect = SceneObject.Add(new T { player = player, sceneSwitch = this });
        effectsCache[typeof(T)] = effect;
        return effect;
    }

    /// <param name="oldScene">Null for the first scene of a book.</param>
    /// <param name="newScene">Null when nothing comes after.</param>
    /// <param name="onMiddle">The new scene has taken the place of the old one.</param>
    public void Switch(Scene? oldScene, Scene? newScene, Direction direction, Action? onMiddle, Action onComplete)
    {
        newScene?.InitChildren();
        var effect = EffectFor(oldScene, newScene);
        effect.oldScene = oldScene;
        effect.newScene = newScene;
        effect.direction = direction;
        player.SetGlobalRaycasterScene(null);
        FadeAudio(player.audioMixer, SceneVolume, 0);
        StartCoroutine(WaitForHudToHide(() => Exchange(effect, ShowNew)));

        void ShowNew()
        {
            onMiddle?.Invoke();
            InvokeChangeSceneActions(newScene);
            effect.Process(() =>
            {
                player.flipBook?.UpdatePages();
                effect.PostProcess(End);
            });
        }

        void End()
        {
            ForgetPages(oldScene);
            Begin(effect, newScene, onComplete);
        }
    }

    /// <summary>A finger has turned the page of the book on the table: the new scene lies there already.</summary>
    /// <inheritdoc cref="Switch"/>
    public void ImmediateSwitch(Scene? oldScene, Scene newScene, Action? onMiddle, Action onComplete)
    {
        newScene.InitChildren();
        var effect = defaultEffect;
        effect.oldScene = oldScene;
        effect.newScene = newScene;
        // Whoever wants to leave the book, or to open something over the page, waits for it.
        player.loading = true;
        player.SetGlobalRaycasterScene(null);
        FadeAudio(player.audioMixer, SceneVolume, 0);
        Exchange(effect, ShowNew);

        void ShowNew()
        {
            InvokeChangeSceneActions(newScene);
            ForgetPages(oldScene);
            onMiddle?.Invoke();
            Begin(effect, newScene, End);
        }

        void End()
        {
            effect.oldScene = effect.newScene = null;
            player.loading = false;
            onComplete();
        }
    }

    /// <summary>Turns a part of the mix up, to 1, or down towards 0.</summary>
    public static void FadeAudio(MixGroup mixer, string name, float targetVolume)
    {
        targetVolume = Calc.Clamp01(targetVolume);
        if (!mixer.TryGetParameter(name, out var volume))
            return;
        TweenUI.Stop(mixer, name);
        TweenUI.Value(targetVolume == 1 ? 0.5f : 1).From(volume).To((1 - targetVolume) * -40)
            .OnUpdate(decibels => mixer.SetParameter(name, decibels))
            .Tags(name)
            .Start(mixer);
    }

    private BaseEffect EffectFor(Scene? oldScene, Scene? newScene) => newScene?.transition switch
    {
        Scene.Transition.None => GetEffect<BaseEffect>(),
        Scene.Transition.Fade => GetEffect<ScreenFadeEffect>(),
        Scene.Transition.ScreenFlip => player.flipBook == null ? GetEffect<ScreenFlipEffect>() : GetEffect<Flip3DBookEffect>(),
        _ => oldScene?.type == Scene.Type.MainMenu || newScene?.type == Scene.Type.MainMenu ? GetEffect<ScreenFadeEffect>() : defaultEffect,
    };

    private static IEnumerator<Wait> WaitForHudToHide(Action onComplete)
    {
        yield return Wait.Seconds(HudSeconds);
        while (TweenUI.IsRunning(["hud-panel"]))
            yield return Wait.NextFrame;
        onComplete();
    }

    /// <summary>Takes the old scene away and loads the new one. The pictures of the old one's pages stay, as they may still turn.</summary>
    private void Exchange(BaseEffect effect, Action onComplete)
    {
        var (oldScene, newScene) = (effect.oldScene, effect.newScene);
        oldScene?.StopPlaying();
        ConcealObjects(effect.ObjectsRevealingRequired ? oldScene : null, () => effect.PreProcess(() =>
        {
            player.audioManager.RemoveAll();
            player.assetsManager.SwitchScene(oldScene, newScene, ShowNew, unloads: static (_, tag) => tag != AssetsManager.PageTag);
        }));

        void ShowNew()
        {
            oldScene?.SceneObject.Active = false;
            if (newScene != null)
            {
                Activate(newScene);
                if (effect.ObjectsRevealingRequired)
                    PrepareRevealing(newScene);
                if (newScene.type != Scene.Type.Popup)
                    player.flipBook?.cameraControl.cameraView = newScene.type == Scene.Type.Scene3D ? CameraView.Front : CameraView.Top;
            }
            onComplete();
        }
    }

    private void ForgetPages(Scene? oldScene)
    {
        player.assetsManager.Unload(oldScene, null, unloads: static (_, tag) => tag == AssetsManager.PageTag);
        player.assetsManager.MemoryCleanup();
    }

    private void Begin(BaseEffect effect, Scene? newScene, Action onComplete)
    {
        // Below a game that is played again the page stays silent.
        if (player.CurrentPopup == null)
            FadeAudio(player.audioMixer, SceneVolume, 1);
        RevealObjects(effect.ObjectsRevealingRequired ? newScene : null, () =>
        {
            if (newScene != null)
            {
                player.SetGlobalRaycasterScene(newScene);
                newScene.StartPlaying();
            }
            onComplete();
        });
    }

    /// <summary>Starts the actions that wait for a scene.</summary>
    private void InvokeChangeSceneActions(Scene? targetScene)
    {
        if (targetScene == null)
            return;
        foreach (var scene in player.project.scenes)
            if (scene.SceneObject.Active)
                foreach (var action in scene.allSceneActions.OfType<SceneAction>().ToArray())
                    action.OnSceneChange(targetScene);
    }
}
