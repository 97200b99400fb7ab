using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A valley with eight nests and two books that tell of whoever hatches there.</summary>
internal sealed class ValleyScene : SceneDefinition
{
    protected override string Pack => "valley";

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.AddBackdrop("valley-backdrop");
        root.Add(GameFrame.Make());
    }
}
