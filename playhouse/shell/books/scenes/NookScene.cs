using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>A cosy corner with a shelf of picture books.</summary>
internal sealed class NookScene : SceneDefinition
{
    protected override string Pack => "nook";

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.AddBackdrop("nook-backdrop");
        root.Add(GameFrame.Make());
    }
}
