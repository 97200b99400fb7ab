using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Disposed, it takes the components on its direct children along.</summary>
public abstract class CascadingComponent : ResettableComponent
{
    /// <summary>Of each child the first one; whether that goes further down is its own matter.</summary>
    protected override void OnDispose()
    {
        foreach (var child in Transform.Children)
            child.SceneObject.Get<ResettableComponent>()?.Dispose();
    }

    /// <summary>On this object and all active ones below it.</summary>
    public void ExposeChildren()
    {
        foreach (var component in SceneObject.GetAllBelow<ResettableComponent>())
            component.Expose();
    }

    /// <inheritdoc cref="ExposeChildren"/>
    public void DisposeChildren()
    {
        foreach (var component in SceneObject.GetAllBelow<ResettableComponent>())
            component.Dispose();
    }
}
