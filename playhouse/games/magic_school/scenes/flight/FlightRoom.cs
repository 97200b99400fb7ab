using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The flight on the broom: the child steers, and the raccoon catches food.</summary>
internal static class FlightRoom
{
    public const string Pack = "magic_flight";

    /// <summary>Above all that flies, or a finger would pick that.</summary>
    private const int AreaOrder = 60;

    public static IReadOnlyList<string> ArtFolders => [Pack];

    public static SceneObject Make()
    {
        var flight = new FlightEvents { _foodScreen = SchoolScreens.Food };
        var room = new SceneObject("Flight", flight);
        room.Add(FlightScenery.Make(flight));
        room.Add(FlightTrack.Make(flight));
        var hero = room.Add(FlightHero.Make());
        room.Add(FlightHero.MakeTrail(hero, flight));
        room.Add("Area", new SortingGroup { Order = AreaOrder }, new BoxCollider { Size = (40, 30) }, new FlightControlArea());
        room.Add("Camera's companion", new FlightCamera { _target = hero.Transform });
        room.Add(FlightBar.Make(out var progress));

        var hand = room.AddHand();
        var again = room.AddAgainButton(hand, room.Add(new ResetGameInvoke()).ResetGame);
        room.Add(FlightCelebration.Make(counted: () => again.Active = true));
        var hint = room.Add(new ShowTutorialDispatcher());
        var caller = room.AddHandCaller(hand, hint.ShowTutorial);
        var finger = room.Add("Finger", new FlightTutorial { _hand = hand, _caller = caller });
        var follower = hero.Add(new HandFollower { _hand = hand, _spot = finger.Transform });
        flight.CollectItem.Add(() =>
        {
            // What the hand has caught is no deed of the child.
            if (!follower.WasLed)
                PraiseSteering(caller);
        });
        flight.AreaTouchDown.Add(caller.ExcusePull);
        room.AddHintButton(hint.ShowTutorial);
        AddTouchSparks(room, flight);
        FlightSounds.AddTo(room, flight, hero.Get<HeroMovementController>()!, progress);
        return room;
    }

    public static Sprite Art(string drawing) => Content.Art($"{Pack}/{drawing}");

    private static void PraiseSteering(HandCaller caller)
    {
        var wasHelping = caller.IsHelping;
        caller.Report(isRight: true);
        // The hand has gone, and comes again to a child who rests.
        if (wasHelping && Touches.Count == 0)
            Signals.Get<ShowDelayedTutorialSignal>().Dispatch(FlightControlArea.HintDelay);
    }

    /// <summary>The raccoon needs a moment to get there; the sky answers at once.</summary>
    private static void AddTouchSparks(SceneObject room, FlightEvents flight)
    {
        var sparks = room.Add(FlightTrack.MakeSparks()).Get<ParticleEmitter>()!;
        flight.AreaTouchStart.Add(() =>
        {
            sparks.Transform.Position = FlightControlArea.instance!.touchPosition;
            sparks.Play();
            Content.Sound("swish").PlayOnce(0.5f);
        });
    }
}
