namespace Playhouse.Games.Shapes;

/// <summary>The endless game.</summary>
internal sealed class ExtraGameScene : SceneDefinition
{
    protected override void Build(SceneObject root) => root.Add("Camera", new Camera { Background = Color.Parse("#d3c1f5") });
}
