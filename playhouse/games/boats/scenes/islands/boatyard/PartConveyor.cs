using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The rail on which the parts roll in, three at a time.</summary>
internal static class PartConveyor
{
    /// <summary>The rail's height above the island's water line.</summary>
    private const float Height = 6.22f;

    /// <summary>The height of a hook's end, seen from the rail.</summary>
    private const float HookEnd = -1;

    private static readonly float[] _hooks = [-1.85f, 1.1f, 4.05f];

    // The ends of the rail, below the roof.
    private const float Left = -3.5f;
    private const float Right = 5.7f;

    /// <summary>In the order in which they roll in.</summary>
    private static readonly PartType[] _departments = [PartType.Body, PartType.Mast, PartType.Propellers, PartType.Upgrades];

    public static SceneObject Make(ConstuctorManager manager)
    {
        var conveyor = new SceneObject("Conveyor", new SortingGroup { Order = 3 });
        conveyor.Transform.LocalPosition = (manager._initOffSetOfConveer, Height);
        foreach (var (i, department) in _departments.Index())
            foreach (var (part, x) in BoatPart.All.Where(part => part.Type == department).Zip(_hooks))
                conveyor.Add("Rail hook", at: (i * manager._offSetToChangeConveer + x, 0),
                    new SpriteRenderer { Sprite = Content.Art("rail-hook") }, new LoadSway())
                    .Add(part.Make(manager, HookEnd));
        conveyor.Add(new RailEndScaler { _hooks = [.. conveyor.Transform.Children], _left = Left, _right = Right });
        return conveyor;
    }

    /// <summary>A single part that hangs there while nobody plays.</summary>
    public static SceneObject MakeHook(string part)
    {
        var hook = new SceneObject("Rail hook", new SpriteRenderer { Sprite = Content.Art("rail-hook") });
        hook.Transform.LocalPosition = (_hooks[0], Height);
        hook.Add(Content.Figure(part), at: (0.94f, HookEnd - 1.2f));
        return hook;
    }
}
