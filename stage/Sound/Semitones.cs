namespace Stage;

/// <summary>Steps between the notes of music. An octave has twelve.</summary>
public static class Semitones
{
    /// <returns>The pitch that sounds so much higher than a recording.</returns>
    public static float ToPitch(int semitones) => MathF.Pow(2, semitones / 12f);
}
