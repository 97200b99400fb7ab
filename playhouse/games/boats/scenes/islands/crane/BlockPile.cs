using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The box of blocks on the quay. A block that falls into the box or the sea goes back to the pool.</summary>
internal static class BlockPile
{
    /// <summary>The middle of its opening.</summary>
    private static readonly Vector2 _place = (0.4f, 2.06f);

    // Where blocks go back to the pool, seen from the opening.
    private static readonly Vector2 _bottom = (0, -1);
    private static readonly Vector2 _sea = (2, -3.9f);

    private static readonly string[] _kinds = ["fruit", "star", "fish", "gift"];

    private static readonly string[] _landings = ["crane-block-a", "crane-block-b", "crane-block-c"];

    private static readonly Clip _rattles = new("rattles", 0.7f,
        Turn(Whole, (0, 0), (0.08f, 3), (0.22f, -2.5f), (0.38f, 1.5f), (0.55f, 0)),
        Lift("back", (0, 0), (0.14f, 0.16f), (0.34f, 0)));

    private static readonly Clip _invites = new("invites", 1,
        Lift("back", (0, 0), (0.2f, 0.14f), (0.4f, 0), (0.6f, 0.09f), (0.75f, 0)));

    public static SceneObject Make(Hook hook)
    {
        var pile = new SceneObject("Pile");
        pile.Transform.LocalPosition = _place;
        var box = pile.Add(IslandProp.Make("block-pile", "front"));
        // The hook dips behind it.
        box.Child("front")!.Get<SortingGroup>()!.Order = Crane.HookOrder + 1;
        var blocks = new CraneBlocks
        {
            hookDrag = hook,
            _blockTemplates = [.. _kinds.Select(kind => new Template($"{ConstantsBoat.cranGameBox} {kind}", () => MakeBlock(kind)))],
            _minPickUpDuration = 0.3f,
            _peeping = [.. _kinds.Select(kind => box.Get<Figure>()!.Part(kind).Transform)],
            _pickUpPosition = pile.Add("Depth of the hook", at: (0, 1.5f)).Transform,
        };
        hook.blocksContainer = blocks;
        pile.Add(new Sound { clips = [Content.Sound("crane-box")] });
        pile.Add(blocks);
        pile.Add(new BoxCollider { Size = (1.9f, 1.3f), Offset = (0, -0.1f), IsTrigger = true });
        box.Add(new TouchReaction { _sound = Content.Sound("planks-knock"), _movement = _rattles, _idle = _invites });
        box.OnTap(blocks.PickUp);
        AddDestroyer(pile, _bottom, (1.3f, 0.2f));
        AddDestroyer(pile, _sea, (22, 0.8f));
        return pile;
    }

    private static void AddDestroyer(SceneObject pile, Vector2 at, Vector2 size) =>
        pile.Add(ConstantsBoat.cranGameBoxDestroyer, at, new BoxCollider { Size = size, IsTrigger = true });

    /// <summary>Loose things fall past it, as past the ship.</summary>
    private static SceneObject MakeBlock(string kind)
    {
        var block = new SceneObject($"{ConstantsBoat.cranGameBox} {kind}",
            new SpriteRenderer { Sprite = Content.Art($"box-{kind}"), Order = IslandProp.Inside },
            new BoxCollider { Size = (BlockStack.Side, BlockStack.Side), Friction = 0.8f },
            new Body { Mass = 3, AngularDrag = 2 },
            new Sound { clip = Content.Sound("crane-magnet"), clips = [.. _landings.Select(Content.Sound)] })
        { Layer = Layers.Draggables };
        return block.OnTap(_ => block.Get<CraneBlock>()!.OnClick());
    }
}
