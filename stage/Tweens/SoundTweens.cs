/*
 * Each method hands a getter and a setter to Tweens.To; the tween reads its start value only when
 * it begins, after any delay.
 */
namespace Stage;

/// <summary>Fades what is heard.</summary>
public static class SoundTweens
{
    public static Tween VolumeTo(this SoundSource source, float end, float seconds) =>
        Tweens.To(source, static s => s.Volume, static (s, v) => s.Volume = v, end, seconds);

    public static Tween FrequencyTo(this LowPass lowPass, float end, float seconds) =>
        Tweens.To(lowPass, static l => l.Frequency, static (l, v) => l.Frequency = v, end, seconds);
}
