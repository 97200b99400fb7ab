using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The hangar in which the plane is painted and gets its stickers.</summary>
internal sealed class WorkshopScene : SceneDefinition
{
    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.Add(GameFrame.MakeInner());
    }
}
