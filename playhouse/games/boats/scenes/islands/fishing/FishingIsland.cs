/*
 * Builds the fishing island and wires its pieces together by events. When the game begins, the
 * idle rod makes way for the sea bed, the raccoon and the fishing; when it ends, all that is
 * turned back and the stringer is cleared. Each prize bursts into stars and sends a small picture
 * of itself to the stringer, whose celebration sets off the confetti and the raccoon's cheer.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A jetty from which the raccoon fishes for whatever swims past. A prize swings over into the boat, junk falls back.</summary>
internal static class FishingIsland
{
    private static readonly IslandView _view = new()
    {
        Camera = (5.3f, -0.3f),
        Size = 5.4f,
        Berth = (12, 0.5f),
        // Above the way of what is caught.
        Sky = (8.7f, 3.9f),
        // A rope would lie between the hook and what it catches.
        Post = null,
        Ground = 1.55f,
        GroundLeft = -3.9f,
        GroundRight = 3.3f,
    };

    private static readonly Clip _blows = new("blows", 6,
        Turn("net", ToAndFro(6, 2, -2, 3)),
        Turn("flag", ToAndFro(6, 5, -5, 6)),
        Turn("fish", ToAndFro(6, 2, -3, 3)),
        Turn("fish-tail", ToAndFro(6, 6, -7, 7)))
    { Loops = true };

    public static SceneObject Make()
    {
        var root = PlayIsland.Make("island-fishing", things: [], life: _blows, view: _view, landmark: FishingGear.MakeLandmark);
        var island = root.Get<Island>()!;
        var raccoon = new FishingHero { _heroDatum = FishingRaccoon.Make() };
        // Hook and raccoon come first, because the water and the rod are made from them. MakeRod
        // also gives the hook its _rodBasePoint, so the hook isn't complete until then.
        var hook = FishingGear.MakeHook();
        var area = FishingWater.Make(_view, hook, raccoon);
        var rod = FishingGear.MakeRod(hook, raccoon);
        var (stringer, ground) = (FishingGear.MakeStringer(), FishingGround.Make());
        var idleRod = FishingGear.MakeIdleRod();
        var toys = new ToyTouchDisabler();
        // The same toys object is a piece of the game here and a component in the scene below.
        var game = new IslandGame { _island = island, _pieces = [toys] };
        var fishing = new FishingContentController { fishingRod = rod, fishingHook = hook, fishingArea = area };
        root.Add("Fishing", game, toys, fishing, new FishingHintProvider { _area = area, _stringer = stringer, _sight = (0.5f, 12.5f) });
        root.Add("Raccoon", at: FishingRaccoon.Place, raccoon, new SortingGroup { Order = SeaSortingOrders.IslandFriends });
        root.Add(rod.SceneObject, at: FishingGear.Grip);
        root.Add(idleRod, at: FishingGear.IdleGrip);
        root.Add(area.SceneObject);
        root.Add(stringer.SceneObject);
        root.Add(ground);
        // The island starts closed: sea bed hidden, idle rod in sight. The handlers below switch
        // the two in opposite directions, so change them in pairs.
        ground.Active = false;

        game._onBegin.Add(() => idleRod.Active = false);
        game._onBegin.Add(() => ground.Active = true);
        // The raccoon is enabled before his animator is bound again, and fishing starts last. At
        // the end fishing stops before he is disabled.
        game._onBegin.Add(raccoon.EnableHero);
        game._onBegin.Add(raccoon.RebindAnimator);
        game._onBegin.Add(fishing.EnableFishing);
        game._onEnd.Add(fishing.DisableFishing);
        game._onEnd.Add(raccoon.DisableHero);
        game._onEnd.Add(() => idleRod.Active = true);
        game._onEnd.Add(() => ground.Active = false);
        game._onEnd.Add(stringer.Clear);
        area._onPrize.Add(prize => root.BurstStars(prize.Transform.Position));
        // The picture is made from the prize itself, and starts where the prize is at that moment.
        area._onPrize.Add(prize => stringer.Hang(Catches.Picture(prize), prize.Transform.Position));
        AddFeast(root, stringer, raccoon);
        return root;
    }

    /// <summary>Paper rains, and the raccoon cheers.</summary>
    private static void AddFeast(SceneObject root, Stringer stringer, FishingHero raccoon)
    {
        // It starts 0.3 above the top of the view, over the camera's middle, so the paper comes in
        // from outside.
        var confetti = PlayIsland.AddConfetti(root, at: (_view.Camera.X, _view.Top + 0.3f));
        stringer._onCelebration.Add(confetti.Play);
        stringer._onCelebration.Add(() => raccoon.SetTriggerAnimation(FishingRaccoon.Feast));
    }
}
