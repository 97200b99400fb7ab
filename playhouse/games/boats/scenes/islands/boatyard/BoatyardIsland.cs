/*
 * Puts together the boatyard, where parts from a conveyor become a boat for a fox. Make first
 * builds the yard around one ConstuctorManager, which the fox, the parts, the wish and the hints
 * share. It then hands the yard to PlayIsland.Make as a single thing, and afterwards adds what
 * needs the finished island: the animated picture, the half boat, the game and the feast. While
 * the island is open, IslandGame begins and ends the play through the manager, and a granted wish
 * sets off confetti and a fanfare.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A boatyard, where the child builds a boat for a fox.</summary>
internal static class BoatyardIsland
{
    private const float Quay = 0.9f;

    /// <summary>The scale of the hammer beside the hull on the button that opens the island.</summary>
    private const float HammerSize = 1.3f;

    private static readonly Vector2 _site = (1, 0.7f);
    private static readonly Vector2 _fox = (-4.7f, Quay);
    private static readonly Vector2 _bubble = (-4.95f, 4.85f);
    private static readonly Vector2 _nail = (4.75f, 2.75f);

    // Where half a boat stands, and where the woodpecker clings to its mast.
    private static readonly Vector2 _slip = (0.85f, 2.42f);
    private static readonly Vector2 _perch = (1.53f, 3.65f);

    // They are seen from afar.
    private const float HalfBoatSize = 1.25f;
    private const float WoodpeckerSize = 1.9f;

    private static readonly Clip _lives = new("lives", 6, Blows(6)) { Loops = true };

    /// <summary>
    /// Contains the same Blows as the quiet clip, so flag, woodpecker and lantern go on moving
    /// while the hammer strikes three times, at 0.35, 0.75 and 1.15 seconds.
    /// </summary>
    private static readonly Clip _cheers = new("cheers", 2,
    [
        .. Blows(2),
        Turn("hammer", (0, 0), (0.2f, 24), (0.35f, -4), (0.6f, 24), (0.75f, -4), (1, 24), (1.15f, -4), (1.5f, 0)),
        Scale("tools", ToAndFro(1.6f, 4, 1, 1.05f)),
    ])
    { Loops = true };

    /// <summary>
    /// Must stay below the two clips, which have to be set before it is. Hit switches to Cheers
    /// while it is true, and back once it is false.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("Hit")],
        States =
        [
            new("Lives", _lives) { Transitions = [new("Cheers", "Hit")] },
            new("Cheers", _cheers) { Transitions = [new("Lives", "!Hit")] },
        ],
    };

    public static SceneObject Make()
    {
        var manager = new ConstuctorManager();
        var yard = new SceneObject("Boatyard");
        var site = yard.Add("Site", at: _site, manager, MakeSounds(), new SortingGroup { Order = 1 });
        var conveyor = yard.Add(PartConveyor.Make(manager));
        var fox = AddFox(yard, manager);
        var bubble = AddBubble(yard);
        var wish = yard.Add(new FoxWish
        {
            _manager = manager,
            _bubble = bubble,
            _fox = fox.GetBelow<Animator>(Search.All)!,
            _boats = DreamBoats.All,
        });
        yard.Add(new BoatyardHintProvider { _manager = manager, _wish = wish });
        // The manager is made before the things it steers, so it gets them here. AddFox has
        // already given it the fox and the fox's place.
        manager.constuctor = conveyor.Transform;
        manager.speechBubble = bubble;
        var sail = AddSail(yard);
        var (side, air) = AddAreas(yard);
        manager._side = side;

        // No friend is passed, so the button would show the whole island if there were no
        // landmark. The ground ends at -2.5: the fox at -4.7 stands on it, while the building site
        // at 1 lies beyond it.
        var root = PlayIsland.Make("island-boatyard",
            things: [(yard, Vector2.Zero)],
            landmark: MakeLandmark,
            view: new IslandView { Ground = Quay, GroundRight = -2.5f, Post = (4.85f, 0.45f), Sky = (7.9f, 7.5f) });
        // The picture is a child of the root with the same name as the root. It is enlivened here
        // rather than by PlayIsland, because that takes a single clip and not a machine with two
        // states.
        var picture = root.Child("island-boatyard")!;
        manager._islandAnimator = picture.Enliven(_machine).Get<Animator>()!;
        // They are so close together that a fingertip's room would cover the other one.
        picture.Child("blueprint")!.Add(new BoxCollider { Size = (1.65f, 1.2f), Offset = (0, -0.45f), IsTrigger = true });
        picture.Child("tins")!.Add(new BoxCollider { Size = (1.3f, 1.25f), Offset = (0, 0.5f), IsTrigger = true });
        AddHalfBoat(picture, root.Get<Island>()!);
        // Collects the collider and the held target of the fox and of each part below the
        // conveyor, so the conveyor must have its parts by now.
        AddGame(root, manager, fox.Get<HeroDrag>()!,
        [
            .. sail, side, air, .. PiecesOf(fox),
            .. conveyor.GetAllBelow<DragShipSide>(Search.All).SelectMany(part => PiecesOf(part.SceneObject)),
        ]);
        AddFeast(root, wish);
        return root;
    }

    /// <summary>Seen from afar the hall is never empty.</summary>
    private static void AddHalfBoat(SceneObject picture, Island island)
    {
        var boat = picture.Add("Half a boat");
        var hull = boat.Add(Content.Figure("hull-boat", HalfBoatSize), at: _slip);
        // The mast is fixed to the hull's own mast part, so it follows the hull's scale. Its sail
        // is hidden, for the boat is only half done.
        var mast = hull.Get<Figure>()!.Part("mast").Add(Content.Figure("mast-sail"));
        mast.Child("sail")!.Active = false;
        boat.Add(PartConveyor.MakeHook("drive-big"));
        var woodpecker = picture.Child("woodpecker")!.InOwnColors().Transform;
        // Takes the woodpecker's place among the children of the picture, so that the boat is next
        // to it in the order and not at the end.
        boat.Transform.Index = woodpecker.Index;
        picture.Add(new IdleBoatyard { _island = island, _boat = boat, _woodpecker = woodpecker, _perch = _perch, _size = WoodpeckerSize });
    }

    /// <summary>A hull, and the hammer that hits it.</summary>
    private static SceneObject MakeLandmark()
    {
        var landmark = Content.Figure("hull-boat");
        // The hammer is borrowed from the island's picture, so that both look alike.
        var hammer = landmark.Add("Hammer", at: (-0.1f, 1),
            new SpriteRenderer { Sprite = Content.Figure("island-boatyard").Get<Figure>()!.Data!.Picture("hammer") });
        hammer.Transform.Scale = new Vector3(HammerSize, HammerSize, 1);
        return landmark;
    }

    /// <summary>
    /// The thing must have both, or the list would hold a null.
    /// </summary>
    private static Component[] PiecesOf(SceneObject thing) => [thing.Get<Collider>()!, thing.Get<HeldTarget>()!];

    private static void AddGame(SceneObject root, ConstuctorManager manager, HeroDrag fox, Component[] pieces)
    {
        var game = root.Add(new IslandGame { _island = root.Get<Island>()!, _pieces = pieces });
        // The manager is reset before it moves on to the next step, and then the fox greets. Keep
        // this order.
        game._onBegin.Add(manager.OnOpenReseter);
        game._onBegin.Add(manager.Next);
        game._onBegin.Add(fox.Greet);
        game._onEnd.Add(manager.ResetConveer);
    }

    private static SceneObject AddFox(SceneObject yard, ConstuctorManager manager)
    {
        var home = yard.Add("Fox's home", new SortingGroup { Order = 4 });
        // An object of its own that marks where the fox starts. It stays there when the fox is
        // dragged away.
        manager.initHero = home.Add("Fox's place", at: _fox).Transform;
        var figure = Content.Figure("boat-fox");
        figure.Add(new Animator(FoxAnimations.Machine));
        var fox = home.Add("Fox", at: _fox, figure,
            new BoxCollider { Size = (1.9f, 3.1f), Offset = (0, 1.5f), IsTrigger = true },
            new Body { Kind = BodyKind.Kinematic },
            new HeroDrag { _manager = manager, _yelp = Content.Sound("fox-yip") },
            new FoxEyeTracker { _manager = manager, _eyes = IslandFriend.EyesOf(figure) });
        // Comes after the fox is made, because it needs the fox's HeroDrag.
        fox.Add(new FoxInvitation { _manager = manager, _fox = fox.Get<HeroDrag>()! });
        fox.Layer = Layers.Draggables;
        fox.Transform.Scale = new Vector3(manager._baseScale, manager._baseScale, 1);
        manager.hero = fox;
        return fox;
    }

    private static SpeechBubble AddBubble(SceneObject yard)
    {
        // The pictures are in the order of DreamBoats.All, the same list that FoxWish gets. They
        // start hidden, so the cloud is empty at first.
        var bubble = new SpeechBubble { _pictures = [.. DreamBoats.All.Select(DreamBoats.Draw)] };
        var cloud = yard.Add("Bubble", at: _bubble, new SpriteRenderer { Sprite = Content.Art("thought-cloud") },
            new SortingGroup { Order = 2 }, bubble);
        cloud.Transform.Scale = new Vector3(0.85f, 0.85f, 1);
        foreach (var picture in bubble._pictures)
            cloud.Add(picture.SceneObject).Active = false;
        return bubble;
    }

    private static Component[] AddSail(SceneObject yard)
    {
        var sail = yard.Add("toy-sail", at: _nail, new SpriteRenderer { Sprite = Content.Art("toy-sail") },
            new DragShipSail(), new BoxCollider { IsTrigger = true }, new TouchReaction { _sound = Content.Sound("duck-squeak") });
        sail.Transform.Scale = new Vector3(0.85f, 0.85f, 1);
        return [sail.Get<DragShipSail>()!, sail.Get<Collider>()!];
    }

    /// <summary>What parts and the fox feel around the building site.</summary>
    private static (Collider Side, Collider Air) AddAreas(SceneObject yard)
    {
        var side = yard.Add("Ship's side", at: (0.8f, 0.9f), new BoxCollider { Size = (6.2f, 4.4f), IsTrigger = true });
        side.Tag = ConstantsBoat.shipSideTag;
        // Lies over the site, from -0.5 to 2.5 across and from 1.2 to 3.2 in height. It is tied to
        // _site and moves with it, unlike the ship's side, which has a fixed place.
        var air = yard.Add("Air", at: _site + (0, 1.5f), new BoxCollider { Size = (3, 2), IsTrigger = true }, new UpgradeAdd());
        return (side.Get<Collider>()!, air.Get<Collider>()!);
    }

    /// <summary>Confetti and a fanfare for the boat of which the fox dreams.</summary>
    private static void AddFeast(SceneObject root, FoxWish wish)
    {
        // Needs the Island on the root, which clears the confetti when it closes.
        var confetti = PlayIsland.AddConfetti(root, at: (2.5f, 8.7f));
        wish._onGranted.Add(confetti.Play);
        wish._onGranted.Add(static () => Content.Sound("fanfare").PlayOnce());
    }

    private static Sound MakeSounds() => new()
    {
        clip = Content.Sound("yard-roll"),
        clips = [.. ((string[])["yard-pick-a", "yard-pick-b", "yard-pick-c"]).Select(Content.Sound)],
    };

    /// <summary>
    /// The flag swings once a second, whatever the length. The length must be over 0.9, where the
    /// last knock ends; after that the woodpecker rests, for 5.1 seconds of 6 or 1.1 of 2.
    /// </summary>
    private static ClipItem[] Blows(float seconds) =>
    [
        Turn("flag", ToAndFro(seconds, (int)seconds, -5, 6)),
        // It knocks three times on the post.
        Turn("woodpecker", (0, 0), (0.3f, 0), (0.4f, 12), (0.5f, 0), (0.6f, 12), (0.7f, 0), (0.8f, 12), (0.9f, 0), (seconds, 0)),
        Turn("lantern", ToAndFro(seconds, 2, -2, 2)),
    ];
}
