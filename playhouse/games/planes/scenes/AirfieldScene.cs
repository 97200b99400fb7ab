using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The airfield, on which the planes stand in their hangars to be chosen.</summary>
internal sealed class AirfieldScene : SceneDefinition
{
    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.Add(GameFrame.MakeInner());
    }
}
