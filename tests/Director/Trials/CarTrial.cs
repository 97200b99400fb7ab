using Stage;

namespace Director.Trials;

/// <summary>A car on hills.</summary>
internal sealed class CarTrial : SceneDefinition
{
    protected internal override string Pack => "cars";

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#8fd3f4") });
        root.Add(Figure("car"), at: (0, 0));
    }
}
