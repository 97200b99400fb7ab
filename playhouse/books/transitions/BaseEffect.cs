using Playhouse.Books.FlipBook;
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

    /// <summary>Whether paper figures rise from the new scene, and lie down in the old one.</summary>
    public virtual bool ObjectsRevealingRequired => false;

    /// <summary>The book on the table; null while a scene opens or closes over its page, which doesn't touch the book.</summary>
    private protected Book? Book =>
        oldScene?.type == Scene.Type.Popup || newScene?.type == Scene.Type.Popup ? null : player.flipBook;

    /// <summary>Runs before the old scene goes.</summary>
    public virtual void PreProcess(Action onComplete)
    {
        player.SetGlobalRaycasterScene(null);
        if (newScene is { IsSpread: false })
            Book?.SceneObject.Active = false;
        onComplete();
    }

    /// <summary>Runs once the new scene is in place.</summary>
    public virtual void Process(Action onComplete)
    {
        if (newScene != null && Book is { } book)
        {
            book.cover.progress = 0;
            book.SetLeftPage(newScene.LeftPage!);
            book.SetRightPage(newScene.RightPage!);
            book.SceneObject.Active = newScene.IsSpread;
        }
        onComplete();
    }

    public virtual void PostProcess(Action onComplete)
    {
        player.SetGlobalRaycasterScene(null);
        oldScene = newScene = null;
        onComplete();
    }

    /// <summary>Ends its tweens, which would lead on to a scene that is gone.</summary>
    protected override void OnDestroy() => TweenUI.Stop(this);
}
