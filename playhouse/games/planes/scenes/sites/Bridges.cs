/*
 * Builds the bridge game for a site and ties its pieces together by events. Make turns each plan
 * into a bridge with banks, places and parts, then adds the crane, its hooks and the snails. The
 * CraneController is given all the bridges: when one starts, the snails arrive, and when one is
 * complete, Celebrate lets them cross. The zone's events enter and leave the crane.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>A crane lowers parts on ropes, and the child builds bridges of them, over which the snails drive.</summary>
internal static class Bridges
{
    /// <summary>The height of the road that the bridges carry.</summary>
    private const float Road = -1.2f;

    /// <summary>From the middle to both banks.</summary>
    private const float Gap = 4.5f;

    /// <summary>The height of the picture's upper edge.</summary>
    private const float Top = 5.4f;

    /// <summary>Where parts wait for a hook, above the picture.</summary>
    private const float Store = 9;

    /// <summary>So deep that what falls there has left the picture.</summary>
    private const float Depth = -10.3f;

    private const int ShadowOrder = 1;
    /// <summary>
    /// Of the first part. Each further one is one higher, so the six parts of the largest bridge
    /// take 10 to 15, below the snails at 30.
    /// </summary>
    private const int PartOrder = 10;
    private const int CraneOrder = 60;

    /// <summary>The colors for the parts of a bridge.</summary>
    private static readonly string[] _colors = ["#ff9d4d", "#5aa9ec", "#f2645a", "#a98be0", "#ffc93c", "#4fc3a1", "#ff86a4"];

    private static readonly Clip _blinks = SkyClipBuilder.Rest(4, SkyClipBuilder.Blinks(2.3f, "eyes"));

    private static readonly Color _lighter = new(0.12f, 0.16f, 0.2f, 0);

    public static BuildingSite Site => new("bridge", Make);

    private static SceneObject Make(SiteKit kit)
    {
        var game = new SceneObject("Bridges");
        var bridges = Array.ConvertAll(BridgePlans.All, MakeBridge);
        foreach (var bridge in bridges)
            game.Add(bridge);
        // The first bridge stays in the middle. The others wait inactive, set aside by the offset
        // of their own Bridge.
        foreach (var later in bridges.Skip(1))
        {
            later.Transform.LocalPosition = (later.Get<Bridge>()!._scrollXOffset, 0);
            later.Active = false;
        }
        var badger = BridgeFriends.MakeCrane();
        game.Add("Crane", at: (0, Top), new SortingGroup { Order = CraneOrder }).Add(badger);
        var hooks = game.Add("Hooks");
        // The celebration is set from the time of the crossing, with 0.3 added, so a change to
        // SnailFamily.Crossing carries over.
        var crane = game.Add(new CraneController
        {
            _bridges = [.. bridges],
            _hooks = CraneHooks.AddTo(hooks, badger.Get<Animator>()!),
            _celebration = SnailFamily.Crossing + 0.3f,
        });
        var snails = BridgeFriends.AddSnails(game, Road);
        crane._bridgeStarted.Add(snails.Arrive);
        crane._bridgeCompleted.Add(() => Celebrate(kit, game, badger, snails));
        kit.Played.Add("Hints", new BridgeHints { _hand = kit.Hand, _zone = kit.Zone, _crane = crane });

        hooks.Active = false;
        // The hooks are switched on before the crane enters, and off only after it has left, so it
        // finds them active both times.
        kit.Zone._onMinigameInit.Add(() =>
        {
            hooks.Active = true;
            crane.Enter();
        });
        kit.Zone._onMinigameExit.Add(() =>
        {
            crane.Leave();
            snails.WaitAgain();
            hooks.Active = false;
        });
        return game;
    }

    /// <summary>
    /// The steps build on each other: places first, then the links between them, then the parts,
    /// which need their place, and last the components that are given all the parts.
    /// </summary>
    private static SceneObject MakeBridge(BridgePlans.Part[] plan)
    {
        var bridge = new SceneObject("Bridge");
        bridge.Add("Left bank", at: (-Gap, Road)).Add(MakeBank("bridge-bank-left"));
        bridge.Add("Right bank", at: (Gap, Road)).Add(MakeBank("bridge-bank-right"));
        // All but the smallest bridge have pillars, which stand on it.
        if (plan.Length > 3)
            bridge.Add("Rock", at: (0, -4.3f), new SpriteRenderer { Sprite = Content.Art("bridge-rock") });
        var store = bridge.Add("Store", at: (0, Store));
        var bounds = bridge.Add("Level bounds", at: (0, Depth), new BoxCollider { Size = (80, 1), IsTrigger = true });
        bounds.Layer = Layers.SkyGames;
        // Drawings serve as keys, so a name may appear only once in a plan, and RestsOn may only
        // name drawings of the same plan. Otherwise this or the lookup below throws.
        var places = plan.ToDictionary(static part => part.Drawing, part => AddPlace(bridge, part));
        // Tells each place what rests on it. In the third bridge the middle deck becomes a
        // dependent of both pillars, and the roof one of the middle deck.
        foreach (var part in plan)
            foreach (var below in part.RestsOn)
                places[below]._dependents.Add(places[part.Drawing]);
        List<BridgePart> parts = [.. plan.Select((part, i) => BridgeParts.Add(places[part.Drawing], part.Drawing, PartOrder + i))];
        bridge.Add(new Bridge { _bridgeParts = parts, _levelBounds = bounds });
        bridge.Add(new ConfigMode { _configMode = true, _bridgePartsTransform = store.Transform, _children = parts }).Apply();
        bridge.Add(new ColorObjects
        {
            _primaryColors = Array.ConvertAll(_colors, Color.Parse),
            _constantChange = _lighter,
            _coloredParts = [.. parts.Select(static part => part.Get<ColoredPart>()!)],
        });
        return bridge;
    }

    private static SceneObject MakeBank(string drawing)
    {
        var bank = Content.Figure(drawing);
        bank.Add(new ClipPlayer { First = _blinks });
        return bank;
    }

    /// <summary>
    /// The trigger has the same size for each part, however large its drawing is.
    /// </summary>
    private static BridgePartPlace AddPlace(SceneObject bridge, BridgePlans.Part part)
    {
        // Has to be set before the shadow is made, which reads it to choose how opaque it is at
        // first. A part that rests on nothing else has its support from the start.
        var place = new BridgePartPlace { hasSupport = part.RestsOn.Length == 0 };
        var shadow = place._shadow = BridgeShadows.Make(part.Drawing, place);
        shadow.Add(new SortingGroup { Order = ShadowOrder });
        var trigger = new BoxCollider { Size = (1.2f, 1.2f), IsTrigger = true };
        bridge.Add(part.Drawing, at: part.Place, trigger, place, shadow).Layer = Layers.SkyGames;
        return place;
    }

    private static void Celebrate(SiteKit kit, SceneObject game, SceneObject badger, SnailFamily snails)
    {
        Content.Sound("bridge-complete").PlayOnce();
        kit.Narrator.SayNext(Content.Sound("say-bridge-done"));
        badger.Get<Animator>()!.Set(BridgeFriends.Cheers);
        // Three bursts along the road, 0.8 above it. The points are given within the game and
        // turned into those of the world, as the site can be anywhere in the sky.
        foreach (var x in (float[])[-3, 0, 3])
            game.BurstStars(game.Transform.ToWorld((x, Road + 0.8f)));
        snails.Cross();
    }
}
