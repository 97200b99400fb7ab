using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>How the change from one scene to another looks. Each step calls back once, when it is over.</summary>
public class BaseEffect : Component
{
    internal Player player = null!;
    internal SceneSwitch sceneSwitch = null!;
    internal SceneSwitch.Direction direction;
    internal Scene? oldScene;
    internal Scene? newScene;

    /// <summary>Before the old scene goes.</summary>
    public virtual void PreProcess(Action onComplete) => onComplete();

    /// <summary>The new one stands.</summary>
    public virtual void Process(Action onComplete) => onComplete();

    public virtual void PostProcess(Action onComplete)
    {
        oldScene = newScene = null;
        onComplete();
    }

    /// <summary>Else it would go on to a scene that is gone.</summary>
    protected override void OnDestroy() => TweenUI.Stop(this);
}
