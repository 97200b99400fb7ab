namespace Playhouse.Games.Boats;

/// <summary>The rail on which the parts roll in, three at a time.</summary>
internal static class PartConveyor
{
    /// <summary>From the island's water line.</summary>
    private const float Height = 6.22f;

    /// <summary>The end of a hook, from the rail.</summary>
    private const float HookEnd = -1;

    private static readonly float[] _hooks = [-1.85f, 1.1f, 4.05f];

    /// <summary>In the order in which they roll in.</summary>
    private static readonly PartType[] _departments = [PartType.Body, PartType.Mast, PartType.Propellers, PartType.Upgrades];

    public static SceneObject Make(ConstuctorManager manager)
    {
        var conveyor = new SceneObject("Conveyor", new SortingGroup { Order = 3 });
        conveyor.Transform.LocalPosition = (manager._initOffSetOfConveer, Height);
        foreach (var (i, department) in _departments.Index())
            foreach (var (part, x) in BoatPart.All.Where(part => part.Type == department).Zip(_hooks))
                conveyor.Add(Content.Art("rail-hook").Name, at: (i * manager._offSetToChangeConveer + x, 0),
                    new SpriteRenderer { Sprite = Content.Art("rail-hook") }, new HookSway())
                    .Add(part.Make(manager, HookEnd));
        return conveyor;
    }

    /// <summary>Leads the hooks through the whole picture, behind the shed.</summary>
    public static SceneObject MakeRail(ConstuctorManager manager) => new("Rail",
        new Line
        {
            Points = [(0, Height - 0.02f), (0, Height - 0.02f)],
            Width = 0.12f,
            Color = Color.Parse("#7c889b"),
            Order = SeaOrders.Islands - 1,
        },
        new ReachingRail { _manager = manager, _shedLeft = -3.6f, _shedRight = 5.7f, _left = -8, _right = 13 });
}
