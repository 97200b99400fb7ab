namespace Stage;

/// <summary>Bends what is too loud towards full volume, where cutting it off would crackle.</summary>
internal static class SoftLimit
{
    private const float Knee = 0.8f;

    public static void Apply(Span<float> samples)
    {
        foreach (ref var sample in samples)
            if (MathF.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((MathF.Abs(sample) - Knee) / (1 - Knee)), sample);
    }
}
