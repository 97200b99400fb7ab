using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// Builds an island to play on: its picture, the ground on which things lie while it is open, and where boat and camera are then. All
/// places are seen from the middle of its water line, at its full size.
/// </summary>
internal static class PlayIsland
{
    /// <summary>Of the ground, above the water line.</summary>
    public const float GroundHeight = 0.85f;

    /// <summary>Half of what no other thing may stand in.</summary>
    private const float Room = 11;

    /// <summary>Half of where the boat is at the island. It is as wide as the island on the horizon.</summary>
    private const float Area = 9;

    private const float HalfWidth = 6;
    private const float Height = 7.5f;

    private static readonly Vector2 _camera = (1.9f, 3.2f);
    private static readonly Vector2 _berth = (8, 0.5f);
    private static readonly Vector2 _pole = (5.8f, 1);

    /// <param name="things">With which the child plays.</param>
    public static SceneObject Make(string drawing, (SceneObject Thing, Vector2 At)[] things)
    {
        var (area, objects) = (new SceneObject("Area"), new SceneObject("Things"));
        var click = new OnObjectClick();
        var island = new Island
        {
            _onOpenOffset = (0, SeaScene.WaterLine + 1, 0),
            _islandOpenCameraZoomValue = 5.4f,
            objects = objects.Transform,
        };
        click.AddClickEvent(island.Open);
        var root = new SceneObject(drawing,
            new BoxCollider { Size = (2 * HalfWidth, Height), Offset = (0, Height / 2), IsTrigger = true },
            island, click,
            new LinkPositionIsland { x = false, yValue = 1 },
            new ObjectView { disableChildren = true, width = -5 })
        { Layer = Layers.Draggables };
        root.Transform.LocalPosition = (0, SeaWater.BackLine);
        root.Add(Content.Figure(drawing).LitBySky()).Add(new SortingGroup { Order = SeaOrders.Islands });
        foreach (var (thing, at) in things)
            root.Add(thing, at: at);
        root.Add(objects);
        area.Tag = ConstantsBoat.islandArea;
        area.Add(new BoxCollider { Size = (2 * Area, 2 * SeaScene.Ceiling) });
        area.Add(new OnBoatDetected { _boxSizing = true });
        root.Add(area);
        island._cameraPosition = root.Add("Camera", at: _camera).Transform;
        island._boatPosition = root.Add("Berth", at: _berth).Transform;
        island._rope = root.Add("Rope", at: _pole,
            new Line { Width = 0.09f, Color = Color.Parse("#c98f5a"), Order = SeaOrders.Islands + 1 }, new IslandRope()).Get<IslandRope>();
        root.Add(new GetIslandInfo
        {
            // At half its size.
            _startPoint = root.Add("Start", at: (-2 * Room, 0)).Transform,
            _endPoint = root.Add("End", at: (2 * Room, 0)).Transform,
        });
        AddGround(root, island);
        return root;
    }

    /// <summary>There only while it is open, for boats sail past a closed one.</summary>
    private static void AddGround(SceneObject root, Island island)
    {
        var ground = root.Add("Ground");
        ground.Active = false;
        ground.Add("Beach", at: (0, GroundHeight / 2 - 1), new BoxCollider { Size = (2 * HalfWidth, GroundHeight + 2) });
        foreach (var x in (float[])[-7.3f, 11.1f])
            ground.Add("Wall", at: (x, 3), new BoxCollider { Size = (0.5f, 20) });
        ground.Add("Floor", at: (2, -2.6f), new BoxCollider { Size = (20, 0.5f) });
        ground.Add("Sky", at: (2, 8.6f), new BoxCollider { Size = (20, 0.5f) });
        island.onOpen.Add(() => ground.Active = true);
        island.onClose.Add(() => ground.Active = false);
    }
}
