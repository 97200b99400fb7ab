namespace Playhouse.Core;

/// <summary>Stays above or below another object, however that moves to the sides.</summary>
public sealed class Follow : Component
{
    internal SceneObject go = null!;

    protected override void OnFrame() => Transform.Position = Transform.Position.WithX(go.Transform.Position.X);
}
