using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Disposed, it takes the components on its direct children along.</summary>
public abstract class CascadingComponent : ResettableComponent
{
    /// <summary>Disposes the first such component of each child; whether that goes further down is its own matter.</summary>
    protected override void OnDispose()
    {
        foreach (var child in Transform.Children)
            child.SceneObject.Get<ResettableComponent>()?.Dispose();
    }

    /// <summary>Exposes all such components on this object and all active ones below it.</summary>
    public void ExposeChildren()
    {
        foreach (var component in SceneObject.GetAllBelow<ResettableComponent>())
            component.Expose();
    }

    /// <summary>Disposes all such components on this object and all active ones below it.</summary>
    public void DisposeChildren()
    {
        foreach (var component in SceneObject.GetAllBelow<ResettableComponent>())
            component.Dispose();
    }
}
