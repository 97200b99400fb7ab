namespace Playhouse.Core;

/// <summary>Stays above or below another object, however that moves to the sides.</summary>
public sealed class Follow : Component
{
    internal SceneObject go = null!;

    protected override void OnFrame() => Transform.SetPositionX(go.Transform.Position.X);
}
