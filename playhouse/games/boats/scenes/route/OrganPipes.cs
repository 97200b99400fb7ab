namespace Playhouse.Games.Boats;

/// <summary>Lets the pipes of the coral organ bubble. While a boat is near, each bubble is a note, and pops softly.</summary>
internal static class OrganPipes
{
    private const float Seconds = 1;

    private static readonly Vector2 _feels = (9, 7);

    /// <summary>From the longest pipe to the shortest. Any of them sound well together.</summary>
    private static readonly (string Pipe, float Pitch)[] _pipes = [("c", 0.75f), ("b", 0.84f), ("d", 1), ("a", 1.12f), ("e", 1.26f)];

    public static void AddBubbles(SceneObject organ)
    {
        foreach (var (i, (pipe, pitch)) in _pipes.Index())
            organ.Get<Figure>()!.Part($"puff-{pipe}").Add("Bubbles", Bubbles(i),
                new BoxCollider { Size = _feels, IsTrigger = true },
                new SoundSource { Pitch = pitch },
                new ParticlesSoundOnBirthDeath
                {
                    _birthSoundClips = [Content.Sound("pipe-bloop")],
                    _deathSoundClips = [Content.Sound("pipe-pop")],
                });
    }

    /// <summary>One after the other, each pipe in a measure of its own.</summary>
    private static ParticleEmitter Bubbles(int turn) => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = 1,
        Burst = 1,
        Duration = 2 + turn % 3 * 0.5f,
        StartDelay = turn * 0.25f,
        Life = Seconds,
        Size = (0.6f, 1),
        Velocity = ((-0.1f, 0.1f), (0.6f, 0.9f)),
        SizeOverLife = Curve.Line((0, 0.3f), (0.3f, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.2f), (0.1f, 1), (0.95f, 1), (1, 0)] },
    };
}
