namespace Playhouse.Games.Boats;

/// <summary>A sound that grows louder as the boat comes near.</summary>
public sealed class AddVolumeOverDistance : Component
{
    internal SoundSource source = null!;
    internal float startVolume = 0.2f;
    internal float maxVolume = 0.7f;
    internal float volumeMultiplier = 2;

    /// <summary>The boat, unless another one is set.</summary>
    internal Transform? target;
    internal Transform maxVolumePosition = null!;

    /// <summary>Measures to the sides, instead of up and down.</summary>
    internal bool horizontalDistance = true;

    public float distance { get; private set; }

    /// <summary>Whether the volume follows the distance.</summary>
    public bool targetIsNull { get; set; }

    private Transform? _target => (target ??= BoatDrag.instance?.Transform).Alive();

    protected override void OnStart()
    {
        source.Volume = startVolume;
        source.PlayOnEnable = true;
    }

    protected override void OnFrame()
    {
        if (!targetIsNull || _target is not { } boat)
            return;
        var way = boat.Position - maxVolumePosition.Position;
        distance = MathF.Abs(horizontalDistance ? way.X : way.Y);
        source.Volume = distance == 0 ? maxVolume : Calc.Clamp(volumeMultiplier / distance, startVolume, maxVolume);
    }
}
