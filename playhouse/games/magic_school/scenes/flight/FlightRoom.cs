using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The flight on the broom: the child steers, and the raccoon catches food.</summary>
internal static class FlightRoom
{
    public const string Pack = "magic_flight";

    /// <summary>The group of its sounds.</summary>
    private const string Sounds = "Flight";

    /// <summary>Above all that flies, or a finger would pick that.</summary>
    private const int AreaOrder = 60;

    public static IReadOnlyList<string> ArtFolders => [Pack, "shared/particles", "shared/hand", "shared/celebration"];

    public static SceneObject Make()
    {
        var flight = new FlightEvents { _foodScreen = SchoolScreens.Food };
        var room = new SceneObject("Flight", flight);
        room.Add(FlightScenery.Make(flight));
        room.Add(FlightTrack.Make(flight));
        var hero = room.Add(FlightHero.Make());
        room.Add(FlightHero.MakeTrail(hero, flight));
        room.Add("Area", new SortingGroup { Order = AreaOrder }, new BoxCollider { Size = (40, 30) }, new FlightControlArea());
        room.Add("Camera's companion", new FlightCamera
        {
            _target = hero.Transform,
            // A little only, or the bar would cover the highest food while the raccoon flies low.
            _minLimit = (0, -0.6f),
            _maxLimit = (0, 0.6f),
            _curveY = Curve.Line((-3, 0), (4, 1)),
        });
        room.Add(FlightBar.Make(out var progress));

        var again = room.AddAgainButton(room.Add(new ResetGameInvoke()).ResetGame);
        room.Add(FlightFeast.Make(counted: () => again.Active = true));
        var hand = room.AddHand();
        hero.Add(new FollowsHand { _hand = hand, _spot = room.Add("Finger", new FlightTutorial { _hand = hand }).Transform });
        room.AddHintButton(room.Add(new ShowTutorialDispatcher()).ShowTutorial);
        AddTouchSparks(room);
        AddSounds(room, hero, progress);
        return room;
    }

    /// <summary>The raccoon needs a moment to get there; the sky answers at once.</summary>
    private static void AddTouchSparks(SceneObject room)
    {
        var sparks = room.Add(FlightTrack.MakeSparks()).Get<ParticleEmitter>()!;
        room.Get<FlightEvents>()!.AreaTouchStart.Add(() =>
        {
            sparks.Transform.Position = FlightControlArea.instance!.touchPosition;
            sparks.Play();
            Content.Sound("swish").PlayOnce(0.5f);
        });
    }

    private static void AddSounds(SceneObject room, SceneObject hero, ProgressBar progress)
    {
        room.AddSounds(Sounds, Pack, "flight-start", "flight-collect", "flight-land", "flight-boing", "flight-sneeze", "flight-giggle",
            "flight-dizzy", "flight-oof", "flight-fill", "flight-away", "flight-feast", "flight-to-panel");
        var wind = room.Add(new SoundSource { Clip = Content.Sound($"{Pack}/flight-wind"), Loops = true, Volume = 0.35f });
        var flight = room.Get<FlightEvents>()!;
        flight.BarAnimationCompleted.Add(wind.Play);
        flight.BarAnimationCompleted.Add(() => Play("flight-start"));
        flight.CollectItem.Add(() => Play("flight-collect"));
        flight.BarFilled.Add(() => Play("flight-away"));
        flight.GameCompleted.Add(wind.Stop);
        room.Add(new StopSceneSounds()).StopSceneSoundEffects.Add(wind.Stop);

        var movement = hero.Get<HeroMovementController>()!;
        movement.StartMovement.Add(() => HeroVoice.Of(HeroSoundType.Flight_Fun).Sound.Play());
        movement.HitObstacle.Add(() => Play("flight-boing"));
        movement.HitObstacle.Add(() => Play("flight-oof", delay: 0.1f));
        movement.HitObstacle.Add(() => Play("flight-dizzy", delay: 0.3f));
        progress.FillProgressBar.Add(() => Play(flight.currentScore > 0 ? "flight-land" : "flight-fill"));
        progress.MoveProgressBarUpStart.Add(() => Content.Sound("swish").PlayOnce());
    }

    public static Sprite Art(string drawing) => Content.Art($"{Pack}/{drawing}");

    /// <param name="delay">In seconds.</param>
    public static void Play(string sound, float delay = 0) => new SoundItem(Sounds, sound).Play(delay: delay);
}
