namespace Playhouse.Games.Boats;

/// <summary>Lets rays of light below the water come, go and sway, each at its own time.</summary>
internal sealed class SunRays : Component
{
    internal SpriteRenderer[] _rays = [];

    private const float Faintest = 0.25f;
    private const float Sway = 3;

    // Seconds from one time to the next.
    private const float Glimmer = 4.5f;
    private const float Swing = 9;

    /// <summary>Of the sun: 0 lets no ray be seen.</summary>
    public float Strength { get; set; } = 1;

    protected override void OnFrame()
    {
        for (var i = 0; i < _rays.Length; i++)
        {
            var light = 0.5f + 0.5f * Wave(Glimmer, i);
            _rays[i].Color = Color.White.WithAlpha(Strength * Calc.Lerp(Faintest, 1, light));
            _rays[i].Transform.Angle = Sway * Wave(Swing, i);
        }
    }

    private static float Wave(float seconds, int ray) => MathF.Sin(MathF.Tau * (float)(Clock.Time / seconds % 1) + ray * 2.4f);
}
