using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>A small theater, on whose stage the heroes wait to be picked.</summary>
internal static class StageRoom
{
    private const float Distance = 4.7f;
    private const float Floor = -4.4f;

    /// <summary>The middle of the row of heroes, whose tails are on the left.</summary>
    public const float Middle = 0.45f;

    public static IReadOnlyList<string> ArtFolders => ["dressing/stage", "shared/particles", "shared/hand"];

    public static Vector3 HeroSize { get; } = (0.94f, 0.94f, 1);

    public static Vector3 PlaceOf(HeroName hero) => (Middle + (Array.IndexOf(DressingScene.Heroes, hero) - 1.5f) * Distance, Floor);

    public static SceneObject Make()
    {
        var room = new SceneObject("Stage");
        var notes = Footlights.AddNotes(room);
        StageScenery.AddTo(room, notes);
        room.Add("Celebration", new ReturnCelebration { _lamps = Footlights.AddTo(room, notes) });
        HeroSpot[] spots = [.. DressingScene.Heroes.Select(hero => HeroSpot.AddTo(room, hero))];
        AddHints(room, spots);
        AddBoredom(room);
        return room;
    }

    /// <summary>The hand taps on one of the heroes.</summary>
    private static void AddHints(SceneObject room, HeroSpot[] spots)
    {
        var hand = DressingTutorialVisualization.AddTo(room);
        var hints = room.Add("Hints");
        var always = hints.Add(new DefaultFilter());
        var all = hints.Add(new DressingTutorialContainer());
        foreach (var spot in spots)
            all._dressingTutorials.Add(spot.SceneObject.Add(new DressingTutorial
            {
                _dressingTutorialVisualization = hand,
                _showPosition = spot.Belly,
                _filterBehaviour = always,
            }));
        RoomHints.AddTo(room, all);
    }

    /// <summary>Now and then one of the heroes has waited long enough, and one time in four two of them.</summary>
    private static void AddBoredom(SceneObject room)
    {
        var boredom = room.Add("Boredom");
        var bored = boredom.Add(new BoredAnimationDispatcher
        {
            _heroNames = DressingScene.Heroes,
            _randomizer = boredom.Add(new UniqueValueRandomizer()),
            _multipleBoredChance = 0,
            _multipleBoredRandomizer = boredom.Add(new MinMaxValueRandomizer { _maxValue = 4 }),
        });
        var action = boredom.Add(new SimpleAction());
        action._actionInvoked.Add(bored.SetHeroBored);
        var again = boredom.Add(new LoopedAction { _action = action, _actionData = new ActionData { _duration = 9 } });
        boredom.Add(new StartEventDispatcher())._started.Add(() =>
        {
            bored.SetRandomMax();
            again.BeginAction();
        });
    }
}
