namespace Playhouse.Games.Shapes;

/// <summary>Behind the menu's form.</summary>
internal sealed class ShapesMenuScene : SceneDefinition
{
    protected override void Build(SceneObject root) => root.Add("Camera", new Camera { Background = Color.Parse("#d6f1fc") });
}
