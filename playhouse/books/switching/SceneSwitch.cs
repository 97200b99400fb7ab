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
    private const string SceneVolume = "sceneVolume";

    /// <summary>Pictures of pages that are still turning.</summary>
    private const string PageTag = "page";

    internal Player player = null!;
    internal BaseEffect defaultEffect = null!;
    internal readonly Dictionary<Type, BaseEffect> effectsCache = [];

    /// <summary>A book was opened.</summary>
    public void Initialize()
    {
        defaultEffect = GetEffect<ScreenFadeEffect>();
        if (player.defaultSceneSwitchEffect == Effect.FlipBook)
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
        FadeAudio(player.audioMixer, SceneVolume, 0);
        StartRoutine(WaitForHudToHide(() =>
        {
            oldScene?.StopPlaying();
            effect.PreProcess(() => Exchange(effect, oldScene, newScene, onMiddle, onComplete));
        }));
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
        Scene.Transition.ScreenFlip => GetEffect<ScreenFlipEffect>(),
        _ => oldScene?.type == Scene.Type.MainMenu || newScene?.type == Scene.Type.MainMenu ? GetEffect<ScreenFadeEffect>() : defaultEffect,
    };

    private static IEnumerator<Wait> WaitForHudToHide(Action onComplete)
    {
        yield return Wait.Seconds(HudSeconds);
        while (TweenUI.IsRunning(["hud-panel"]))
            yield return Wait.NextFrame;
        onComplete();
    }

    private void Exchange(BaseEffect effect, Scene? oldScene, Scene? newScene, Action? onMiddle, Action onComplete)
    {
        player.audioManager.RemoveAll();
        player.assetsManager.SwitchScene(oldScene, newScene, ShowNew, unloads: static (_, tag) => tag != PageTag);

        void ShowNew()
        {
            oldScene?.SceneObject.Active = false;
            if (newScene != null)
            {
                newScene.PreparePlaying();
                newScene.SceneObject.Active = true;
                newScene.AwakeActions();
            }
            onMiddle?.Invoke();
            InvokeChangeSceneActions(newScene);
            effect.Process(() => effect.PostProcess(End));
        }

        void End()
        {
            player.assetsManager.Unload(oldScene, null, unloads: static (_, tag) => tag == PageTag);
            player.assetsManager.MemoryCleanup();
            FadeAudio(player.audioMixer, SceneVolume, 1);
            newScene?.StartPlaying();
            onComplete();
        }
    }

    /// <summary>Those that wait for a scene hear that it is there.</summary>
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
