namespace Playhouse.Games.AnimalMixing;

/// <summary>Keeps an interface element clear of the edge of very wide screens.</summary>
internal sealed class DockSafeArea : Component
{
    internal float upY;

    private const float VeryWide = 2.15f;

    protected override void OnStart()
    {
        if (Camera.Main!.Aspect > VeryWide)
            SceneObject.Rect.AnchoredPosition = (0, upY);
    }
}
