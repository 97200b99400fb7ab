/*
 * Assembles the bedtime scene and connects its components, which hold the state of a round
 * themselves. Build makes the room, lamp and bed first, because the night, the tutorial and the
 * controller refer to them. After that, events carry the game: falling asleep brings the
 * narrator's line about the sheep, pressed sheep go to the counter, and a full count ends the
 * passes and enables the final animation. A new round resets the counter and the sheep beds. The
 * root must already carry a ColorDealer and a Narrator when Build runs.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>A little tiger wants its blanket and the lamp out; then there are sheep to count.</summary>
internal sealed class BedtimeGame() : AnimalGame("Bedtime", AnimalGames.LullabyScene)
{
    /// <summary>
    /// Goal of the SheepCounter. The flock has three sheep, so reaching five takes some of them
    /// more than once.
    /// </summary>
    private const int SheepToCount = 5;

    /// <summary>
    /// Part names must match those in the "night-room" drawing. Movement answers a touch, while
    /// Idle is for the time between and may be null. The mobile, for example, swings 10 degrees
    /// when touched and 3 when idle.
    /// </summary>
    private static readonly (string Part, Clip Movement, string Sound, Clip? Idle)[] _playthings =
    [
        ("moon", NurseryAnimations.Rock, "night-chimes", NurseryAnimations.Rock),
        ("star-1", Movements.Spin, "star", NurseryAnimations.Twinkle),
        ("star-2", Movements.Spin, "star", NurseryAnimations.Twinkle),
        ("star-3", Movements.Spin, "star", NurseryAnimations.Twinkle),
        ("mobile", NurseryAnimations.Swing(degrees: 10), "night-chimes", NurseryAnimations.Swing(degrees: 3)),
        ("picture", NurseryAnimations.Rock, "appear", null),
        ("duck", Movements.Hop, "night-quack", null),
        ("block-left", Movements.Squash, "count", null),
        ("block-right", Movements.Squash, "button", null),
        ("block-top", Movements.Hop, "hop", null),
        ("ball", Movements.Bounce, "boing", null),
        ("wand", Movements.Wobble, "sparkle", null),
        ("teddy", Movements.Squash, "night-snore", null),
        ("slipper-left", Movements.Hop, "pop", null),
        ("slipper-right", Movements.Hop, "pop-small", null),
    ];

    private static readonly string[] _blankets = ["#9b7be0", Dyes.Sky, Dyes.Red, Dyes.Mint, Dyes.Pink];
    /// <summary>
    /// Both parts go to the ColorDealer under one entry, so that the blanket changes color as a
    /// whole.
    /// </summary>
    private static readonly string[] _blanketParts = ["blanket", "blanket-lower"];

    public override string Folder => "lullaby";

    /// <summary>
    /// IntroductionEnd is requested in AddCounting when the tiger has fallen asleep, so its line
    /// leads over to the sheep.
    /// </summary>
    protected override (SpeechType Type, string[] Clips)[] Lines =>
    [
        (SpeechType.IntroductionStart, ["say-night-start"]),
        (SpeechType.LullabyTutorialIsCovered, ["say-night-blanket"]),
        (SpeechType.LullabyTutorialLightsOff, ["say-night-lamp"]),
        (SpeechType.IntroductionEnd, ["say-night-sheep"]),
        (SpeechType.Ending, ["say-night-end"]),
    ];

    protected override CelebrationMood Mood => CelebrationMood.Sleepy;

    protected override void Build(SceneObject root)
    {
        var room = root.AddBackdrop("night-room");
        foreach (var (part, movement, sound, idle) in _playthings)
            room.Part(part).WithTouchReaction(movement, sound, idle);

        var lamp = AddLamp(root);
        var bed = AddBed(root);
        // The star is excepted because it would otherwise be dyed along with the blanket it lies
        // on.
        root.Get<ColorDealer>()!.Add("blanket", _blankets, [.. _blanketParts.Select(bed.Get<Figure>()!.Part)], except: ["blanket-star"]);
        var controller = root.Add(new LullabyController { _animalAnimator = bed.Get<Animator>()!, _sleepAnimal = bed, _lightsOff = lamp });
        root.Add(Night.Make(room, bed.Get<Figure>()!, lamp, sleeper: (0.7f, 0.6f)));
        var flock = root.Add(Flock.MakeForBedtime()).Get<SheepsPool>()!;

        // The counter has to exist before the helping hand, which reads it.
        var counter = AddCounting(root, controller, flock);
        // The tutorial points at the first sheep of the flock.
        AddTutorial(root, bed.Get<Figure>()!.Part("blanket-star"), lamp.SceneObject, flock.sheepController[0].SceneObject);
        // Both points are positions in the scene and not relative to bed or lamp, so they must be
        // changed by hand when either is moved. The blanket's lies 1.7 above the bed's origin at
        // (-1, -5).
        AddHelpingHand(root, controller, counter, flock, blanket: (-1, -3.3f), cord: (4.16f, -0.4f));
        AddSounds(root);
    }

    private static LightsOff AddLamp(SceneObject root)
    {
        var lamp = root.Add(Figure("night-lamp"), at: (5, -1.1f));
        var parts = lamp.Get<Figure>()!;
        // With its table, so that a finger that pulls the cord is still on it when it lets go.
        lamp.Add(new BoxCollider { Offset = (0, 0.75f), Size = (3.8f, 6) });
        lamp.Add(new Animator(NurseryAnimations.Lamp));
        lamp.WithTouchReaction(NurseryAnimations.Touched, "tap");
        // Takes the renderers of three parts of the lamp's drawing, so those part names must exist
        // there.
        return lamp.Add(new LightsOff { _lightOn = Light("light"), partLight1 = Light("light-up"), partLight2 = Light("light-down") });

        SpriteRenderer Light(string part) => parts.Part(part).Get<SpriteRenderer>()!;
    }

    private static SleepAnimal AddBed(SceneObject root)
    {
        var bed = root.Add(Figure("night-bed"), at: (-1, -5));
        // The collider is centered 3.6 above the bed's origin and 7.2 high, so it reaches from 0
        // to 7.2 and covers 3.5 to either side.
        var sleeper = bed.Add(new SleepAnimal
        {
            _bedCollider = bed.Add(new BoxCollider { Offset = (0, 3.6f), Size = (7, 7.2f) }),
            _sleepClip = Sound("night-lullaby"),
        });
        sleeper._slipped.Add(bed.AddSound("slide-back").Play);
        // A blanket that slips counts as a miss for the narrator, besides making its sound.
        sleeper._slipped.Add(root.Get<Narrator>()!.ReportMiss);
        // Shares the sleeper and the bed's one Animator, which is added right here and which Build
        // later fetches for the LullabyController.
        bed.Add(new SlidingBlanket { _bed = sleeper, _animator = bed.Add(new Animator(LullabyTigerAnimations.Machine)) });
        bed.WithTouchReaction(NurseryAnimations.Touched, "night-giggle");
        // Tucked in, it is ticklish still.
        bed.Add("Tummy", at: (0, 4.6f), new BoxCollider { Size = (4.4f, 5) });
        return sleeper;
    }

    private static SheepCounter AddCounting(SceneObject root, LullabyController controller, SheepsPool flock)
    {
        var narrator = root.Get<Narrator>()!;
        var counter = root.Add(new SheepCounter { _narrator = narrator, _goal = SheepToCount });
        controller._roundBegun.Add(counter.BeginAnew);
        controller._fellAsleep.Add(() => narrator.SayNext(SpeechType.IntroductionEnd));
        // All sheep report to the same counter, whichever of them is pressed.
        foreach (var sheep in flock.sheepController)
            sheep._pressed.Add(counter.CountSheep);
        // Takes the counter, which must therefore be made first.
        var beds = SheepBeds.Add(root, counter);
        controller._roundBegun.Add(beds.WakeAll);
        // With the goal reached, the flock stops making passes and the controller may go on to its
        // ending.
        counter._allCounted.Add(flock.EndPasses);
        counter._allCounted.Add(controller.EnableFinalAnimation);
        return counter;
    }

    private static void AddTutorial(SceneObject root, SceneObject star, SceneObject lamp, SceneObject sheep)
    {
        // Puts the lamp's glow behind its drawing. The star's glow takes Night.Order + 1 instead,
        // to lie over the darkness.
        const int behind = -1;
        var tutorial = root.Add("Tutorial");
        // "Wool" is a child of the sheep and so travels along its leap, which lets the finger
        // follow a moving target.
        tutorial.Add(new LullabyTutorial
        {
            bedHint = AddGlow(star, at: (0, 0), scale: 1, Night.Order + 1),
            lightHint = AddGlow(lamp, at: (0, 1.6f), scale: 2.4f, behind),
            finger = tutorial.AddHand(),
            sheep = sheep.Add("Wool", at: (0.3f, -0.1f)).Transform,
        });
    }

    /// <summary>
    /// Returns the Animator of the hidden figure, not of the "Glow" object around it. The hint
    /// appears once that figure is made active.
    /// </summary>
    private static Animator AddGlow(SceneObject parent, Vector2 at, float scale, int order)
    {
        var glow = Figure("hint-glow", scale);
        parent.Add("Glow", at, new SortingGroup { Order = order }, glow);
        glow.Active = false;
        return glow.Add(new Animator(NurseryAnimations.Hint));
    }

    private static void AddHelpingHand(
        SceneObject root, LullabyController controller, SheepCounter counter, SheepsPool flock, Vector2 blanket, Vector2 cord)
    {
        var hints = root.Add("Hints");
        // Each way is an offset from its starting point: the blanket is drawn 3 up, the cord 0.7
        // down, from -0.4 to -1.1.
        hints.Add(new BedtimeHints
        {
            _controller = controller,
            _counter = counter,
            _sheep = flock.sheepController,
            _hand = hints.AddDraggingHand(),
            _blanket = hints.Add("Blanket", at: blanket).Transform,
            _blanketWay = (0, 3),
            _cord = hints.Add("Cord", at: cord).Transform,
            _cordWay = (0, -0.7f),
        });
    }

    private static void AddSounds(SceneObject root)
    {
        var sounds = root.Add("Sounds");
        sounds.Add(new LullabySoundsController
        {
            mainSound = Waiting(sounds.AddMusic("Evening", "night-evening")),
            sleepSound = Waiting(sounds.AddMusic("Lullaby")),
            lampSound = sounds.AddSound("night-click"),
            takeCover = sounds.AddSound("night-cover"),
        });

        // Prepares a tune to start when it is enabled. It starts at volume 0, so whoever enables
        // it must also raise the volume for it to be heard.
        static SoundSource Waiting(SoundSource tune)
        {
            tune.Enabled = false;
            tune.PlayOnEnable = true;
            tune.Volume = 0;
            return tune;
        }
    }
}
