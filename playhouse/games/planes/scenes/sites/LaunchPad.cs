/*
 * Builds the scene in which a rocket is put together from three stages, each offered in three
 * kinds, and then takes off through the clouds. Make sets up the pad, the trays, one department
 * for each stage and the launch, and joins them by events. The rocket that is built and the one on
 * show are separate objects: RocketOnShow is handed the chosen drawings and makes its own figures.
 * When the game begins, parts and trays are switched on before the launch begins; when it ends,
 * the launch stops, the choice goes on show, and both are switched off.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A launch pad with a stork: three parts stand on each other, and the rocket flies away.</summary>
internal static class LaunchPad
{
    /// <summary>The place on which the rocket stands.</summary>
    private static readonly Vector2 _pad = (-1.5f, -3.2f);

    /// <summary>The places of the parts on offer, beside the sun.</summary>
    private static readonly Vector2[] _trays = [(4.8f, 2.15f), (4.8f, -0.95f), (4.8f, -4.05f)];

    /// <summary>The clouds through which the rocket flies.</summary>
    private static readonly (string Drawing, Vector2 Place)[] _clouds =
    [
        ("cloud-c", (-6.2f, 7.4f)), ("cloud-a", (3.4f, 9.2f)), ("cloud-d", (-5, 12.4f)), ("cloud-b", (2.6f, 14.6f)),
        ("cloud-c", (-4.4f, 17.5f)),
    ];

    /// <summary>So high that it is out of sight long before it gets there.</summary>
    private static readonly Vector3 _sky = (0, 46);

    /// <summary>
    /// Joined to the names in _stages to give a drawing, as "stage-mid" and "b" give "stage-mid-b".
    /// The index is also that of the tray, so there must be a tray for each kind.
    /// </summary>
    private static readonly string[] _kinds = ["a", "b", "c"];

    /// <summary>The stages from the bottom up, with the height at which each stands.</summary>
    private static readonly (string Drawings, float Height)[] _stages = [("stage-low", 0), ("stage-mid", 1.9f), ("stage-top", 4.2f)];

    /// <summary>
    /// From back to front: clouds at -1, parts at 5, smoke at 7, the flame at 8.
    /// </summary>
    private const int PartOrder = 5;
    private const int FlameOrder = 8;

    /// <summary>
    /// RocketLaunch sets off "Counts" and "GivesWay" through the animator it is given, so those
    /// names come from its constants. In the last one the arm is up after 0.16 s and stays there
    /// until 2.8 s, while the head follows only from 0.5 s on.
    /// </summary>
    private static readonly AnimatorMachine _stork = AnimatorMachine.Reactions(
        new("Waits",
            SkyClipBuilder.Rest(5, SkyClipBuilder.Blinks(1.8f, "eye-*"), SkyClipBuilder.Sways("head", 5, 4))),
        new MachineState(Waves, new Clip("waves", 1.3f, Turn("arm", ToAndFro(1.2f, 3, 0, -40)), SkyClipBuilder.Cheers(until: 1.2f))),
        new MachineState(RocketLaunch.Counts, new Clip("counts", 0.45f,
            Turn("head", (0, 0), (0.12f, -9), (0.45f, 0)),
            SkyClipBuilder.Cheers(until: 0.3f))),
        new MachineState(RocketLaunch.GivesWay, new Clip("gives way", 3.4f,
            Turn("arm", (0, 0), (0.16f, -140), (2.8f, -140), (3.4f, 0)),
            Turn("head", (0, 0), (0.5f, 0), (1.2f, 22), (2.6f, 22), (3.2f, 0)),
            SkyClipBuilder.Cheers(until: 2.6f))));

    /// <summary>
    /// Scaling the width from 1 to -1 and back makes a flat drawing look like a propeller that
    /// turns, seen from the side.
    /// </summary>
    private static readonly Clip _hovers = SkyClipBuilder.Rest(2, Scale("propeller-*", ToAndFro(2, 7, (1, 1), (-1, 1))));

    private const string Waves = "Waves";

    public static BuildingSite Site => new("launch", Make);

    private static SceneObject Make(SiteKit kit)
    {
        var game = new SceneObject("Launch pad");
        var pad = MakePad();
        game.Add("Pad", at: _pad, pad);
        // Until the child has built something, a rocket of random parts stands here.
        var onShow = new RocketOnShow(game, _pad, kit, AnyRocket());
        foreach (var (drawing, place) in _clouds)
            game.Add("Cloud", at: place, new SpriteRenderer { Sprite = Content.Art(drawing), Order = -1 });
        var trays = game.Add("Trays");
        foreach (var place in _trays)
            trays.Add("Tray", at: place, MakeTray());

        var rocket = new SceneObject("Rocket");
        // The spread runs MakeDepartment once for each stage and keeps the results, from the
        // bottom up, so that index 0 is the lowest stage. The rocket is added below that one, and
        // MakeLaunch takes the same index.
        RocketDepartment[] departments = [.. _stages.Select(stage => MakeDepartment(kit, rocket, stage.Drawings, stage.Height))];
        departments[0].SceneObject.Add(rocket);
        var manager = new RocketConstuctorManager { _rocketDepartments = departments };
        manager._rocketCompleted.Add(() => onShow.Show(manager.Choice));
        manager._partMoved.Add(isPlaced => Content.Sound(isPlaced ? "rocket-part" : "rocket-part-off").PlayOnce());
        // Needs the finished pad, from which it takes the figure and the animator. The smoke goes
        // to the game and not to the rocket, so it stays on the ground at take-off.
        var launch = MakeLaunch(manager, rocket, pad, kit.Narrator);
        game.Add("Smoke", at: _pad, launch._smoke);

        var parts = game.Add("Parts", manager, launch);
        foreach (var department in departments)
            parts.Add(department.SceneObject);
        kit.Played.Add("Hints", new LaunchHints { _hand = kit.Hand, _zone = kit.Zone, _manager = manager });
        // Nothing to play with is seen until the zone says that the game begins.
        parts.Active = trays.Active = false;
        kit.Zone._onMinigameInit.Add(() =>
        {
            parts.Active = trays.Active = true;
            launch.Begin();
        });
        kit.Zone._onMinigameExit.Add(() =>
        {
            launch.Stop();
            // Copied once, for the count and for the show. An empty choice leaves the rocket that
            // already stands there; a choice of one or two parts shows an unfinished one.
            string[] choice = [.. manager.Choice];
            if (choice.Length > 0)
                onShow.Show(choice);
            parts.Active = trays.Active = false;
        });
        return game;
    }

    /// <summary>
    /// The animator sits on the pad itself, where MakeLaunch looks for it, while the touch is taken
    /// by the part "stork" alone.
    /// </summary>
    private static SceneObject MakePad()
    {
        var pad = Content.Figure("launch-pad");
        var stork = pad.Add(new Animator(_stork));
        pad.Get<Figure>()!.Part("stork")
            .Add(new TouchReaction { _reaction = () => stork.Set(Waves), _sound = Content.Sound("stork-waves") });
        RocketFriends.WakeNeighbor(pad);
        return pad;
    }

    /// <summary>
    /// Makes the three kinds of one stage, each on its own tray. All end at the same point above
    /// the pad: the middle stage, with height 1.9, at (-1.5, -1.3), and the top one, with 4.2, at
    /// (-1.5, 1).
    /// </summary>
    private static RocketDepartment MakeDepartment(SiteKit kit, SceneObject rocket, string drawings, float height)
    {
        var department = new RocketDepartment
        {
            endPoint = _pad + (0, height),
            endParent = rocket.Transform,
            _cameraPosition = kit.Zone._cameraTarget,
            _rocketPos = _sky,
        };
        var thing = new SceneObject(drawings, department);
        for (var i = 0; i < _kinds.Length; i++)
            thing.Add(MakePart($"{drawings}-{_kinds[i]}"), at: _trays[i]);
        return department;
    }

    /// <summary>The flame and the trail fly with the rocket. The smoke has to be added to the pad.</summary>
    private static RocketLaunch MakeLaunch(RocketConstuctorManager manager, SceneObject rocket, SceneObject pad, Narrator narrator)
    {
        // The flame is off, and the trail does not play by itself, so the rocket stands cold until
        // the launch.
        var flame = rocket.Add("Flame", at: _pad + (0, 0.25f), new SortingGroup { Order = FlameOrder });
        flame.Add(MakeFlame());
        flame.Active = false;
        var trail = MakeSmoke(rate: 16, width: 0.6f, ((-0.4f, 0.4f), (-2, -1)));
        rocket.Add("Trail", at: _pad, trail);
        return new RocketLaunch
        {
            _manager = manager,
            _rocket = manager._rocketDepartments[0],
            _pad = pad.Get<Figure>()!,
            _stork = pad.Get<Animator>()!,
            _narrator = narrator,
            _countdown = Content.Sound("say-lift-off"),
            _beat = Content.Sound("rocket-countdown"),
            _flight = Content.Sound("rocket-flies"),
            _flame = flame,
            _trail = trail,
            _smoke = MakeSmoke(rate: 34, width: 2, ((-3, 3), (0, 0.7f))),
        };
    }

    /// <summary>
    /// Each stage picks its kind on its own, which allows 27 rockets, such as "stage-low-b",
    /// "stage-mid-a", "stage-top-c".
    /// </summary>
    private static string[] AnyRocket() => Array.ConvertAll(_stages, static stage => $"{stage.Drawings}-{Chance.Pick(_kinds)}");

    /// <summary>
    /// The grip only reports drags and taps; RocketDrag answers them, so all three events have to
    /// be joined to it here.
    /// </summary>
    private static SceneObject MakePart(string drawing)
    {
        var part = new RocketDrag();
        var thing = new SceneObject(drawing, new SortingGroup { Order = PartOrder }, part, RocketFriends.Make(drawing));
        var grip = part._grip = PartGrip.AddTo(thing);
        grip._dragStarted.Add(part.OnDragStart);
        grip._dragEnded.Add(part.OnDragEnd);
        grip._tapped.Add(part.OnTap);
        return thing;
    }

    private static SceneObject MakeTray()
    {
        var tray = Content.Figure("launch-tray");
        tray.Add(new ClipPlayer { First = _hovers });
        return tray;
    }

    private static SceneObject MakeFlame()
    {
        // Three times in half a second it grows taller and a little narrower, then shorter and
        // wider again.
        var flickers = SkyClipBuilder.Rest(0.5f, Scale(Middle, ToAndFro(0.5f, 3, (1, 0.85f), (0.94f, 1.15f))));
        return new SceneObject("Fire",
            new SpriteRenderer { Sprite = Content.Art("launch-flame") },
            new ClipPlayer { First = flickers });
    }

    /// <summary>
    /// Used for the trail and for the cloud on the ground. At 34 a second and 1.7 seconds of life
    /// at most, about 58 puffs are there at once, below the limit of 90. They fade in and out, so
    /// none pops up or vanishes suddenly.
    /// </summary>
    private static ParticleEmitter MakeSmoke(float rate, float width, MotionOverLife way) => new()
    {
        Sprites = [Content.Art("launch-smoke")],
        PlayOnEnable = false,
        MaxCount = 90,
        Order = FlameOrder - 1,
        Shape = new BoxShape { Size = (width, 0.2f) },
        Rate = rate,
        Life = (0.9f, 1.7f),
        Size = (1.2f, 2.2f),
        Turn = (0, 360),
        Velocity = way,
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.5f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.12f, 1), (0.6f, 0.8f), (1, 0)] },
    };
}
