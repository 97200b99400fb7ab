using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// Builds an island to play on: its picture, its friend, its things to do, the ground on which they stand, and where boat and camera are
/// while it is open. All places are seen from the middle of its water line, at its full size.
/// </summary>
internal static class PlayIsland
{
    /// <summary>How high the ground is above the water line, unless an island says otherwise.</summary>
    public const float GroundHeight = 0.85f;

    /// <summary>Half of the width that is kept free of other things.</summary>
    private const float Room = 11;

    /// <summary>How far from its middle the boat is at the island. On the horizon it is half as far: a few seconds at top speed.</summary>
    private const float Area = 20;

    private const float HalfWidth = 6;
    private const float Height = 7.5f;

    private static readonly Vector2 _camera = (2.5f, 3.2f);
    private static readonly Vector2 _berth = (8.4f, 0.5f);

    /// <summary>Where the sun and the moon are: over the boat, beside the button that leads on.</summary>
    private static readonly Vector2 _sky = (7.3f, 6.7f);

    /// <summary>Where the post stands to which the boat is tied, from the ground.</summary>
    private static readonly Vector2 _post = (5.55f, 0.5f);

    /// <summary>They keep what flies about in the picture.</summary>
    private static readonly (string Name, Vector2 At, Vector2 Size)[] _walls =
    [
        ("Left wall", (-6.7f, 3), (0.5f, 20)),
        ("Right wall", (11.7f, 3), (0.5f, 20)),
        ("Floor", (2.5f, -2.6f), (20, 0.5f)),
        ("Ceiling", (2.5f, 8.6f), (20, 0.5f)),
    ];

    /// <param name="things">With which the child plays. Those that are loose lie where they are put.</param>
    /// <param name="friend">Greets the child, and is glad of what happens to the things.</param>
    /// <param name="ground">Its height above the water line.</param>
    /// <param name="life">What moves in the picture all the time.</param>
    public static SceneObject Make(
        string drawing,
        (SceneObject Thing, Vector2 At)[] things,
        IslandFriend? friend = null,
        float ground = GroundHeight,
        Clip? life = null)
    {
        var playground = new SceneObject("Playground");
        var objects = new SceneObject("Things");
        var island = new Island
        {
            _onOpenOffset = (0, SeaScene.WaterLine + 1, 0),
            _islandOpenCameraZoomValue = 5.6f,
            _cameraZoomValue = 5.2f,
            objects = objects.Transform,
        };
        var root = new SceneObject(drawing,
            new BoxCollider { Size = (2 * HalfWidth, Height), Offset = (0, Height / 2), IsTrigger = true },
            island,
            new IslandThings { _island = island, _playground = playground.Transform, _halfWidth = HalfWidth, _ground = ground },
            new IslandName { _island = island, _line = Content.Sound($"say-{drawing}") },
            new LinkPositionIsland { x = false, yValue = 1 },
            new ObjectView { disableChildren = true, width = -5 })
        { Layer = Layers.Draggables };
        root.Transform.LocalPosition = (0, SeaWater.BackLine);
        AddClick(root, island);
        AddPicture(root, drawing, life);
        root.Add(playground);
        playground.Add(objects);
        foreach (var (thing, at) in things)
            Put(thing, at, playground, objects);
        if (friend != null)
            AddFriend(playground, friend, island, ground);
        AddArea(root);
        island._cameraPosition = root.Add("Camera", at: _camera).Transform;
        island._boatPosition = root.Add("Berth", at: _berth).Transform;
        island._skyPosition = root.Add("Sky", at: _sky).Transform;
        AddRope(root, island, ground);
        AddGround(root, island, ground);
        return root;
    }

    private static void AddClick(SceneObject root, Island island)
    {
        var click = new OnObjectClick();
        click.AddClickEvent(island.Open);
        root.Add(click);
    }

    private static void AddPicture(SceneObject root, string drawing, Clip? life)
    {
        var picture = Content.Figure(drawing).LitBySky().AnswersTouch();
        root.Add(picture).Add(new SortingGroup { Order = SeaOrders.Islands });
        if (life != null)
            picture.Add(new Animator(new AnimatorMachine { States = [new(life.Name, life)] }));
    }

    private static void Put(SceneObject thing, Vector2 at, SceneObject playground, SceneObject objects)
    {
        var isLoose = thing.Get<ObjectDrag>() != null;
        if (!isLoose && thing.Get<SortingGroup>() == null)
            thing.Add(new SortingGroup { Order = SeaOrders.IslandProps });
        (isLoose ? objects : playground).Add(thing, at: at);
    }

    private static void AddFriend(SceneObject playground, IslandFriend friend, Island island, float ground)
    {
        var islander = playground.Add(friend.Make(island), at: (friend.X, ground)).Get<Islander>()!;
        foreach (var place in playground.GetAllBelow<DropToIsland>(Search.All))
            place._onDrop.Add(islander.BeGlad);
        foreach (var magic in playground.GetAllBelow<ThingChanger>(Search.All))
            magic._onChange.Add(islander.BeGlad);
        foreach (var gift in playground.GetAllBelow<GiftBoxOpen>(Search.All))
            gift._onGiftOpen.Add(islander.BeGlad);
        foreach (var gift in playground.GetAllBelow<GiftToyOpen>(Search.All))
            gift._onGiftOpen.Add(islander.BeGlad);
    }

    private static void AddArea(SceneObject root)
    {
        var link = root.Get<LinkPositionIsland>()!;
        var detected = new OnBoatDetected { _boxSizing = true };
        var music = new IslandMusicPlayer();
        detected._onBoatEnter.Add(link.SetTargetIsland);
        detected._onBoatEnter.Add(music.BoatEnter);
        detected._onBoatExit.Add(link.ResetTargetIsland);
        detected._onBoatExit.Add(music.BoatExit);
        var area = new SceneObject("Area", new BoxCollider { Size = (2 * Area, 2 * SeaScene.Ceiling) }, detected, music)
        {
            Tag = ConstantsBoat.islandArea,
        };
        root.Add(area);
        // On the horizon it has half its size.
        root.KeepFree(2 * Room);
    }

    private static void AddRope(SceneObject root, Island island, float ground)
    {
        var post = root.Add(Content.Figure("mooring-post").LitBySky(), at: _post + (0, ground));
        post.Add(new SortingGroup { Order = SeaOrders.IslandProps });
        island._rope = post.Add("Rope", new Line { Width = 0.1f, Color = Color.Parse("#c79a52"), Order = 1 }, new IslandRope())
            .Get<IslandRope>();
    }

    /// <summary>There only while it is open, for boats sail past a closed one.</summary>
    private static void AddGround(SceneObject root, Island island, float height)
    {
        var ground = root.Add("Ground");
        ground.Active = false;
        ground.Add("Beach", at: (0, height / 2 - 1), new BoxCollider { Size = (2 * HalfWidth, height + 2) });
        foreach (var (name, at, size) in _walls)
            ground.Add(name, at: at, new BoxCollider { Size = size });
        island.onOpen.Add(() => ground.Active = true);
        island.onClose.Add(() => ground.Active = false);
    }
}
