namespace Playhouse.Games.ColoringBook;

/// <summary>Shows one set of decorations at a time.</summary>
internal sealed class BackgroundObjectsController : Component
{
    internal BackgroundObjectsAnimation[] objects = [];

    public void SetActiveBgObjetcs(int index)
    {
        foreach (var (i, decorations) in objects.Index())
        {
            if (i == index)
                decorations.OnAnimationObjects();
            else
                decorations.OnDisableAnimation();
        }
    }
}
