using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Lets another boat sail behind the child's own.</summary>
public sealed class GenerateBoat : Component
{
    internal Template[] _templates = [];

    private const float Behind = 30;
    private const float Height = -1;

    protected override void OnDestroy() => SceneTransition.OnSceneLoadStart -= SceneObject.Destroy;

    public void Generate()
    {
        if (_templates.Length == 0 || BoatData.instance?.CurrentBoatDrag is not { } leader)
            return;
        var boat = Chance.Pick(_templates).Make(SceneObject);
        Transform.SetParent(leader.Transform);
        boat.Transform.Position = (leader.Transform.Position.X - Behind, Height, 0);
        SceneTransition.OnSceneLoadStart += SceneObject.Destroy;
    }
}
