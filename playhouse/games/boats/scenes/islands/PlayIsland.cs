using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// Builds an island to play on: its picture, its friend, its things to do, the ground on which they stand, and where boat and camera are
/// while it is open. All places are seen from the middle of its water line, at its full size.
/// </summary>
internal static class PlayIsland
{
    /// <summary>Half of the width that is kept free of other things.</summary>
    private const float Room = 11;

    /// <summary>How far from its middle the boat is at the island. On the horizon it is half as far: a few seconds at top speed.</summary>
    private const float Area = 20;

    /// <summary>By how much the camera's size shrinks as the island opens.</summary>
    private const float Approach = 0.4f;

    private const float HalfWidth = 6;
    private const float Height = 7.5f;

    // The walls keep what flies about in the picture. Floor and ceiling lie a little outside of it.
    private const float WallThickness = 0.5f;
    private const float FloorDistance = 0.6f;
    private const float CeilingDistance = 0.2f;

    /// <param name="things">With which the child plays. Those that are loose lie where they are put.</param>
    /// <param name="friend">Greets the child, and is glad of what happens to the things.</param>
    /// <param name="life">What moves in the picture all the time. Left out, the island enlivens its picture itself.</param>
    /// <param name="view">Unless it is as on most islands.</param>
    /// <param name="landmark">Is on the button that opens the island. Left out, it is the friend.</param>
    public static SceneObject Make(
        string drawing,
        (SceneObject Thing, Vector2 At)[] things,
        IslandFriend? friend = null,
        Clip? life = null,
        IslandView? view = null,
        Func<SceneObject>? landmark = null)
    {
        view ??= new IslandView();
        var playground = new SceneObject("Playground");
        var objects = new SceneObject("Things");
        var island = new Island
        {
            _onOpenOffset = (0, SeaScene.WaterLine + 1, 0),
            _islandOpenCameraZoomValue = view.Size + Approach,
            _cameraZoomValue = view.Size,
            objects = objects.Transform,
            _needsClearSky = view.NeedsClearSky,
        };
        var root = new SceneObject(drawing,
            new BoxCollider { Size = (2 * HalfWidth, Height), Offset = (0, Height / 2), IsTrigger = true },
            island,
            new IslandThings { _island = island, _playground = playground.Transform, _halfWidth = HalfWidth, _ground = view.Ground },
            new IslandLandmark { _picture = new Template("Landmark", landmark ?? (() => Content.Figure(friend?.Drawing ?? drawing))) },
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
            AddFriend(playground, friend, island, view.Ground);
        AddArea(root);
        island._cameraPosition = root.Add("Camera", at: view.Camera).Transform;
        island._boatPosition = root.Add("Berth", at: view.Berth).Transform;
        island._skyPosition = root.Add("Sky", at: view.Sky).Transform;
        if (view.Post is { } post)
            AddRope(root, island, post + (0, view.Ground));
        AddGround(root, island, view);
        return root;
    }

    /// <summary>Confetti for a feast: whenever it is played it falls from there, in front of the island, until the island closes.</summary>
    public static ParticleEmitter AddConfetti(SceneObject root, Vector2 at)
    {
        var confetti = Bursts.Confetti();
        confetti.PlayOnEnable = false;
        confetti.Order = SeaSortingOrders.Water + 2;
        root.Add("Confetti", at: at, confetti);
        root.Get<Island>()!.onClose.Add(() =>
        {
            confetti.Stop();
            confetti.Clear();
        });
        return confetti;
    }

    private static void AddClick(SceneObject root, Island island)
    {
        var click = new OnObjectClick();
        click.AddClickEvent(island.Open);
        root.Add(click);
    }

    private static void AddPicture(SceneObject root, string drawing, Clip? life)
    {
        var picture = Content.Figure(drawing).LitAsIsland();
        root.Add(picture).Add(new SortingGroup { Order = SeaSortingOrders.Islands });
        if (life != null)
            picture.Enliven(life);
    }

    private static void Put(SceneObject thing, Vector2 at, SceneObject playground, SceneObject objects)
    {
        var isLoose = thing.Get<ObjectDrag>() != null;
        if (!isLoose && thing.Get<SortingGroup>() == null)
            thing.Add(new SortingGroup { Order = SeaSortingOrders.IslandProps });
        (isLoose ? objects : playground).Add(thing, at: at);
    }

    private static void AddFriend(SceneObject playground, IslandFriend friend, Island island, float ground)
    {
        var islander = playground.Add(friend.Make(island), at: (friend.X, ground + friend.Above)).Get<Islander>()!;
        foreach (var place in playground.GetAllBelow<DropToIsland>(Search.All))
            place._onDrop.Add(islander.Cheer);
        foreach (var magic in playground.GetAllBelow<ItemTransformer>(Search.All))
            magic._onChange.Add(islander.Cheer);
        foreach (var gift in playground.GetAllBelow<GiftBoxOpen>(Search.All))
            gift._onGiftOpen.Add(islander.Cheer);
        foreach (var gift in playground.GetAllBelow<GiftToyOpen>(Search.All))
            gift._onGiftOpen.Add(islander.Cheer);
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

    private static void AddRope(SceneObject root, Island island, Vector2 at)
    {
        var post = root.Add(Content.Figure("mooring-post").LitAsIsland(), at: at);
        post.Add(new SortingGroup { Order = SeaSortingOrders.IslandProps });
        island._rope = post.Add("Rope", new LineRenderer { Width = 0.1f, Color = Color.Parse("#c79a52"), Order = 1 }, new IslandRope())
            .Get<IslandRope>();
    }

    /// <summary>The ground is there only while the island is open, for boats sail past a closed one.</summary>
    private static void AddGround(SceneObject root, Island island, IslandView view)
    {
        var ground = root.Add("Ground");
        ground.Active = false;
        ground.Add("Beach", at: ((view.GroundLeft + view.GroundRight) / 2, view.Ground / 2 - 1),
            new BoxCollider { Size = (view.GroundRight - view.GroundLeft, view.Ground + 2) });
        AddWalls(ground, view);
        island.onOpen.Add(() => ground.Active = true);
        island.onClose.Add(() => ground.Active = false);
    }

    private static void AddWalls(SceneObject ground, IslandView view)
    {
        var (x, y) = view.Camera;
        Vector2 upright = (WallThickness, 4 * view.Size);
        Vector2 level = (2 * (view.Right - view.Left), WallThickness);
        ground.Add("Floor", at: (x, view.Bottom - FloorDistance), new BoxCollider { Size = level });
        if (view.HasNoWalls)
            return;
        ground.Add("Left wall", at: (view.Left, y), new BoxCollider { Size = upright });
        ground.Add("Right wall", at: (view.Right, y), new BoxCollider { Size = upright });
        ground.Add("Ceiling", at: (x, view.Top + CeilingDistance), new BoxCollider { Size = level });
    }
}
