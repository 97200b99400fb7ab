using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>One of the four penguins, and how it is made.</summary>
/// <param name="Top">How high its head is above its middle.</param>
/// <param name="Voice">The sound of its call.</param>
internal sealed record IslandPenguin(string Drawing, float Top, string Voice)
{
    /// <summary>How far its feet are below its middle.</summary>
    public const float Foot = 0.9f;

    private const float HalfWidth = 0.72f;

    /// <summary>So low that it rights itself.</summary>
    private static readonly Vector2 _centerOfMass = (0, -0.6f);

    // No two calls sound quite alike.
    private const float LowestPitch = 0.94f;
    private const float HighestPitch = 1.08f;

    public static IslandPenguin[] All { get; } =
    [
        new("penguin-scarf", Top: 1, "penguin-honk"),
        new("penguin-hat", Top: 1.7f, "penguin-hoot"),
        new("penguin-muffs", Top: 0.9f, "penguin-squeak"),
        new("penguin-chick", Top: 0.8f, "penguin-peep"),
    ];

    public SceneObject Make(Collider[] walls, Collider[] ledges)
    {
        var penguin = Content.Figure(Drawing);
        // The places know penguins by this name.
        penguin.Name = $"Penguin {Drawing}";
        penguin.Layer = Layers.LooseThings;
        var (moves, voice) = (new Animator(PenguinAnimations.Machine), new SoundSource { Clip = Content.Sound(Voice) });
        var drag = new PenguinDrag { _animator = moves };
        penguin.Add(new SortingGroup { Order = PenguinDrag.HomeOrder });
        penguin.Add(new PolygonCollider { Points = Outline(), IsTrigger = true, Friction = 0.6f });
        penguin.Add(new Body { Kind = BodyKind.Kinematic, Mass = 0.4f, AngularDrag = 2, Drag = 0.2f });
        penguin.Add(new CenterOfMass { _offset = _centerOfMass });
        penguin.Add(moves);
        penguin.Add(voice);
        penguin.Add(drag);
        penguin.Add(new OneWayLedges { _walls = walls, _ledges = ledges });
        penguin.GetBelow<SpriteRenderer>(Search.All)!.SceneObject.Add(new PenguinReturn());
        drag._onDrag.Add(Call);
        drag._onHome.Add(Laugh);
        return penguin;

        void Laugh()
        {
            moves.Set(PenguinAnimations.Laughs);
            Call();
        }

        void Call()
        {
            voice.Pitch = Chance.Range(LowestPitch, HighestPitch);
            voice.Play();
        }
    }

    /// <summary>An egg that stands on its round end.</summary>
    private Vector2[] Outline()
    {
        const int Corners = 8;
        var outline = new Vector2[Corners + 3];
        for (var i = 0; i <= Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (1 + i / (float)Corners));
            outline[i] = (cos * HalfWidth, sin * HalfWidth - Foot + HalfWidth);
        }
        outline[^2] = (HalfWidth * 0.7f, Top);
        outline[^1] = (-HalfWidth * 0.7f, Top);
        return outline;
    }
}
