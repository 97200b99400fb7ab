namespace Playhouse.Games.Shapes;

/// <summary>The field of the three games with levels.</summary>
internal sealed class MainGameScene : SceneDefinition
{
    protected override void Build(SceneObject root) => root.Add("Camera", new Camera { Background = Color.Parse("#fff6e3") });
}
