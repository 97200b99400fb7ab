using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Builds the doors of the hall. One whose room is missing rattles, and giggles.</summary>
internal static class HallDoors
{
    private const float Floor = -2.02f;

    /// <summary>Where the raccoon hides neither door nor cat.</summary>
    private const float BesideWardrobe = -15.6f;

    private static readonly Clip _knock = new("knock", 0.3f, Clip.Scale("leaf", (0, 1), (0.07f, 0.97f), (0.17f, 1.015f), (0.3f, 1)));

    private static readonly Clip _rattle = new("rattle", 1.2f,
        Clip.Turn("leaf", (0, 0), (0.05f, 1.3f), (0.13f, -0.9f), (0.21f, 1.2f), (0.29f, -0.8f), (0.37f, 0.8f), (0.45f, -0.4f), (0.55f, 0)),
        Clip.Move("leaf", (0, 0, 0), (0.05f, 0.05f, 0), (0.13f, -0.02f, 0), (0.21f, 0.05f, 0), (0.29f, -0.02f, 0), (0.5f, 0, 0)),
        Clip.Switch("light", (0, false), (0.1f, true), (1.15f, false)),
        Clip.Scale("light", (0.1f, 0.3f), (0.25f, 1.25f), (0.45f, 0.95f), (0.65f, 1.15f), (0.85f, 1), (1.15f, 0.2f)));

    private static readonly Clip _open =
        new("open", 0.6f, Clip.Scale("leaf", (0, 1, 1), (0.1f, 1.02f, 1), (0.6f, 0.2f, 1.03f))) { StaysAtEnd = true };

    // Up one side of the frame, over the arch, and down the other.
    private static readonly AnimatorMachine _spark = new()
    {
        States =
        [
            new("run", new Clip("run", 4, Clip.Move("Spark",
                (0, -1.62f, 0.2f), (1, -1.62f, 3), (1.5f, -1.1f, 4.4f), (2, 0, 5), (2.5f, 1.1f, 4.4f), (3, 1.62f, 3), (4, 1.62f, 0.2f)))),
        ],
    };

    /// <returns>The signs of all doors that lead somewhere.</returns>
    public static Transform[] AddTo(SceneObject hall)
    {
        SchoolRoom[] rooms = [.. SchoolRoom.All.Where(static room => room.Door != null).OrderBy(static room => room.Door!.X)];
        foreach (var (left, right) in rooms.Zip(rooms.Skip(1)))
            if (left.Door!.Overlaps(right.Door!))
                Log.Error($"The doors to {left.Name} and {right.Name} lie over each other: give one of them another X in SchoolRoom.All");
        var signs = rooms.ToDictionary(static room => room.Name, room => Make(hall, room.Door!, room.Name));
        return [.. signs.Where(door => MSScenesManager.instance!.GetSceneReference(door.Key) != null).Select(door => door.Value)];
    }

    private static Transform Make(SceneObject hall, HallDoor door, SceneName room)
    {
        var thing = hall.Add(Content.Figure($"hall-door-{door.Name}"), at: (door.X, Floor));
        var figure = thing.Get<Figure>()!;
        figure.Part("light").Active = false;
        // A missing one is told as the hall opens, not only by the first clip that needs it.
        figure.Part("leaf");
        var area = thing.Add(new BoxCollider { Size = (3.5f, 5.8f), Offset = (0, 2.9f) });
        thing.Add(new CornerTouchFilter());
        thing.Add(new ColliderDisabler());
        thing.Add(new SceneLoaderTouchArea { _collider = area });
        thing.WithTouchReaction(_knock, "tap");

        var player = thing.Add(new ClipPlayer());
        var bits = Bits(door.Bit);
        thing.Add("Keyhole", at: (0.93f, 1.3f), bits);
        var invoker = thing.Add(new MainMenuDoorsInvoker { _sceneToLoad = room });
        invoker._locked.Add(() =>
        {
            player.Play(_rattle);
            bits.Play();
            HallSounds.Play("hall-door-rattle");
            HallSounds.Play($"hall-giggle-{door.Name}");
        });
        invoker.LoadGame.Add(() =>
        {
            player.Play(_open);
            HallSounds.Play("hall-door-open");
            // It goes through the door too, and whoever has dressed it wants to see it outside.
            if (room == SceneName.Dressing)
                HeroTemplate.AwaitAt(BesideWardrobe);
        });
        thing.OnClick(_ => invoker.OnDoorClicked());
        AddSpark(thing, door.SparkDelay);
        // The hand points there: above the ears of a raccoon who stands before the door.
        return thing.Add("Sign", at: (0, 3.9f)).Transform;
    }

    private static ParticleEmitter Bits(string picture) => new()
    {
        Sprites = [Content.Art(picture)],
        PlayOnEnable = false,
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
        sparks.Rate = 16;
        sparks.Speed = (0.1f, 0.5f);
        sparks.InWorld = true;
        sparks.Order = 2;
        var trail = new TrailRenderer
        {
            Width = 0.16f,
            Widths = Curve.Line((0, 1), (1, 0)),
            Life = 0.6f,
            Color = Color.Parse("#fff0a8").WithAlpha(0.8f),
            Order = 1,
        };
        var way = door.Add("Sparkle");
        way.Add("Spark", trail, sparks);
        var animator = way.Add(new Animator(_spark));
        way.Add(new MenuDoorAnimation { _particles = sparks, _trail = trail, _animator = animator, _initialDelay = delay });
    }
}
