namespace Playhouse.Core;

/// <summary>Keeps the least size of a layout element in step with something on it, whenever its own rectangle changes size.</summary>
public abstract class MinSizeFitter : Component
{
    internal LayoutOverrides parent = null!;
    internal bool vertical;
    internal bool horizontal;
    internal int verticalPadding;
    internal int horizontalPadding;

    private protected abstract Vector2 Room { get; }

    protected override void OnEnable()
    {
        ListenUntilDisabled(SceneObject.Rect.Resized, Fit);
        Fit();
    }

    private void Fit()
    {
        if (horizontal)
            parent.MinWidth = Room.X + horizontalPadding;
        if (vertical)
            parent.MinHeight = Room.Y + verticalPadding;
    }
}
