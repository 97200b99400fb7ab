namespace Playhouse.Gameplay;

/// <summary>The color in which particles are born. Of a range or a gradient it is one end.</summary>
public sealed class ParticleColorProxy : Component, IColorizer
{
    /// <summary>The emitter to color; by default that of its own object.</summary>
    internal ParticleEmitter? _particle;

    /// <summary>In a gradient, the time to read and the index of the key to write.</summary>
    internal int _timeOfGradient;

    /// <summary>The second of two colors or gradients, instead of the first.</summary>
    internal bool _topColor;

    private ParticleEmitter Particle => _particle ??= Get<ParticleEmitter>()!;

    public Color GetColor()
    {
        var start = Particle.StartColor;
        return GradientOf(start)?.At(_timeOfGradient) ?? (_topColor ? start.To : start.From);
    }

    public void SetColor(Color color)
    {
        var start = Particle.StartColor;
        if (GradientOf(start) is { } gradient)
            Particle.StartColor = WithGradient(start, Recolored(gradient, color));
        else if (start.IsSingle)
            Particle.StartColor = color;
        else
            Particle.StartColor = _topColor ? start with { To = color } : start with { From = color };
    }

    private Gradient? GradientOf(RandomColor start) => _topColor ? start.ToGradient ?? start.FromGradient : start.FromGradient;

    private RandomColor WithGradient(RandomColor start, Gradient gradient)
    {
        if (start.ToGradient == null || start.ToGradient == start.FromGradient)
            return gradient;
        return _topColor ? start with { ToGradient = gradient } : start with { FromGradient = gradient };
    }

    /// <summary>Others may share the gradient, so it stays as it is.</summary>
    private Gradient Recolored(Gradient gradient, Color color)
    {
        var keys = gradient.Colors;
        keys[_timeOfGradient] = (keys[_timeOfGradient].Time, color);
        return new Gradient { Colors = keys, Alphas = gradient.Alphas };
    }
}
