using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The hall's five doors. Each shows what lies behind it; one without a room rattles, and giggles.</summary>
internal static class HallDoors
{
    private const float Floor = -2.02f;

    /// <summary>Bits of what lies behind a door fly out of its keyhole, and a spark runs around it so many seconds after the start.</summary>
    private static readonly (SceneName Room, string Name, float X, string Bit, float SparkDelay)[] _doors =
    [
        (SceneName.Dressing, "clothes", -21.95f, "hall-bit-heart", 13),
        (SceneName.Potions, "potions", -13.2f, "hall-bit-bubble", 9),
        (SceneName.FlightOnBroom, "flight", 5.15f, "hall-bit-feather", 1),
        (SceneName.Crystals, "crystals", 13.2f, "hall-bit-gem", 5),
        (SceneName.MagicWands, "wands", 21.95f, "little-star", 17),
    ];

    private static readonly Clip _knock = new("knock", 0.3f, Clip.Scale("leaf", (0, 1), (0.07f, 0.97f), (0.17f, 1.015f), (0.3f, 1)));

    private static readonly Clip _rattle = new("rattle", 1.2f,
        Clip.Turn("leaf", (0, 0), (0.05f, 1.3f), (0.13f, -0.9f), (0.21f, 1.2f), (0.29f, -0.8f), (0.37f, 0.8f), (0.45f, -0.4f), (0.55f, 0)),
        Clip.Move("leaf", (0, 0, 0), (0.05f, 0.05f, 0), (0.13f, -0.02f, 0), (0.21f, 0.05f, 0), (0.29f, -0.02f, 0), (0.37f, 0.03f, 0), (0.5f, 0, 0)),
        Clip.Switch("light", (0, false), (0.1f, true), (1.15f, false)),
        Clip.Scale("light", (0.1f, 0.3f), (0.25f, 1.25f), (0.45f, 0.95f), (0.65f, 1.15f), (0.85f, 1), (1.15f, 0.2f)));

    private static readonly Clip _open = new("open", 0.6f, Clip.Scale("leaf", (0, 1, 1), (0.1f, 1.02f, 1), (0.6f, 0.2f, 1.03f))) { Stays = true };

    // Up one side of the frame, over the arch, and down the other.
    private static readonly AnimatorMachine _spark = new()
    {
        States =
        [
            new("run", new Clip("run", 4, Clip.Move("Spark",
                (0, -1.62f, 0.2f), (1, -1.62f, 3), (1.5f, -1.1f, 4.4f), (2, 0, 5), (2.5f, 1.1f, 4.4f), (3, 1.62f, 3), (4, 1.62f, 0.2f)))),
        ],
    };

    public static Transform[] Add(SceneObject hall) => [.. _doors.Select(door => Make(hall, door.Room, door.Name, door.X, door.Bit, door.SparkDelay).Transform)];

    private static SceneObject Make(SceneObject hall, SceneName room, string name, float x, string bit, float sparkDelay)
    {
        var door = hall.Add(Content.Figure($"hall-door-{name}"), at: (x, Floor));
        var figure = door.Get<Figure>()!;
        figure.Part("light").Active = false;
        var area = door.Add(new BoxCollider { Size = (3.5f, 5.1f), Offset = (0, 2.55f) });
        door.Add(new ColliderDisabler());
        door.Add(new SceneLoaderTouchArea { _collider = area });
        door.Ticklish(_knock, "knock");

        var player = door.Add(new ClipPlayer());
        var bits = door.Add("Bits", at: (0.93f, 1.3f), Bits(bit)).Get<ParticleEmitter>()!;
        var invoker = door.Add(new MainMenuDoorsInvoker { _sceneToLoad = room });
        invoker._locked.Add(() =>
        {
            player.Play(_rattle);
            bits.Play();
            HallSounds.Play(HallSounds.DoorRattle);
            HallSounds.Play($"hall-giggle-{name}");
        });
        invoker.LoadGame.Add(() =>
        {
            player.Play(_open);
            HallSounds.Play(HallSounds.DoorOpen);
        });
        door.Clicked(_ => invoker.OnDoorClicked());
        AddSpark(door, sparkDelay);
        return door;
    }

    private static ParticleEmitter Bits(string picture) => new()
    {
        Sprites = [Content.Art(picture)],
        PlaysAtOnce = false,
        Loops = false,
        Burst = 4,
        Rate = 7,
        Duration = 0.8f,
        Life = (1, 1.5f),
        Speed = (1.2f, 2.4f),
        Shape = new RoundShape { Size = (0.3f, 0.3f) },
        Size = (0.45f, 0.8f),
        Spin = (-90, 90),
        Force = (0, 0.9f),
        SizeOverLife = Curve.Through((0, 0.2f), (0.2f, 1), (0.75f, 0.9f), (1, 0)),
        Order = 2,
    };

    private static void AddSpark(SceneObject door, float delay)
    {
        var sparks = Core.Sparkle.Stars();
        (sparks.Rate, sparks.Speed, sparks.InWorld, sparks.Order) = (16, (0.1f, 0.5f), true, 2);
        var trail = new TrailLine { Width = 0.16f, Widths = Curve.Line((0, 1), (1, 0)), Life = 0.6f, Color = Color.Parse("#fff0a8").WithAlpha(0.8f), Order = 1 };
        var way = door.Add("Sparkle");
        way.Add("Spark", trail, sparks);
        var animator = way.Add(new Animator(_spark));
        way.Add(new MenuDoorAnimation { _particles = sparks, _trail = trail, _animator = animator, _initialDelay = delay });
    }
}
