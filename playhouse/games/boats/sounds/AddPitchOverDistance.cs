namespace Playhouse.Games.Boats;

/// <summary>Raises the pitch of a sound while the boat comes up to a place from below.</summary>
public sealed class AddPitchOverDistance : Component
{
    internal SoundSource source = null!;
    internal float startPitch = 0.2f;
    internal float maxPitch = 0.7f;
    internal float pitchMultiplier = 2;

    /// <summary>The boat, unless another one is set.</summary>
    internal Transform? target;
    internal Transform maxSoundPosition = null!;

    /// <summary>Measures to the sides, where the pitch is always the highest, instead of up and down.</summary>
    internal bool horizontalDistance = true;

    public float distance { get; private set; }

    protected override void OnStart()
    {
        source.Pitch = startPitch;
        target ??= BoatDrag.instance?.Transform;
    }

    protected override void OnFrame()
    {
        if (target.Alive() is not { } boat)
            return;
        var way = boat.Position - maxSoundPosition.Position;
        distance = horizontalDistance ? MathF.Abs(way.X) : way.Y;
        source.Pitch = horizontalDistance || distance >= 0
            ? maxPitch
            : Calc.Clamp(pitchMultiplier / MathF.Abs(distance), startPitch, maxPitch);
    }
}
