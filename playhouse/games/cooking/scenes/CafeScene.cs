using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>The café. Seam.</summary>
internal sealed class CafeScene : SceneDefinition
{
    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add(GameFrame.MakeInner());
    }
}
