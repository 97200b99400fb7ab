namespace Stage;

/// <summary>Muffles all that is heard, as under water, while it is switched on. Of several the strongest counts.</summary>
public sealed class LowPass : Component
{
    /// <summary>The frequency in Hz from which on nobody hears a difference.</summary>
    public const float Open = 22000;

    /// <summary>Sounds above this frequency in Hz fade away. 2200 is a head under water.</summary>
    public float Frequency { get; set; } = Open;

    internal override void Enter() => SceneObject.Host.Mixer.LowPasses.Add(this);

    internal override void Leave() => SceneObject.Host.Mixer.LowPasses.Remove(this);
}
