namespace Playhouse.Games.Boats;

/// <summary>Lets another boat sail behind the child's own.</summary>
public sealed class GenerateBoat : Component
{
    internal Template[] _templates = [];

    /// <summary>How far behind the child's boat it begins: out of the picture.</summary>
    private const float Behind = 30;

    public void Generate()
    {
        if (_templates.Length == 0 || BoatDrag.instance is not { } leader)
            return;
        var boat = Chance.Pick(_templates).Make(SceneObject);
        boat.Transform.SetPositionXY(leader.Transform.Position.X - Behind, boat.Transform.Position.Y);
    }
}
