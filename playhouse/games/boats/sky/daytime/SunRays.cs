/*
 * Sets the opacity and angle of each ray every frame from two sine waves of different length,
 * while Show supplies the color and highest opacity for the time of the day.
 */
namespace Playhouse.Games.Boats;

/// <summary>Lets rays of light below the water come, go and sway, each at its own time. Those of the moon are faint.</summary>
internal sealed class SunRays : DayNightVisual
{
    internal SpriteRenderer[] _rays = [];

    private const float Faintest = 0.25f;
    private const float SwayAngle = 3;

    private const float GlimmerSeconds = 4.5f;
    private const float SwaySeconds = 9;

    private static readonly Color _ofMorning = Color.Parse("#fff0dc").WithAlpha(0.85f);
    private static readonly Color _ofMoon = Color.Parse("#b9b4ff").WithAlpha(0.3f);

    private Color _light;

    protected override void OnFrame()
    {
        for (var i = 0; i < _rays.Length; i++)
        {
            // Brings the wave from -1..1 to 0..1 and then to 0.25..1; a wave of 0 gives 0.625.
            var strength = Calc.Lerp(Faintest, 1, 0.5f + 0.5f * Wave(GlimmerSeconds, i));
            _rays[i].Color = _light.WithAlpha(_light.A * strength);
            _rays[i].Transform.Angle = SwayAngle * Wave(SwaySeconds, i);
        }
    }

    private protected override void Show(DayNightBlend blend) => _light = blend.Of(_ofMorning, Color.White, _ofMoon);

    /// <summary>
    /// Taking the remainder before the cast keeps the sine's input small however long the clock has
    /// run. The 2.4 radians per ray put neighbors out of step.
    /// </summary>
    private static float Wave(float seconds, int ray) => MathF.Sin(MathF.Tau * (float)(Clock.Time / seconds % 1) + ray * 2.4f);
}
