using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>An isle with a shelf, on which the child builds a rocket from the bottom up.</summary>
internal static class RocketWorkshop
{
    /// <summary>The place on which the rocket stands.</summary>
    private static readonly Vector2 _pad = (-1.8f, -2.7f);

    /// <summary>The place of the shelf, beside the sun.</summary>
    private static readonly Vector2 _shelf = (4.6f, -0.1f);

    /// <summary>The way of the shelf out of the picture, in units.</summary>
    private const float ShelfAway = 7.5f;

    /// <summary>The parts of the rocket that stands there until the child has built one.</summary>
    private static readonly string[] _example = ["engine-a", "hull-c", "wing-b", "antenna-a"];

    private static readonly string[] _places = ["place-1", "place-2", "place-3"];

    public static BuildingSite Site => new("rocket", Make);

    private static SceneObject Make(SiteKit kit)
    {
        var game = new SceneObject("Rocket workshop");
        var isle = Content.Figure("rocket-isle");
        RocketFriends.WakeNeighbor(isle);
        game.Add("Isle", at: _pad, isle);
        var onShow = new RocketOnShow(game, _pad, kit, _example);
        var shelf = Content.Figure("rocket-shelf");
        var bench = game.Add("Bench").Add("Shelf", at: _shelf, shelf).Parent!;

        var behaviour = game.Add(new RocketConstructorBehaviour { body = bench });
        var parts = game.Add("Parts");
        var spawn = AddSpawn(game, behaviour, parts, shelf.Get<Figure>()!);
        var rocket = spawn.mainRocket.Get<MainRocket>()!;
        rocket._partMoved.Add(isIn =>
        {
            Content.Sound(isIn ? "rocket-part" : "rocket-part-off").PlayOnce();
            // Nothing is left on it once the rocket is complete.
            shelf.Transform.MoveLocalXTo(rocket.IsComplete ? ShelfAway : 0, 0.6f).Ease(Ease.InOutSine);
            if (rocket.IsComplete)
                Celebrate(kit, rocket);
        });
        kit.Played.Add("Hints", new RocketHints { _hand = kit.Hand, _spawn = spawn, _rocket = rocket, _zone = kit.Zone });
        SceneObject[] work = [bench, parts, spawn.mainRocket];
        kit.Zone._onMinigameInit.Add(() =>
        {
            SetWorkActive(true);
            if (!behaviour.IsStarted)
                behaviour.Init();
        });
        kit.Zone._onMinigameExit.Add(() =>
        {
            rocket.FinishMoves();
            string[] built = [.. rocket.Drawings];
            if (built.Length > 0)
                onShow.Show(built);
            // One that is half built waits for the child.
            if (built.Length == 0 || rocket.IsComplete)
                behaviour.Init();
            Tweens.Finish(shelf.Transform);
            shelf.Transform.LocalPosition = Vector3.Zero;
            SetWorkActive(false);
        });
        return game;

        void SetWorkActive(bool isOn)
        {
            foreach (var thing in work)
                thing.Active = isOn;
        }
    }

    /// <summary>Adds the rocket, and all parts that it can be built from.</summary>
    private static SpawnController AddSpawn(SceneObject game, RocketConstructorBehaviour behaviour, SceneObject parts, Figure shelf)
    {
        var rocket = new MainRocket { _game = behaviour };
        var spawn = game.Add(new SpawnController
        {
            _game = behaviour,
            positions = Array.ConvertAll(_places, place => shelf.Part(place).Transform),
            mainRocket = game.Add("Rocket",
                rocket,
                new RocketSway { _rocket = rocket },
                new LivelyRocket { _rocket = rocket, _toot = Content.Sound("train-toot") }),
        });
        rocket._spawn = spawn;
        rocket.jetPosition = spawn.mainRocket.Add("Engine place", at: _pad).Transform;
        var maker = new RocketPartMaker(behaviour, spawn, rocket, parts);
        spawn.jets = maker.MakeAll("engine", SpawnController.PartType.Jet);
        spawn.bases = maker.MakeAll("hull", SpawnController.PartType.Base);
        spawn.wings = maker.MakeAll("wing", SpawnController.PartType.Wing);
        spawn.antenns = maker.MakeAll("antenna", SpawnController.PartType.Antenna);
        return spawn;
    }

    private static void Celebrate(SiteKit kit, MainRocket rocket)
    {
        Content.Sound("rocket-ready").PlayOnce();
        kit.Narrator.SayNext(Shell.SpeechType.Praise);
        foreach (var place in (Vector2[])[(-2.2f, 2.5f), (0, 6.2f), (2.2f, 2.5f)])
            rocket.SceneObject.BurstStars(rocket.Transform.ToWorld(_pad + place));
    }
}
